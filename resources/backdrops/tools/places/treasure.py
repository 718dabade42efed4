"""House of Gold: one beam of daylight falls through the dome, and a mountain of coins does the rest."""
from paint import *

GOLD = "#fff8c4", "#ffd058", "#e09440", "#a85c3c"
PILLAR = "#ffe4bc", "#d89c78", "#945868"
WOOD = "#e8a070", "#a86450", "#70404c"
GEMS = {"ruby": ("#ffd0d8", "#f8506c", "#b02050"), "aqua": ("#e8fffc", "#50e2ea", "#2088c0"), "leaf": ("#e0ffd0", "#58d88c", "#1c8470"), "violet": ("#f4dcff", "#b070f4", "#6034b4")}

def gem(L, x, y, s, kind, turn=0):
    a, b, c = GEMS[kind]
    return at(x, y, path("M-12-4L-6-12H6L12-4L0 12Z", b), path("M-12-4L-6-12L-4-4L0 12Z", a), path("M12-4L6-12L4-4L0 12Z", c), path("M-6-12H6L4-4H-4Z", mix(a, b, .3)), size=s, turn=turn)
def coin(L, x, y, s, turn=0):
    return at(x, y, spot(0, 0, 8, 8, GOLD[2]), spot(-.6, -.8, 6.8, 6.8, GOLD[1]), spot(-1, -1, 3.6, 3.6, GOLD[0], .8), size=s, turn=turn)
def stack(L, x, y, k, w=11):
    """Coins on coins, none quite above the other."""
    out = ""
    for i in range(k):
        dx = (0, 1.5, -1, .6, -1.6)[i % 5]
        out += path(f"M{n(x+dx-w)} {n(y-i*5)}v-4a{w} {n(w*.3)} 0 0 1 {w*2} 0v4a{w} {n(w*.3)} 0 0 1 {-w*2} 0Z", L.across(*GOLD[:3]))
    return out+spot(x+dx, y-(k-1)*5-4, w, w*.3, GOLD[0])
def pile(L, x, y, w, h, r, tones=GOLD, glints=9):
    """A heap of coins: a bumpy body with lit lobes, and here and there a whole coin."""
    light, full, shade, deep = tones
    out = path(heap(x, y, w, h, max(7, round(w/24)), r), L.lin(full, (.5, shade), deep))
    for a, b, q in ((-.24, .5, .5), (.16, .34, .46), (-.02, .8, .34), (-.36, .16, .3), (.36, .12, .24)):
        out += path(bumps(x+a*w, y-b*h*.86, q*w*.46, q*h*.52, 9, r), L.lin((0, light), (.5, full, .8), (1, full, 0), to=(.25, 0, .7, 1)))
    for _ in range(glints): a = r.uniform(-.4, .4); out += spot(x+a*w, y-h*r.uniform(.06, .9)*math.cos(a*2.4), 4.6, 3.2, light)
    return out
def chest(L, x, y, s, kind="ruby"):
    """Open, and too full to close."""
    return at(x, y, glow(L, 0, -56, 60, "#ffd46c", .7), path("M-44-40Q-50-84-30-92H30Q50-84 44-40Z", L.across(*WOOD)), path("M-36-44Q-40-76-26-84H26Q40-76 36-44Z", "#5c3444"), path("M-38-40Q-34-58-20-54Q-12-68 2-60Q14-70 24-58Q38-58 38-40Z", L.lin(*GOLD[:3])), gem(L, -12, -58, .9, kind, -10), gem(L, 18, -60, .7, "aqua", 14),
              path("M-42 0L-46-42H46L42 0Z", L.across(*WOOD)), path("M-46-42H46V-34H-45ZM-43-8H43V0H-42Z", L.across(*GOLD[:3])), path("M-34-42h9L-24 0h-8ZM34-42h-9L24 0h8Z", L.lin(*GOLD[:3])), path("M-9-42H9V-24Q0-18-9-24Z", L.slant(*GOLD[:3])), path("M-2-34h4l1 8h-6Z", "#70404c"), size=s)
