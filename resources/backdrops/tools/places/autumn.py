"""Rustle Road: a late golden afternoon, maples in red and amber, a watermill where the river bends."""
from paint import *

AMBER = "#fff0a0", "#ffd468", "#fbb24c", "#e98a45", "#d06a45"
RED = "#ffc890", "#ff9c6c", "#ee7154", "#d4534f", "#ac3f52"
GOLD = "#fffac0", "#ffe682", "#f6cc58", "#dfa547", "#c27f45"
FAINT = "#fff2cc", "#ffe2b0", "#f8cc9c", "#eeb48e", "#e4a486"
BARK = "#d8a07c", "#9c6a58", "#6e4a50"

def leaf(x, y, s, turn, colour, opacity=1):
    return at(x, y, path("M-.8 10L-.8 5L-6 6L-5 3L-10 0L-8-2L-9-6L-5-5L-4-7L0-11L4-7L5-5L9-6L8-2L10 0L5 3L6 6L.8 5L.8 10Z", colour, opacity), size=s, turn=turn)

def drift(L, r, spots, colours, sizes, opacity=1):
    """Leaves come down in company: three to five about each spot."""
    for i, (x, y) in enumerate(spots):
        for k in range(3+i % 3):
            L.add(leaf(x+r.uniform(-15, 15)*(k+1), y+r.uniform(-3, 3)*(1+k*.3), r.uniform(*sizes)*(1 if k else 1.2), r.uniform(0, 360), colours[(i+k) % len(colours)], opacity))

def maple(L, x, base, h, tones, r, lean=0):
    """Three crowns, the top one last, on a trunk with a fork."""
    w = h*.3; y = base-h
    L.add(trunk(L, x, base, y+h*.42, h*.09, BARK), stroke(f"{x},{base-h*.3:.0f} {x+h*.05:.0f},{base-h*.42:.0f} {x+h*.16:.0f},{base-h*.52:.0f}", BARK[1], h*.035))
    L.add(crown(L, x-w*.62+lean, y+h*.46, w*.74, h*.2, tones, r, 6)); L.add(crown(L, x+w*.66+lean, y+h*.42, w*.7, h*.2, tones, r, 6))
    L.add(crown(L, x+lean, y+h*.25, w*.86, h*.25, tones, r, 12))

