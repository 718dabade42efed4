"""Whispering Wood: trunks as wide as houses, because they are houses. The tree in the middle reads by its own light."""
from paint import *

LEAF = "#ecffb0", "#b0e88c", "#6cc48c", "#3c9c8c", "#2c7c7c"
FAINT = "#f0fce0", "#d4f4cc", "#b4e4c4", "#98d0bc", "#88c4b8"
BARK = "#f0d4a8", "#b89478", "#7c686c"
GREY = "#e0ecd4", "#b8d0c0", "#98b8b4"
BOOKS = ("#ff8c7c", "#c4505c"), ("#7cc4f0", "#4478b8"), ("#ffd46c", "#d8943c"), ("#b894e8", "#7858b4")

def giant(L, x, base, w, tones, top=-20, roots=True, ribs=5):
    """A trunk that leaves the picture: ribs of bark, lit from the left, ending in roots."""
    light, full, shade = tones; h = base-top; k = w/2
    out = path(f"M{n(x-k*.82)} {top}C{n(x-k*.6)} {n(top+h*.4)} {n(x-k*.8)} {n(base-h*.22)} {n(x-k*1.56)} {base}Q{n(x-k*.9)} {n(base-12)} {n(x-k*.6)} {n(base+4)}Q{n(x-k*.1)} {n(base-14)} {n(x+k*.3)} {n(base+5)}Q{n(x+k*.8)} {n(base-12)} {n(x+k*1.6)} {base}C{n(x+k*.84)} {n(base-h*.22)} {n(x+k*.64)} {n(top+h*.4)} {n(x+k*.86)} {top}Z", L.across(light, full, shade))
    for i in range(ribs):
        a = -.62+1.2*(i+.5)/ribs
        out += path(f"M{n(x+a*k)} {top}C{n(x+a*k*.8)} {n(top+h*.4)} {n(x+a*k*.9)} {n(base-h*.2)} {n(x+a*k*1.7)} {n(base-6)}", "none", .4, stroke=shade if i % 2 else light, width=w*.035)
    return out
def window(L, x, y, w, h, frame, shelf=True):
    return glow(L, x, y-h*.4, w*1.8, "#ffd06c", .6)+at(x, y, path(f"M{-w/2-4} 0V{-h*.5:.0f}Q{-w/2-4} {-h-5} 0 {-h-5}T{w/2+4} {-h*.5:.0f}V0Z", frame), path(f"M{-w/2} -2V{-h*.5:.0f}Q{-w/2} {-h} 0 {-h}T{w/2} {-h*.5:.0f}V-2Z", L.lin("#fffbd0", "#ffbc5c")), path(f"M0 0V{-h}M{-w/2} {-h*.45:.0f}H{w/2}", "none", stroke=frame, width=2.6), path(f"M{-w/2-7} 3V-3H{w/2+7}V3Z", frame) if shelf else "")
def open_book(L, x, y, s, colours, turn=0):
    a, b = colours
    return at(x, y, path("M0 4L-26-2V-22L0-16L26-22V-2Z", L.across(a, b)), path("M0 0Q-12-8-23-6V-26Q-12-28 0-19Z", "#fffdf0"), path("M0 0Q12-8 23-6V-26Q12-28 0-19Z", L.across("#e8dcc8", "#fff8e4")), path("M-19-20q8-1 14 4M-19-14q8-1 14 4M5-16q6-5 14-4M5-10q6-5 14-4", "none", .7, stroke="#b89c8c", width=1.8), size=s, turn=turn)
def hung(L, x, y, s, colours, r):
    """A book on a string, like a fruit."""
    return path(f"M{x-14*s:.0f} -10L{n(x-12*s)} {n(y-22*s)}M{x+14*s:.0f} -10L{n(x+12*s)} {n(y-22*s)}", "none", .7, stroke="#6c9c84", width=2)+open_book(L, x, y, s, colours, r.uniform(-8, 8))