def goblet(L, x, y, s, kind="ruby"):
    return at(x, y, path("M-12 0H12L9-5L3-8L3-18H-3V-8L-9-5Z", L.across(*GOLD[:3])), path("M-16-46H16Q16-20 0-17T-16-46Z", L.across(*GOLD[:3])), spot(0, -46, 16, 4.6, "#a85c3c"), path("M-11-40Q-10-28-5-24", "none", .9, stroke="#ffffff", width=3.4), gem(L, 1, -32, .5, kind), size=s)
def crown_(L, x, y, s, turn=0):
    return at(x, y, path("M-34 0L-42-40L-20-22L0-52L20-22L42-40L34 0Q0 8-34 0Z", L.across(*GOLD[:3])), path("M-34 0Q0 8 34 0L35-8Q0 0-35-8Z", GOLD[2]), path("M-34-12L-38-30L-22-16", "none", stroke="#ffffff", width=3.4), *(spot(dx, dy, 5, 5, L.slant(*GEMS[k])) for dx, dy, k in ((-42, -42, "aqua"), (0, -54, "ruby"), (42, -42, "aqua"))), gem(L, 0, -16, .9, "ruby"), gem(L, -20, -12, .5, "leaf"), gem(L, 20, -12, .5, "leaf"), size=s, turn=turn)

with Plane("treasure", 1, "Treasure house 1/5: the dome. Moves 5 % of the camera.") as L:
    r = Random(4); sky(L, (0, "#352561"), (.2, "#6c4488"), (.42, "#c88c94"), (.58, "#ffd898"), (1, "#ffd898"))
    for i in range(16):                              # ribs that meet above
        x = i*128
        L.add(path(f"M{x-9} 470Q{x-8} 190 {x} -10Q{x+10} 190 {x+11} 470Z", L.down(0, 440, (0, "#8c5c9c", .7), (1, "#f0b48c", .5))))
        L.add(path(f"M{x+24} 300V150Q{x+30} 96 {x+64} 80Q{x+98} 96 {x+104} 150V300Q{x+64} 320 {x+24} 300Z", L.down(80, 310, (0, "#9c6ca4", .5), (1, "#f4bc90", .35))))
        L.add(path(f"M{x+24} 250V150Q{x+30} 96 {x+64} 80", "none", .5, stroke="#e0a4a8", width=3))
    for y, h, c in ((44, 10, "#9c68a0"), (330, 12, "#f4c494")): L.wide(band(lambda x: y, h), c, .8)
    L.add(path("M470 -10L560 480H1010L640 -10Z", L.lin((0, "#fffbe0", .85), (1, "#fff0b0", .1))))
    L.add(glow(L, 560, -10, 260, "#ffe8a0", .9, "#ffffff"))

