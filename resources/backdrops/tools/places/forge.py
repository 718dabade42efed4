"""Volcano Forge: the mountain is the furnace. Basalt stands in columns, chains come from above, iron waits to be struck."""
from paint import *

BASALT = "#d8a4a0", "#a06c7c", "#6c4460"
DARK = "#a07484", "#6c4860", "#452c48"
HOT = (0, "#ffffd8"), (.3, "#ffdc6c"), (.7, "#ff8c34"), (1, "#ec4c30")

def columns(L, x, base, heights, w, tones, glint="#ffd0a8"):
    """Prisms side by side, each with a lit face, a shaded face and a slanting top."""
    light, full, shade = tones; out = ""; a, b = L.lin(light, full), L.lin(full, shade)
    for i, h in enumerate(heights):
        x0, t = x+i*w, (i*7 % 5-2)*1.6
        out += path(f"M{n(x0)} {base}V{n(base-h)}L{n(x0+w*.56)} {n(base-h+7)}V{base}Z", a)+path(f"M{n(x0+w*.56)} {base}V{n(base-h+7)}L{n(x0+w)} {n(base-h+t)}V{base}Z", b)+path(f"M{n(x0)} {n(base-h)}L{n(x0+w*.42)} {n(base-h-7)}L{n(x0+w)} {n(base-h+t)}L{n(x0+w*.56)} {n(base-h+7)}Z", glint)
        for k in (.32, .64): out += path(f"M{n(x0)} {n(base-h*k-i*5 % 13)}l{n(w*.56)} 5l{n(w*.44)}-5", "none", .3, stroke=shade, width=2)
    return out
def links(x, y0, y1, colour, s=1):
    """A chain hangs straight down."""
    k = max(1, int((y1-y0)/(17*s))); step = (y1-y0)/k
    return path("".join(f"M{n(x-5*s)} {n(y0+i*step+4*s)}a{n(5*s)} {n(5*s)} 0 0 1 {n(10*s)} 0v{n(6*s)}a{n(5*s)} {n(5*s)} 0 0 1 {n(-10*s)} 0Z" if i % 2 == 0 else f"M{n(x)} {n(y0+i*step-1)}V{n(y0+(i+1)*step+2)}" for i in range(k)), "none", stroke=colour, width=3.4*s)
def anvil(L, x, y, s, tones=("#e8d8e0", "#a08ca4", "#6c5878"), iron=False):
    """On its block; sometimes with a blade that still glows."""
    a, b, c = tones
    return at(x, y, path("M-22 0L-18-24H18L22 0Z", L.across("#b4806c", "#7c5058")), path("M-20-15H20V-10H-20Z", "#6c4854"), path("M-16-24q8-5 6-12h-12q-18-3-24-14h74v9q-16 2-17 9q0 5 7 8Z", L.lin(a, b, c)), path("M-44-49H27", "none", .9, stroke="#ffffff", width=2.6),
              (glow(L, 0, -54, 34, "#ff9a3c", .8)+path("M-34-54H20l10 2.5l-10 2.5H-34Z", L.across("#ff7c30", "#ffe890"))) if iron else "", size=s)
def crack(points, s=1): return stroke(points, "#ff7a2c", 8*s, .4)+stroke(points, "#ff9c3c", 4.4*s)+stroke(points, "#fff0a0", 1.8*s)