def rune(L, x, y, s, sign):
    return at(x, y, glow(L, 0, -26, 48, "#5fe8e0", .6, "#e8fffc"), path("M-20 0L-17-46L-4-60L14-50L20 0Z", L.across("#c8dcd0", "#7ca09c", "#4c7078")), path("M-17-46L-4-60L14-50L10-46L-4-54L-13-44Z", "#f0fce8"), path(("M-6-31a6 6 0 1 1 12 0a6 6 0 1 1-12 0M0-25V-12M-6-17H6", "M-9-16H9L0-40ZM0-30V-24", "M-8-40Q10-36 0-28T8-14")[sign], "none", stroke="#8cfff4", width=4), path("M-26 2q6-10 16-6q10-8 20-1q10-2 14 7Z", "#3c8474"), size=s)

with Plane("sages", 1, "The sages' forest 1/5: light between leaves. Moves 5 % of the camera.") as L:
    r = Random(4); sky(L, (0, "#2c7c98"), (.2, "#5cb8b0"), (.4, "#b0ecc8"), (.56, "#f0facc"), (1, "#eef8cc"))
    L.add(glow(L, 640, 150, 520, "#f4ffd4", .95, "#ffffff"))
    for x, w in ((90, 70), (300, 44), (470, 60), (930, 50), (1080, 76), (1290, 50), (1480, 70), (1690, 48), (1880, 66), (2010, 40)):
        L.add(path(f"M{x-w/2} -5C{x-w*.3} 200 {x-w*.4} 380 {x-w*.8} 470H{x+w*.8}C{x+w*.4} 380 {x+w*.3} 200 {x+w/2} -5Z", L.down(0, 440, (0, "#7cc8b8", .8), (1, "#e0f6cc", .5))))
    for x0, x1, w in ((420, 180, 90), (520, 420, 70), (640, 760, 110), (760, 1010, 80), (900, 1260, 90)):
        L.add(path(f"M{x0-14} -10L{x1-w/2} 480H{x1+w/2}L{x0+20} -10Z", L.lin((0, "#ffffff", .5), (1, "#ffffff", 0))))

with Plane("sages", 2, "The sages' forest 2/5: the world tree. Moves 20 % of the camera.") as L:
    r = Random(8)
    for x, w in ((140, 90), (360, 60), (1200, 84), (1420, 60), (1620, 96), (1880, 70)):
        L.add(giant(L, x, 420, w, ("#d8f0d0", "#bce0c8", "#a4d0c0"), ribs=3))
    L.add(glow(L, 770, 210, 380, "#ffffe0", .8, "#ffffff"))
    bark = ("#f4e8c4", "#cfc0a0", "#a0a494")
    for p, w in (("760,210 660,150 560,130", 40), ("790,210 880,150 1000,136", 42), ("770,220 740,120 700,60", 40), ("780,220 830,110 850,50", 38)):
        L.add(stroke(p, "#b8b498", w))
    for x, y, rx, ry in ((520, 126, 120, 64), (1020, 130, 126, 66), (640, 70, 140, 76), (900, 64, 146, 78), (770, 40, 150, 74)):
        L.add(crown(L, x, y, rx, ry, ("#f8ffd0", "#d4f4b0", "#a8dca4", "#80c4a8", "#6cb0a4"), r, 8, 7))
    L.add(path("M690 120C716 200 724 280 704 340Q684 396 600 424Q660 418 700 428Q740 414 776 428Q820 414 858 428Q900 418 960 424Q866 396 848 340C830 280 836 200 862 120Z", L.across(*bark)))
    for d in ("M712 130C736 220 742 300 720 360Q704 400 660 420", "M746 130C758 220 762 320 750 424", "M790 130C786 220 790 320 800 422", "M830 130C812 220 816 300 838 360Q856 400 900 420"):
        L.add(path(d, "none", .5, stroke="#a8a48c", width=5))
    L.add(path("M706 140C730 210 736 290 716 346Q696 394 630 420", "none", .9, stroke="#fffbe0", width=6))
    L.add(crown(L, 780, 96, 130, 52, ("#f8ffd0", "#d4f4b0", "#a8dca4", "#80c4a8", "#6cb0a4"), r, 8, 7))
    for x, y, w, h in ((742, 208, 18, 26), (806, 196, 18, 26), (776, 256, 22, 32), (738, 310, 18, 26), (818, 300, 18, 26)):
        L.add(window(L, x, y, w, h, "#a09480"))
    L.add(path("M724 262Q776 276 830 262V270Q776 284 724 270Z", "#a09480"), path("".join(f"M{x} {y}v-12" for x, y in ((730, 264), (745, 267), (808, 267), (822, 264))), "none", stroke="#a09480", width=3), path("M752 424V372Q752 346 778 346T804 372V424Z", "#988c7c"), path("M758 424V374Q758 352 778 352T798 374V424Z", L.lin("#ffe8a4", "#f0ac5c")))
    for x, y, s in ((560, 196, .8), (620, 168, .7), (960, 200, .8), (1030, 206, .7), (906, 160, .7)):
        L.add(path(f"M{x} {y-40}V{y}", "none", stroke="#a8b494", width=2), lantern(L, x, y, s, "#a09480", 44))
    for x, rx, ry in ((40, 90, 40), (230, 80, 34), (460, 80, 30), (1090, 90, 34), (1310, 90, 40), (1520, 80, 34), (1750, 90, 40), (1980, 70, 34)):
        L.add(crown(L, x, 414, rx, ry, FAINT, r, 0, 5))
    L.wide(ridge(wave(412, (4, 3, 2), (2, 7, 0)), 470), L.down(406, 460, "#d4f0c4", "#e4f4cc"))

