Console.WriteLine("Brackenloft");