with Plane("treasure", 2, "Treasure house 2/5: a mountain of gold. Moves 20 % of the camera.") as L:
    r = Random(10); soft = ("#fffbd4", "#ffe090", "#f0b870", "#d89878")
    for x in (60, 250, 1200, 1390, 1600, 1800, 1960): L.add(column(L, x, 420, 310, 34, ("#fbe0bc", "#e8b898", "#c89498"), "#ffe8a8", 2))
    L.add(glow(L, 770, 260, 330, "#fff0a8", .9, "#ffffff"))
    for x, w, h in ((150, 360, 90), (1180, 340, 96), (1500, 380, 110), (1850, 360, 90)): L.add(pile(L, x, 434, w, h, r, soft, 6))
    L.add(pile(L, 770, 360, 400, 164, r, soft, 8)); L.add(pile(L, 770, 440, 640, 158, r, soft, 10))
    for x, y, a in ((640, 300, -24), (902, 316, 22)):                    # what else was thrown on it
        L.add(at(x, y, path("M-4 20V-60H4V20Z", "#ffffff"), path("M0 20V-60H4V20Z", "#c8b8d0"), path("M-18-60h36v8h-36Z", GOLD[1]), path("M-4-60v-22h8v22Z", "#b06070"), spot(0, -86, 7, 7, L.slant(*GEMS["ruby"])), turn=a))
    L.add(crown_(L, 770, 208, 1.6, -5))
    L.add(chest(L, 690, 376, .7))
    L.add(chest(L, 884, 392, .76, "violet"))
    L.add(goblet(L, 812, 304, .9, "aqua"))
    L.add(goblet(L, 570, 396, .8, "leaf"))
    for x, y, k, s in ((720, 250, "aqua", .9), (840, 252, "ruby", .8), (620, 352, "leaf", .9), (766, 350, "violet", 1), (960, 372, "ruby", .8), (540, 420, "aqua", .7), (1020, 408, "leaf", .8)):
        L.add(gem(L, x, y, s, k, (x*7) % 40-20))
    for x, y, q in ((716, 176, 9), (858, 214, 7), (656, 330, 7), (920, 350, 8), (800, 396, 6)): L.add(twinkle(x, y, q))
    L.wide(ridge(lambda x: 428, 470), L.lin("#ffe4a8", "#fbd898"))

with Plane("treasure", 3, "Treasure house 3/5: pillars, chests and stacks. Moves 50 % of the camera.") as L:
    r = Random(13); L.wide(ridge(lambda x: 424, 470), L.lin("#f4cc94", "#e4b484"))
    for x, w, h in ((110, 300, 100), (330, 240, 76), (1180, 240, 80), (1420, 320, 120), (1650, 240, 70)):
        L.add(pile(L, x, 432, w, h, r, ("#fff4b8", "#ffd478", "#e8a05c", "#c07c64"), 8))
    def pillar(x, w, kind):
        return column(L, x, 434, 446, w, PILLAR, "#ffdc80", 3)+"".join(path(f"M{n(x-w*.53)} {y}h{n(w*1.06)}v26h{n(-w*1.06)}Z", L.across(*GOLD[:3]))+gem(L, x, y+13, w*.018, kind) for y in (150, 300))+path(f"M{n(x-w*.52)} 177h{n(w*1.04)}M{n(x-w*.52)} 327h{n(w*1.04)}", "none", .5, stroke="#70404c", width=3)
    for x, w, k in ((30, 58, "aqua"), (430, 46, "ruby"), (1130, 46, "leaf"), (1560, 58, "aqua"), (1700, 42, "violet")): L.add(pillar(x, w, k))
    def chandelier(x, y, s):
        return at(x, y, glow(L, 0, 10, 130, "#ffd46c", .6), path("M0-200V-20", "none", stroke="#c88c58", width=4), path("M-58 0Q0 34 58 0L52 12Q0 40-52 12Z", L.across(*GOLD[:3])), path("M-46 0L0-34L46 0", "none", stroke=GOLD[2], width=4), *(path(f"M{a-4} {b}v-16h8v16Z", "#fffbec")+path(f"M{a} {b-30}q7 9 0 15q-7-6 0-15Z", "#ffb43c") for a, b in ((-54, 0), (-28, 10), (0, 15), (28, 10), (54, 0))), gem(L, 0, 46, 1, "aqua"), size=s)
    L.add(chandelier(232, 150, 1)); L.add(chandelier(1330, 146, 1))
    L.add(chest(L, 96, 436, 1.1))
    L.add(chest(L, 1400, 436, 1.16, "violet"))
    L.add(chest(L, 350, 436, .8, "leaf"))
    L.add(chest(L, 1880, 436, .84))
    L.add(crown_(L, 1226, 432, .9, 12))
    L.add(goblet(L, 186, 436, 1.1, "leaf"))
    L.add(goblet(L, 1490, 436, 1.1))
    for x, k in ((224, 9), (250, 6), (276, 11), (490, 5), (1070, 6), (1180, 7), (1290, 10), (1316, 6), (1620, 9), (1648, 5), (1950, 7), (1976, 4)):
        L.add(stack(L, x, 436, k, 13))
    for x, flip in ((590, False), (1006, True), (1780, False)): L.add(post(L, x, 438, 112, ("#f0bc78", "#98605c"), flip))
    for x, y, q in ((140, 350, 8), (300, 380, 6), (1440, 340, 8), (1210, 376, 7), (1640, 390, 6)): L.add(twinkle(x, y, q))
    haze(L, "#ffe8b4", .46)