with Plane("sages", 3, "The sages' forest 3/5: houses of bark, books on strings. Moves 50 % of the camera.") as L:
    r = Random(17)
    L.add(giant(L, 300, 424, 90, GREY)); L.add(giant(L, 1200, 424, 96, GREY)); L.add(giant(L, 1610, 424, 84, GREY))
    for x, rx, ry in ((200, 60, 34), (400, 66, 36), (1110, 60, 34), (1290, 60, 30), (1560, 60, 34), (1690, 60, 30), (1930, 70, 30)):
        L.add(crown(L, x, 422, rx, ry, FAINT, r, 0, 5))
    L.wide(ridge(wave(414, (6, 2, 1), (3, 5, 2)), 470), L.down(404, 470, "#b8e098", "#a4cc94"))
    L.add(giant(L, 96, 434, 190, BARK, ribs=7)); L.add(giant(L, 1424, 434, 204, BARK, ribs=7))
    def shelf(x, y, w, k):                           # books stand in the bark
        out = path(f"M{x-w/2-6} {y+5}V{y-34}Q{x} {y-48} {x+w/2+6} {y-34}V{y+5}Z", "#6c5864"); a = x-w/2
        for i in range(k):
            b = w/k-1
            h = r.uniform(20, 30)
            c = BOOKS[i*3 % 4]
            out += path(f"M{n(a)} {y}v{n(-h)}h{n(b)}v{n(h)}Z", L.across(*c))+path(f"M{n(a+1)} {n(y-h*.7)}h{n(b-2)}", "none", .8, stroke="#fff4c8", width=2)
            a += w/k
        return out+path(f"M{x-w/2-9} {y+6}v-7h{w+18}v7Z", "#e0b88c")
    L.add(shelf(92, 210, 78, 7))
    L.add(shelf(92, 268, 84, 8))
    L.add(window(L, 66, 150, 24, 36, "#7c5c60"))
    L.add(window(L, 122, 144, 20, 30, "#7c5c60"))
    L.add(shelf(1424, 190, 84, 8))
    L.add(window(L, 1390, 130, 24, 36, "#7c5c60"))
    L.add(window(L, 1454, 134, 24, 36, "#7c5c60"))
    L.add(window(L, 1424, 278, 32, 46, "#7c5c60"))
    for x, s in ((94, 1), (1430, 1.06)):
        L.add(glow(L, x, 396, 80, "#ffd06c", .6), at(x, 434, path("M-34 2V-56Q-34-92 0-92T34-56V2Z", "#7c5c60"), path("M-27 2V-56Q-27-84 0-84T27-56V2Z", L.slant("#e0a070", "#a8685c")), path("M-14 0V-78M0 2V-84M14 0V-78", "none", .4, stroke="#7c4c50", width=2), spot(17, -34, 3.4, 3.4, "#ffe08c"), spot(0, -60, 8, 8, L.lin("#fffbd0", "#ffbc5c")), path("M-44 6V-2H44V6Z", "#d8ccb0"), size=s))
    for x, y, w in ((186, 300, 44), (14, 330, 40), (1318, 290, 44), (1520, 250, 44), (1528, 318, 36)):
        L.add(path(f"M{x-w/2} {y}Q{x-w/2} {y-18} {x} {y-18}T{x+w/2} {y}Q{x} {y+8} {x-w/2} {y}Z", L.slant("#fff0d0", "#f0b08c", "#c87c78")))
    for x, rx, ry in ((10, 150, 44), (190, 120, 36), (1310, 130, 40), (1500, 150, 46), (1650, 90, 26)): L.add(crown(L, x, -2, rx, ry, LEAF, r, 8, 6))
    for x, y, s, c in ((250, 150, .9, 0), (340, 196, 1, 1), (430, 120, .84, 2), (1150, 170, .95, 3), (1240, 126, .84, 2), (1590, 180, .95, 0), (1690, 130, .9, 1), (1950, 140, .9, 3), (540, 84, .7, 3), (1050, 92, .7, 0)):
        L.add(hung(L, x, y, s, BOOKS[c], r))
    for x, s in ((210, 1), (330, .8), (1116, .8), (1290, 1), (1560, .9), (1960, .86)): L.add(fern(L, x, 440, s, ("#c8f49c", "#6cc088", "#3c9484"), r))
    L.add(post(L, 560, 436, 110, ("#c8a884", "#84746c")))
    L.add(post(L, 1040, 438, 106, ("#c8a884", "#84746c"), True))
    L.add(post(L, 1800, 436, 110, ("#c8a884", "#84746c")))
    haze(L, "#ecf8cc", .46)

