#!/usr/bin/env bash
# Cuts the fonts of this folder out of the full Noto families.
# Needs the Debian packages fonts-noto-core, fonts-noto-extra, fonts-noto-cjk, fonts-noto-cjk-extra and fonttools.
set -euo pipefail
cd "$(dirname "$0")"
western=/usr/share/fonts/truetype/noto
eastern=/usr/share/fonts/opentype/noto
characters=$(mktemp -d)
trap 'rm -r "$characters"' EXIT

# Whole character sets, never today's texts: a new line of story must not need new fonts.
/usr/bin/python3 - "$characters" <<'PYTHON'
import sys

def span(first, last):
    return {chr(code) for code in range(first, last + 1)}

def charset(codec, leads):
    """Every character that the codec can write with two bytes."""
    pairs = (bytes((lead, trail)) for lead in leads for trail in range(0x40, 0xFF))
    return {text for text in (pair.decode(codec, "ignore") for pair in pairs) if len(text) == 1 and ord(text) >= 0x80}

latin = span(0x20, 0x7E) | span(0xA0, 0x17F) | span(0x218, 0x21B)
cyrillic = span(0x400, 0x45F) | span(0x490, 0x491)
marks = span(0x2000, 0x206F) | span(0x20A0, 0x20BF) | span(0x2100, 0x214F) | span(0x2190, 0x21FF) | span(0x2200, 0x22FF)
drawn = span(0x2460, 0x2473) | span(0x2500, 0x257F) | span(0x25A0, 0x266F) | {"✓", "✔", "✕"}
wide = span(0x3000, 0x30FF) | span(0xFF00, 0xFFEF)

sets = {
    "western": latin | cyrillic | span(0x300, 0x304) | marks | drawn,
    # Shift JIS with the common extensions, the three everyday kanji it writes differently, and what names the Chinese language.
    "jp": latin | cyrillic | marks | drawn | wide | charset("cp932", [*range(0x81, 0xA0), *range(0xE0, 0xFD)]) | set("頰剝塡简"),
    # GB 2312, and everyday characters that came into use after it, and what names the Japanese language.
    "sc": latin | cyrillic | marks | drawn | wide | charset("gb2312", range(0xA1, 0xF8)) | set("嘚嗞囧喆堃珺璟瞭镕啰哒噻嗲煲焗粿嚯咘嘢嗐欸呣嘞咗怼槑語"),
}
for name, text in sets.items():
    with open(f"{sys.argv[1]}/{name}", "w", encoding="utf-8") as file:
        file.write("".join(sorted(text)))
PYTHON

cut_out() { # source, face number, character set, layout features, result
    pyftsubset "$1" --font-number="$2" --text-file="$characters/$3" --layout-features="$4" \
        --no-hinting --name-languages=0x409 --output-file="$5"
}

for face in Sans-Regular Sans-Bold Serif-Regular Serif-Bold SerifDisplay-Bold; do
    cut_out "$western/Noto$face.ttf" 0 western ccmp,kern,liga,mark,mkmk "Noto$face.ttf"
done
for face in Sans Serif; do
    for weight in Regular Bold; do
        cut_out "$eastern/Noto${face}CJK-$weight.ttc" 0 jp kern,liga "Noto${face}JP-$weight.otf"
        cut_out "$eastern/Noto${face}CJK-$weight.ttc" 2 sc kern,liga "Noto${face}SC-$weight.otf"
    done
done