with Plane("treasure", 4, "Treasure house 4/5: floor with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(16); L.wide(ridge(lambda x: 433, 470), L.lin("#d8a07c", "#a87468")); L.wide(band(lambda x: 431, 4), "#ffe8a8")
    for i in range(24): x = (i+r.uniform(.1, .9))*W/24; L.add(coin(L, x, 438+r.uniform(-1, 3), .8))
    lane(L, ("#f3deb0", "#d3b384", "#a06c58", "#7a4c4c", "#2d1932"), r, "tiles", rim=lambda x: 433, sway=0)
    L.wide(band(lambda x: L.top(x)+7, 3), "#e8a850", .55); L.wide(band(lambda x: L.low(x)-9, 3), "#e8a850", .6)
    for x in (84, 430, 466, 900, 1204, 1560, 1590, 1930): L.add(spot(x, L.low(x)-4, 7, 3, GOLD[2]), spot(x, L.low(x)-5, 6, 2.2, GOLD[1]))
    for x, w, h in ((140, 210, 34), (560, 170, 26), (960, 220, 36), (1380, 180, 28), (1790, 220, 34)): L.add(pile(L, x, 592, w, h, r, glints=6))
    for x, s, k in ((140, .66, "ruby"), (960, .66, "aqua"), (1790, .66, "leaf")): L.add(chest(L, x, 584, s, k))
    for x, s, k in ((330, 1, "aqua"), (750, .95, "ruby"), (1180, 1, "leaf"), (1600, .95, "violet"), (2000, .9, "aqua")):
        L.add(goblet(L, x, 586, s, k))
    for x, k in ((400, 5), (424, 8), (840, 7), (1270, 9), (1294, 5), (1680, 7), (1920, 5)): L.add(stack(L, x, 586, k))
    for x, y, k, a in ((250, 566, "leaf", 20), (560, 562, "violet", -14), (660, 572, "aqua", 24), (1080, 566, "ruby", -18), (1380, 560, "aqua", 10), (1480, 572, "ruby", 26), (1890, 568, "violet", -20)):
        L.add(gem(L, x, y, 1, k, a))

with Plane("treasure", 5, "Treasure house 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(19); edge = wave(586, (6, 2, .9), (4, 5, 1.7))
    for i in range(18):
        x = (i+r.uniform(.1, .9))*W/18
        L.path(heap(x, edge(x)+16, r.uniform(100, 160), r.uniform(20, 32), 9, r), L.lin("#e8a04c", "#a0603c", "#6c3c3c"))
    for i in range(22): x = (i+r.uniform(.1, .9))*W/22; L.add(coin(L, x, edge(x)+r.uniform(-2, 8), .8))
    bank(L, "#6c3c3c", "#27142a", lambda x: edge(x)+13)
    for i in range(8):                               # strings of gold beads
        x = i*256
        L.add("".join(spot(x+256*t, 2+150*t*(1-t), 5 if k % 4 else 8, 5 if k % 4 else 8, L.slant(*GOLD[:3])) for k, t in enumerate([j/20 for j in range(21)])), gem(L, x+128, 54, .9, ("ruby", "aqua")[i % 2]))
    for i in range(14): L.add(twinkle((i+r.random())*W/14, r.uniform(90, 480), r.uniform(3, 5.5), "#fff0a8", .9))