with Plane("sages", 4, "The sages' forest 4/5: path with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(20); rim = wave(433, (2.4, 3, .4), (1.6, 8, 1.1)); L.wide(ridge(rim, 470), L.down(428, 452, "#b4e48c", "#6cb47c"))
    for i in range(24):
        x = (i+r.uniform(.1, .9))*W/24
        if i % 4: L.add(tuft(x, rim(x)+8, r.uniform(.6, .9), ("#5cac7c", "#8cd088")[i % 2]))
        else: L.path(heap(x, rim(x)+9, r.uniform(40, 70), 10, 5, r), L.slant("#c4ec94", "#7cc084", "#54a080"))
    lane(L, ("#eaeac2", "#c4c898", "#7c9468", "#42785f", "#16363a"), r, rim=rim, pebbles=("#fbfce4", "#a4ac84"))
    for i in range(18): x = (i+r.uniform(.1, .9))*W/18; L.add(tuft(x, L.low(x)+r.uniform(20, 36), r.uniform(.8, 1.1), ("#5ca07c", "#2f6458")[i % 2]))
    for x, s in ((60, 1), (380, .9), (690, 1), (980, .95), (1250, 1), (1560, .95), (1830, 1)):
        L.add(fern(L, x, 588, s, ("#b8ec94", "#5cb084", "#2c786c"), r))
    for x, s, k in ((200, .9, 0), (820, .94, 1), (1400, .9, 2), (1960, .86, 1)): L.add(rune(L, x, 584, s, k))
    for x, y, c, a in ((520, 572, 0, -6), (1110, 574, 1, 8), (1700, 572, 3, -8)): L.add(open_book(L, x, y, 1, BOOKS[c], a))

with Plane("sages", 5, "The sages' forest 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(23); edge = wave(584, (8, 2, .9), (4, 5, 1.7))
    for x in (40, 330, 610, 1010, 1330, 1700): L.add(fern(L, x, edge(x)+16, r.uniform(.8, 1), ("#4c9c7c", "#2c6c60", "#1f4c4c"), r))
    for i in range(20):
        x = (i+r.uniform(.1, .9))*W/20
        L.path(heap(x, edge(x)+14, r.uniform(80, 130), r.uniform(12, 22), 6, r), L.lin("#3c8470", "#235850"))
    bank(L, "#235850", "#10292e", lambda x: edge(x)+8)
    for x, w in ((60, 150), (230, 110), (820, 130), (960, 110), (1480, 150), (1660, 110)):
        L.add(crown(L, x, -8, w, 40, ("#8cd08c", "#4ca47c", "#2f8070", "#236460", "#1c5054"), r, 8, 6))
    for i in range(20):
        x, y = (i+r.random())*W/20, r.uniform(90, 480)
        L.add(spot(x, y, 6, 6, L.round((0, "#ffffe8", .95), (.35, "#d8ffc0", .5), (1, "#d8ffc0", 0))))