with Plane("forge", 1, "Volcano forge 1/5: sky full of ash and glow. Moves 5 % of the camera.") as L:
    r = Random(6); sky(L, (0, "#34204e"), (.16, "#6a2c58"), (.32, "#b8484e"), (.46, "#f4905c"), (.58, "#ffcc90"), (1, "#ffcc90"))
    L.add(glow(L, 790, 250, 480, "#ff9c50", .8, "#ffe8a8"))
    for x, y, w, h, k in ((180, 96, 560, 76, 8), (1230, 84, 620, 88, 9), (1800, 120, 520, 70, 8), (620, 40, 520, 60, 8)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#5c3058", (.5, "#8c4258", .9), (1, "#d0605a", 0)))
    for x, y, w, h, k in ((360, 190, 480, 50, 8), (1380, 196, 560, 60, 8), (1950, 214, 400, 44, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#b04c5c", (1, "#ff9c6c", 0)))
    for x, y, w in ((700, 232, 300), (160, 250, 300), (1650, 250, 380), (1120, 240, 240)): L.add(wisp(L, x, y, w, "#ffe0a0", .7))

with Plane("forge", 2, "Volcano forge 2/5: the crater and its fall of lava. Moves 20 % of the camera.") as L:
    r = Random(7)
    for x, t, w in ((120, 262, 420), (1250, 250, 460), (1620, 236, 520), (2000, 270, 380)):        # lesser mountains, lit from the crater's side
        L.path(f"M{x-w/2} 440L{n(x-w*.3)} {t+70}L{n(x-w*.12)} {t+10}L{n(x-w*.04)} {t}L{n(x+w*.07)} {t+14}L{n(x+w*.26)} {t+84}L{x+w/2} 440Z", L.down(t, 420, "#cc7c78", "#f4b48c"))
        L.path(f"M{n(x-w*.04)} {t}L{n(x+w*.07)} {t+14}L{n(x+w*.26)} {t+84}L{x+w/2} 440H{n(x+w*.08)}L{n(x+w*.1)} {t+110}L{n(x-w*.01)} {t+60}Z", L.down(t, 420, "#a85c70", "#e49c84"))
    smoke = L.lin("#6c3c60", "#c8605c", "#ff9c5c")
    for x, y, rx, ry in ((850, 34, 92, 58), (930, 10, 100, 50), (800, 84, 66, 46), (770, 130, 46, 36)): L.path(bumps(x, y, rx, ry, 11, r), smoke, .92)
    L.add(path("M470 440L560 352L604 330L650 246L690 214L706 176Q770 190 842 172L860 212L902 250L942 326L1000 360L1090 440Z", L.down(170, 430, "#b8687c", "#d88c7c", "#f8bc94")))
    L.add(path("M842 172L860 212L902 250L942 326L1000 360L1090 440H880L900 372L850 300L856 236L820 184Z", L.down(170, 430, "#86486c", "#b46c74", "#eca488")))
    L.add(path("M650 246L690 214L706 176L730 182L712 226L684 262L660 330L610 380L560 400L604 330Z", "#f0a490", .55))
    L.add(glow(L, 772, 178, 130, "#ffb04c", .95, "#fffcd8"))
    L.add(at(774, 175, spot(0, 0, 68, 12, "#74345c"), spot(0, 3, 58, 8, L.lin("#ffe488", "#fffbd0")), turn=-1.6))
    L.add(path("M750 180Q774 188 798 180C792 232 816 262 812 312C810 366 832 404 858 440H708C738 404 744 366 738 318C732 270 756 236 750 180Z", L.down(176, 440, (0, "#ffffe0"), (.35, "#ffd860"), (.8, "#ff9438"), (1, "#ffb060"))))
    L.add(path("M764 184C766 236 748 276 754 322Q758 376 732 436M784 184C782 240 800 276 796 322Q796 376 830 436", "none", .7, stroke="#fff8c0", width=3.6))
    L.add(crack("650,296! 664,322! 652,336! 660,356!", .7), crack("892,296! 884,322! 900,340! 894,366!", .7), crack("690,250! 700,268! 690,288!", .6))
    L.wide(ridge(wave(410, (5, 3, 2), (2, 7, 0)), 470), L.down(402, 460, "#e8a488", "#f8c49c"))
    L.add(drawn("700,420! 760,412 830,418! 900,428 960,424 1040,440! 1040,462! 560,462! 560,446! 640,430", L.lin("#ffe88c", "#ff9c44")))

with Plane("forge", 3, "Volcano forge 3/5: basalt, chains and furnaces. Moves 50 % of the camera.") as L:
    r = Random(16); faint = ("#e4ac9c", "#cc8c88", "#b87880")
    L.add(columns(L, -60, 430, (170, 210, 240, 190, 150, 170, 210, 180, 140, 100, 70), 44, faint, "#ffd4b0"))
    L.add(columns(L, 1090, 430, (80, 120, 170, 200, 180, 220, 260, 230, 180, 200, 150, 110, 70), 44, faint, "#ffd4b0"))
    L.wide(ridge(wave(416, (5, 2, 1), (3, 5, 2)), 470), L.down(406, 470, "#dc9c88", "#cc9088"))
    L.add(columns(L, -30, 432, (300, 340, 270, 190), 40, BASALT))
    L.add(columns(L, 330, 432, (90, 130, 100, 60), 30, BASALT))
    L.add(columns(L, 1110, 432, (70, 130, 180, 140), 32, BASALT))
    L.add(columns(L, 1470, 432, (230, 320, 350, 290, 200, 110), 40, BASALT))
    L.add(columns(L, 1900, 432, (50, 80, 60), 30, BASALT))
    def furnace(x, base, s):
        """Walls of rough blocks, a round mouth of fire, a chimney."""
        brick = "".join(path(f"M{a} {b}h{c}v12h{-c}Z", d, .6) for a, b, c, d in ((-62, -40, 22, "#8c5868"), (38, -24, 24, "#c48c88"), (-58, -84, 26, "#c48c88"), (30, -96, 24, "#8c5868"), (-20, -120, 26, "#8c5868"), (46, -60, 18, "#8c5868"), (-16, -176, 18, "#8c5868"), (4, -204, 16, "#c48c88")))
        return at(x, base, path("M-24-120V-232H24V-120Z", L.across("#c88c88", "#784c64")), path("M-32-232H32V-246H-32Z", L.across("#eab0a0", "#94606c")), path("M-74 0V-96Q-70-142 0-146Q70-142 74-96V0Z", L.across("#d49890", "#a06878", "#704660")), brick, path("M-74-94Q-70-142 0-146Q34-144 56-130", "none", .9, stroke="#ffd0b0", width=4),
                  glow(L, 0, -36, 110, "#ff9a3c", .9), path("M-40 0V-42Q-38-78 0-78T40-42V0Z", "#5c3450"), path("M-32 0V-40Q-30-70 0-70T32-40V0Z", L.lin((0, "#ff7c30"), (.5, "#ffb848"), (1, "#fff4b0"))), path("M-22 0Q-24-22-10-36Q-10-24-2-22Q-4-44 8-56Q8-38 16-30Q24-18 20 0Z", "#fff8c8", .9), path("M-46-44Q-42-86 0-86T46-44", "none", stroke="#eab8a4", width=7), size=s)
    L.add(furnace(236, 432, 1)); L.add(furnace(1360, 432, 1.08))
    for x, y, s in ((90, 150, .9), (420, 120, .9), (1196, 170, 1), (1300, 90, .8), (1690, 180, 1), (1960, 130, .9)):
        L.add(links(x, -10, y, "#7c4c64", s))
    for x, y, s in ((420, 120, 1), (1196, 170, 1.05), (1960, 130, 1)):                            # a crucible on its chain
        L.add(glow(L, x, y+26, 60, "#ff9a3c", .7), at(x, y, path("M-22 16L0-4L22 16", "none", stroke="#7c4c64", width=4), path("M-26 14H26Q24 44 10 50H-10Q-24 44-26 14Z", L.across("#b88490", "#604060")), spot(0, 14, 26, 6, "#8c5c70"), spot(0, 14, 21, 4.4, L.across("#fff4a8", "#ff9c3c")), path("M-16 19v13a3 3 0 0 0 6 0v-12Z", "#ffb848"), size=s))
    L.add(anvil(L, 482, 434, .95, iron=True)); L.add(anvil(L, 1066, 436, .9)); L.add(anvil(L, 1760, 434, .95, iron=True))
    L.add(post(L, 620, 436, 108, ("#a8747c", "#6c4660"))); L.add(post(L, 1000, 436, 108, ("#a8747c", "#6c4660"), True))
    haze(L, "#ffd0ac", .5)

with Plane("forge", 4, "Volcano forge 4/5: flagstones with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(20); rim = wave(433, (2, 3, .4), (1.2, 7, 1.1)); L.wide(ridge(rim, 470), L.down(430, 452, "#c88c84", "#945c68"))
    for i in range(30):
        x = (i+r.uniform(.1, .9))*W/30
        w = r.uniform(26, 52)
        L.add(rock(L, x, rim(x)+10, w, r.uniform(10, 15), ("#f0c0ac", "#b87c7c", "#845468"), r))
    lane(L, ("#ecccb8", "#c8998f", "#8c5464", "#6c3c4c", "#24121f"), r, "slabs", rim=rim)
    for p in ("120,552! 150,558! 168,548! 204,560! 236,552! 284,556!", "520,560! 552,550! 574,562! 616,554! 650,558!", "872,550! 904,560! 930,552! 962,562! 1004,554!", "1240,560! 1276,550! 1300,560! 1342,552! 1400,558!", "1620,550! 1652,560! 1674,552! 1704,556!", "1850,560! 1884,550! 1912,562! 1944,552! 1976,556!"):
        x, y = [float(v) for v in p.split()[2].rstrip("!").split(",")]
        L.add(spot(x, y, 90, 22, L.round((0, "#ff8c34", .6), (1, "#ff8c34", 0))), crack(p))
    for x, s, hot in ((60, .95, False), (430, .95, True), (1120, 1, True), (1780, .95, False)):
        L.add(anvil(L, x, 580, s, ("#d8c4d4", "#8c7494", "#584468"), hot))
    def hammer(x, y, a):
        L.add(at(x, y, path("M-3 0L-2-46H3L4 0Z", L.across("#d89c70", "#8c5c54")), path("M-20-44V-62H16L22-58V-48L16-44Z", L.lin("#e4d8e8", "#94809c", "#6c5878")), path("M-17-59H14", "none", stroke="#ffffff", width=2.4), turn=a))
    def ingots(x, y):
        for dx, dy in ((-19, 0), (19, 0), (0, -13)):
            L.add(at(x+dx, y+dy, path("M-20 0L-15-13H15L20 0Z", L.lin("#ffe8a8", "#e89c4c")), path("M-15-13H15L12-9H-12Z", "#fff8d4")))
    hammer(336, 578, 32); hammer(1480, 578, -30); hammer(820, 580, 26); ingots(740, 576); ingots(1560, 578); ingots(2000, 577)

with Plane("forge", 5, "Volcano forge 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(26); edge = wave(586, (7, 2, .9), (4, 5, 1.7))
    for i in range(32):
        x = (i+r.uniform(.1, .9))*W/32; L.add(rock(L, x, edge(x)+16, r.uniform(60, 110), r.uniform(22, 36), ("#8c5464", "#5c344c", "#442640"), r))
    bank(L, "#4c2a42", "#1c0f1c", lambda x: edge(x)+9)
    for x, heights in ((0, (30, 52, 40, 20)), (470, (18, 36, 24)), (1010, (24, 46, 60, 38, 20)), (1560, (20, 42, 30))):        # the roof is basalt too
        for i, h in enumerate(heights):
            a = x+i*34
            L.add(path(f"M{a} -10V{h}L{a+18} {h+8}V-10Z", L.lin("#3c2444", "#7c4c64")), path(f"M{a+18} -10V{h+8}L{a+34} {h}V-10Z", L.lin("#2c1834", "#54304c")))
    for i in range(26):
        x, y = (i+r.random())*W/26, r.uniform(70, 520)
        s = r.uniform(1.6, 3)
        L.add(path(f"M{n(x)} {n(y-s*1.6)}l{n(s)} {n(s*1.6)}l{n(-s)} {n(s*1.6)}l{n(-s)} {n(-s*1.6)}Z", ("#ffb04c", "#ffe08c")[i % 2], .9))