with Plane("autumn", 1, "Autumn road 1/5: late afternoon sky. Moves 5 % of the camera.") as L:
    r = Random(3)
    sky(L, (0, "#3c86dc"), (.2, "#7fc0f2"), (.36, "#c8e4f4"), (.5, "#fff2d4"), (1, "#ffe9bc"))
    L.add(glow(L, 600, 186, 360, "#fff0c4", .95, "#fffdf0"))
    L.add(beams(L, 600, 186, [(150, 560, 130), (420, 600, 90), (840, 600, 120), (1130, 560, 150)], "#ffffff", .2))
    L.add(spot(600, 186, 62, 62, L.lin("#ffffff", "#fff4c0")))
    for x, y, w, h, k in ((1130, 216, 420, 92, 7), (60, 236, 360, 70, 6), (1620, 232, 520, 104, 8), (860, 262, 260, 44, 5)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#ffffff", (.55, "#fff4e0"), (1, "#ffd9b0", .5)))
        L.path(cloud(x-w*.14, y, w*.5, h*.5, r, k-1), L.lin("#ffffff", (1, "#ffe6c4", .2)), .8)
    for x, y, w in ((420, 92, 380), (960, 70, 460), (1420, 112, 420), (1880, 84, 360), (240, 150, 240)): L.add(wisp(L, x, y, w, "#fff6e6", .75))
    for i, (x, y) in enumerate(((0, 0), (26, 12), (50, 26), (78, 38), (-22, 16), (-46, 34), (-66, 52))):      # geese going south
        L.path(f"M{880+x-9} {118+y-3}q6-3 9 3q4-7 10-4", "none", .7, stroke="#6a7ea8", width=2.6)

with Plane("autumn", 2, "Autumn road 2/5: river valley with the watermill. Moves 20 % of the camera.") as L:
    r = Random(8)
    hills = [wave(308, (26, 2, 1), (10, 5, 2)), wave(344, (16, 3, 4.2), (7, 7, 1)), wave(376, (8, 2, 2.4), (5, 5, 0))]
    L.wide(ridge(hills[0], 470), L.down(270, 400, "#e9d6cc", "#fbe6c6"))
    L.wide(ridge(hills[1], 470), L.down(320, 420, "#f4cfa2", "#fbe2b8"))
    for x, s, t in ((60, 1, 0), (108, .8, 1), (150, 1.1, 2), (330, .8, 1), (372, 1, 0), (980, .8, 2), (1016, 1, 0), (1060, .85, 1), (1210, 1, 1), (1250, 1.2, 0), (1300, .8, 2), (1500, 1, 0), (1540, .8, 2), (1750, 1.1, 1), (1800, .8, 0), (1930, .9, 2)):
        y = hills[1](x)+10; c = (("#fbc07c", "#f0a070"), ("#f2a082", "#e2887c"), ("#fbd88e", "#eebb78"))[t]
        L.add(path(f"M{x-1.5} {n(y-10*s)}v{n(14*s)}h3v{n(-14*s)}Z", "#c08c78"), spot(x, y-24*s, 16*s, 19*s, L.slant(*c)))
    L.wide(ridge(hills[2], 470), L.down(360, 450, "#f7d795", "#fbe8bc"))
    # the river comes round the mill and leaves to the left
    river = L.down(352, 460, "#fffdf0", "#a8dcec", "#8accea")
    L.add(drawn("1012,362! 930,364 862,372 850,386 884,398 856,414 700,424 560,436 470,462! 1010,462! 1010,436 1000,412 950,398 900,388 906,376 960,370 1016,368!", river))
    for x, y, w in ((780, 430, 46), (690, 442, 60), (880, 440, 52), (900, 420, 34), (610, 450, 40), (822, 418, 26)):
        L.add(spot(x, y, w, 1.6, "#ffffff", .8))
    # the mill
    wall, roof, beam = L.across("#fff6e2", "#e6c4a4"), L.slant("#f2946c", "#c8605c"), "#a8705c"
    L.add(glow(L, 770, 330, 130, "#ffd890", .5))
    L.add(path("M716 414V346H826V414Z", L.across("#e8dcd8", "#b8a4ac")), path("M724 366h20v8h-20ZM762 386h22v8h-22ZM732 398h18v7h-18ZM790 358h18v8h-18Z", "#a08c98", .5),
          path("M722 348V288L770 246L820 288V348Z", wall), path("M722 318H820V324H722ZM768 250H774V348H768ZM724 346L768 322V330L736 348ZM818 346L774 322V330L806 348Z", beam, .8),
          path("M770 232L706 294L714 302L770 250L828 302L836 294Z", roof), path("M770 232L706 294L711 298L770 240Z", "#ffc8a0"),
          path("M792 240V216H806V256Z", L.across("#d8b0a0", "#a87c7c")), path("M738 300h18v16h-18ZM786 300h18v16h-18Z", L.lin("#fffbd0", "#ffb85a")), path("M762 268h18v18h-18Z", L.lin("#fffbd0", "#ffb85a")),
          path("M746 300h2v16h-2ZM794 300h2v16h-2ZM770 268h2v18h-2Z", beam))
    L.add(path("M798 214q-12-16 2-26q-2-18 18-18q10-16 28-6q-6 16-20 14q0 14-14 16q2 12-8 20Z", "#ffffff", .65))
    wheel = "".join(f"M0 0L{n(46*math.cos(a))} {n(46*math.sin(a))}" for a in [i*math.pi/5+.2 for i in range(10)])
    L.add(at(848, 374, spot(0, 0, 47, 47, "#8a5a54", .25), path(wheel, "none", stroke="#b47c60", width=5), '<circle r="45" fill="none" stroke="#9c6658" stroke-width="8"/><circle r="30" fill="none" stroke="#b47c60" stroke-width="4"/>', '<path d="M-31-32A45 45 0 0 1 10-44" fill="none" stroke="#f0c090" stroke-width="4"/>', spot(0, 0, 8, 8, "#7c5054")))
    L.add(path("M812 328h40l2 6h-42ZM850 330q46 4 48 44q2 30-6 46h-12q10-60-30-82Z", "#e8fbff", .9), spot(872, 420, 40, 6, "#ffffff", .9))
    for x, w in ((1200, 300), (180, 360), (1660, 420)):                  # stubble fields
        for i in range(4): L.add(path(f"M{x-w/2+i*30} {396+i*9}q{w/2-i*26} -10 {w-i*50} 0", "none", .5, stroke="#e8b878", width=2.4))
    for x, y, s in ((1150, 402, .9), (1216, 410, 1), (250, 408, 1), (1620, 406, .9), (1700, 412, 1)):       # stooks
        L.add(at(x, y, path("M-13 0Q-5-16-9-30L0-26L9-31Q5-16 13 0Q0 4-13 0Z", L.across("#ffe6a4", "#e4ae6a")), path("M-7-16h14v4h-14Z", "#cc8a5c"), size=s))

with Plane("autumn", 3, "Autumn road 3/5: maples at the roadside. Moves 50 % of the camera.") as L:
    r = Random(21)
    for x, y, rx, ry in ((0, 330, 120, 96), (190, 346, 120, 80), (380, 366, 96, 60), (1130, 366, 100, 60), (1290, 340, 130, 90), (1480, 350, 130, 84), (1640, 380, 84, 46), (1940, 372, 110, 56)):
        L.add(crown(L, x, y, rx, ry, FAINT, r, 0, 5))
    L.wide(ridge(wave(412, (6, 2, 1), (3, 5, 2)), 470), L.down(404, 470, "#f2d88e", "#e8c07c"))
    maple(L, 330, 420, 260, GOLD, r); maple(L, 1180, 420, 250, AMBER, r); maple(L, 1530, 420, 270, GOLD, r)
    maple(L, 110, 424, 350, RED, r, 6); maple(L, 1356, 424, 356, RED, r, -4)
    stone = L.slant("#f0e2dc", "#b89ca4")
    for x0, k in ((446, 8), (1600, 12)):                              # a low wall with pumpkins on it
        for row in (1, 0):
            for i in range(k-row):
                w, h = r.uniform(26, 32), r.uniform(15, 18)
                L.path(f"M{n(x0+i*29+row*14)} {n(424-row*15)}q-2 {n(-h)} 6 {n(-h)}h{n(w-12)}q7 0 6 {n(h)}Z", stone)
    def pumpkin(x, y, s):
        return at(x, y, spot(-12, -12, 12, 13, "#e8823c"), spot(12, -12, 12, 13, "#cc6440"), spot(0, -12, 13, 14, L.slant("#ffc46a", "#ef8a3c")), path("M-2-25q-1-7 5-9l3 3q-4 2-3 7Z", "#7c8a4c"), size=s)
    L.add(pumpkin(500, 394, .9))
    L.add(pumpkin(566, 410, 1.1))
    L.add(pumpkin(1720, 394, 1))
    L.add(pumpkin(1052, 428, 1.15))
    L.add(pumpkin(1022, 430, .8))
    for x, flip in ((640, 1), (1046, -1), (1820, 1)):                    # the lantern road
        L.add(at(x, 428, path("M-4 0L-3-112H3L5 0Z", L.across("#b88468", "#7c5454")), path("M0-108Q20-118 30-100", "none", stroke="#8a6058", width=5), flip=flip < 0))
        L.add(lantern(L, x+30*flip, 330, .9, "#7c5454", 60))
    for x, w, h, t in ((40, 130, 22, RED), (150, 110, 18, AMBER), (270, 120, 20, GOLD), (390, 110, 16, AMBER), (1130, 120, 18, GOLD), (1262, 120, 22, AMBER), (1420, 150, 24, RED), (1560, 110, 18, GOLD)):
        L.path(heap(x, 438, w, h, 7, r), L.slant(t[1], t[2], t[3]))
    haze(L, "#fff0cc", .46)

with Plane("autumn", 4, "Autumn road 4/5: road with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(31); rim = wave(433, (2.4, 3, .4), (1.6, 8, 1.1))
    L.wide(ridge(rim, 470), L.down(428, 452, "#f0cf80", "#d8a05c"))
    for i in range(40):
        x = (i+r.uniform(.1, .9))*W/40
        t = (RED, AMBER, GOLD, AMBER)[i % 4]
        w = r.uniform(34, 76)
        L.path(heap(x, rim(x)+9, w, r.uniform(8, 14), 5, r), L.slant(t[1], t[2], t[3]))
    lane(L, ("#f5e3ba", "#dcbf8e", "#a8754e", "#a06a42", "#4a302e"), r, rim=rim, pebbles=("#fff4dc", "#b8906c"))
    for k, o in ((.3, .35), (.68, .4)):
        L.wide(band(lambda x: L.top(x)+(L.low(x)-L.top(x))*k+1.5*math.sin(2*math.pi*6*x/W), lambda x: 3+1.4*math.sin(2*math.pi*11*x/W+k*9)), "#c8a274", o)         # ruts of carts
    colours = "#f4694c", "#ffb23e", "#ffd75e", "#e8484f", "#ff8f4a"
    drift(L, r, [(x, L.top(x)+8) for x in (150, 620, 1100, 1480, 1900)], colours, (.45, .6), .85)
    drift(L, r, [(x, L.low(x)-6) for x in (60, 420, 860, 1290, 1640)], colours, (.5, .65), .9)
    for i in range(30):                                             # dry grass below the road
        x = (i+r.uniform(0, .9))*W/30
        y = L.low(x)+r.uniform(14, 34)
        L.path(f"M{n(x)} {n(y)}q-2-9-8-13q6 3 9 8q0-9 4-15q0 8 1 15q4-6 10-8q-6 5-8 13Z", ("#c08a50", "#8a5a3c")[i % 2])
    def wheel(x, y):
        spokes = "".join(f"M0 0L{n(34*math.cos(a))} {n(34*math.sin(a))}" for a in [i*math.pi/4+.3 for i in range(8) if i != 6])
        L.add(at(x, y, path(spokes, "none", stroke="#d8a070", width=6), path("M24-27A36 36 0 1 1-12-34", "none", stroke="#a46a4a", width=10), path("M-35-8A36 36 0 0 1-12-34", "none", stroke="#f4c48c", width=5), spot(0, 0, 9, 9, "#6e4438"), spot(-2, -2, 5, 5, "#d89a68"), turn=12))
    wheel(262, 556); wheel(1350, 560)
    drift(L, r, [(x, y) for x, y in ((120, 572), (318, 566), (600, 560), (770, 574), (1010, 568), (1240, 572), (1420, 566), (1640, 562), (1790, 570), (1940, 560))], colours, (.9, 1.3))
    def mushrooms(x, y, s):
        for dx, h, w in ((-16, 18, 13), (12, 14, 11), (0, 28, 18)):
            L.add(at(x+dx*s, y, path(f"M-4 0Q-2-{h//2}-3-{h}H3Q2-{h//2} 5 0Z", "#ffeccc"), path(f"M{-w}-{h-3}Q{-w}-{h+w} 0-{h+w}T{w}-{h-3}Q0-{h-8} {-w}-{h-3}Z", L.slant("#ffb07c", "#c84c4c")), spot(-w*.3, -h-w*.45, w*.2, w*.16, "#fff0dc"), size=s))
    for x, y, s in ((90, 566, 1), (520, 572, 1.1), (890, 562, .9), (1160, 574, 1.1), (1560, 566, 1), (1850, 572, 1.1)): mushrooms(x, y, s)
    for x, y, s in ((700, 580, 1.3), (742, 584, .9), (1700, 580, 1.25), (1986, 582, 1)):
        L.add(at(x, y, spot(-13, -13, 13, 14, "#e07a34"), spot(13, -13, 13, 14, "#b8503c"), spot(0, -13, 14, 15, L.slant("#ffc05c", "#e87430")), path("M-2-27q-1-8 6-10l3 3q-5 3-4 8Z", "#6c7c44"), size=s))

with Plane("autumn", 5, "Autumn road 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(44); edge = wave(584, (9, 2, .3), (5, 5, 1.7))
    for i in range(30):
        x = (i+r.uniform(.2, .8))*W/30
        w = r.uniform(90, 150)
        L.path(heap(x, edge(x)+16, w, r.uniform(20, 32), 7, r), L.lin("#c4623e", "#8a4038", "#5c302e"))
    L.wide(ridge(lambda x: edge(x)+10), L.down(590, H, "#5c332e", "#3a2428"))
    drift(L, r, [(x, edge(x)+3) for x in (90, 430, 700, 1080, 1420, 1830)], ("#ff9a4a", "#e8584a", "#ffc04e"), (1, 1.5))
    for x, w in ((120, 330), (1180, 300), (1770, 260)):                   # branches above
        L.add(stroke(f"{x-w*.6},-8 {x-w*.1},12 {x+w*.4},10", "#5c3a3c", 9))
        for dx, dy, s in ((-.42, 6, 70), (-.12, 10, 84), (.18, 4, 72), (.42, -4, 50)):
            L.add(crown(L, x+dx*w, dy, s, s*.5, ("#ffc070", "#f4904c", "#e0663f", "#b8443f", "#8a3040"), r, 6, 5))
    for i in range(16):                                             # leaves on the wind
        x = (i+r.uniform(0, 1))*W/16
        L.add(leaf(x, r.uniform(90, 480), r.uniform(.4, .55), r.uniform(0, 360), ("#ffb23e", "#f4694c", "#ffd75e")[i % 3], .9))
