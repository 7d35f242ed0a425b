"""Makes the five Qenta Text faces from Hanken Grotesk (package @expo-google-fonts/hanken-grotesk).

Usage: python3 make.py <folder of that package>   (needs fonttools)

Kept are the letters of Europe's Latin alphabets, punctuation and signs; digits are of equal width.
"""
import sys
from pathlib import Path

from fontTools import subset

FACES = {"Thin": 100, "Light": 300, "Regular": 400, "Bold": 700, "Extrabold": 800}
SIGNS = "ˆˇ˘˙˚˛˜˝ȘșȚț–—―‘’‚“”„†•…‰‹›€№™←→−∕≈≠≤≥∞"
source, target = Path(sys.argv[1]), Path(__file__).parent / "otf"
target.mkdir(exist_ok=True)

options = subset.Options(
    hinting=False, glyph_names=False, notdef_outline=True, layout_features=["kern", "mark", "ccmp", "locl"]
)
options.drop_tables += ["STAT", "meta", "gasp"]

for face, weight in FACES.items():
    (path,) = source.glob(f"{weight}*/*_{weight}{face}.ttf".replace("Extrabold", "ExtraBold"))
    font = subset.load_font(str(path), options)
    cut = subset.Subsetter(options)
    cut.populate(unicodes=[*range(0x20, 0x7F), *range(0xA0, 0x180), *map(ord, SIGNS)])
    cut.subset(font)

    glyphs = font.getBestCmap()
    for digit in "0123456789":
        font["hmtx"][glyphs[ord(digit)]] = (560, font["hmtx"][glyphs[ord(digit)]][1])
    for table in font["cmap"].tables:
        table.cmap.update({0x2010: glyphs[ord("-")], 0x2011: glyphs[ord("-")]})

    usual = face in ("Regular", "Bold")
    names = font["name"]
    texts = {
        0: names.getDebugName(0),
        1: "Qenta Text" if usual else f"Qenta Text {face}",
        2: "Bold" if face == "Bold" else "Regular",
        3: f"1.0;Qenta_Text-{face}",
        4: f"Qenta Text {face}",
        5: "Version 1.0",
        6: f"Qenta_Text-{face}",
        13: "This Font Software is licensed under the SIL Open Font License, Version 1.1.",
        14: "https://openfontlicense.org",
    }
    if not usual:
        texts |= {16: "Qenta Text", 17: face}
    names.names = []
    for number, text in texts.items():
        names.setName(text, number, 3, 1, 0x409)

    font["OS/2"].usWeightClass = weight
    font["OS/2"].fsSelection = 1 << 5 if face == "Bold" else 1 << 6
    font["head"].macStyle = int(face == "Bold")
    font.save(target / f"Qenta_Text-{face}.otf")
