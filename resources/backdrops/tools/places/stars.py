"""Sea of Stars: where the lantern road ends. Here are the hooks, and here and there one of the nine thousand hangs again."""
from paint import *

ICE = "#ffffff", "#d0c8fa", "#8c80dc"
DEEP = "#b4a8f4", "#7468cc", "#4438a0"
CYAN = "#f0ffff", "#7ff0ff", "#4cb0f0"

def shard(L, x, y, w, h, tones, seed=0, light="#e8fbff"):
    """A piece of floor adrift: a slab with a bright edge over a root of crystal."""
    a, b, c = tones; k = (.14, -.1, .04)[seed % 3]*w
    return at(x, y, path(f"M{n(-w/2)} 0L{n(-w*.28)} {n(h*.5)}L{n(k)} {h}L{n(w*.3)} {n(h*.42)}L{n(w/2)} 0Z", L.lin(b, c)), path(f"M{n(-w/2)} 0L{n(-w*.28)} {n(h*.5)}L{n(k)} {h}L{n(k*.4)} {n(h*.3)}L{n(-w*.06)} 0Z", L.lin(a, (1, b, .7))), path(f"M{n(-w/2)} 0L{n(-w*.4)} {n(-w*.06-3)}H{n(w*.42)}L{n(w/2)} 0L{n(w*.44)} 5H{n(-w*.44)}Z", L.across("#ffffff", a)), path(f"M{n(-w*.44)} 2H{n(w*.46)}", "none", .9, stroke=light, width=2.6))
def ring_gate(L, x, base, w, h, gap=0):
    """A gate of light; broken ones leave a piece out."""
    k = w/2; d = f"M{n(-k)} 0V{n(-h+k)}A{n(k)} {n(k)} 0 0 1 "+(f"{n(k)} {n(-h+k)}V0" if not gap else f"{n(k*.34)} {n(-h+k*.06)}M{n(k)} {n(-h*.5)}V0")
    return at(x, base, glow(L, 0, -h*.5, h*.62, "#7ff0ff", .5, "#f0ffff"), path(d, "none", stroke=L.across("#f4f0ff", "#a49cec"), width=17), path(d, "none", stroke="#7ff0ff", width=5), path(d, "none", stroke="#ffffff", width=1.8), path(f"M{n(-k-15)} 0h30v-12h-30ZM{n(k-15)} 0h30v-12h-30Z", L.across(*ICE)))
def hook(x, y, colour): return path(f"M{x} -10V{y-14}q0 14 9 14t9-10", "none", stroke=colour, width=2.6)

with Plane("stars", 1, "Sea of stars 1/5: the sky behind the sky. Moves 5 % of the camera.") as L:
    r = Random(8); sky(L, (0, "#17144e"), (.2, "#3c36a0"), (.4, "#8478dc"), (.56, "#dcc4f8"), (1, "#d4c4f4"))
    for (y, amp, h, c, o) in ((150, 34, 70, "#c078e8", .3), (130, 30, 40, "#f0a0e8", .3), (190, 26, 40, "#78b4ff", .3), (140, 32, 18, "#fff0ff", .34)):       # the river of stars
        f = wave(y, (amp, 1, .6), (amp*.3, 3, 2)); L.wide(band(f, lambda x: h*(.8+.3*math.sin(2*math.pi*2*x/W+y))), c, o)
    for i in range(90):
        x = (i+r.random())*W/90
        y = r.uniform(4, 260)
        s = r.choice((1, 1, 1.4, 1.4, 2, 2.6))
        L.add(spot(x, y, s, s, ("#ffffff", "#d8f8ff", "#ffe8f8")[i % 3], r.uniform(.5, 1)))
    for x, y, q in ((120, 90, 12), (430, 50, 9), (610, 150, 8), (1040, 60, 12), (1190, 170, 8), (1460, 70, 10), (1720, 140, 12), (1940, 50, 9)):
        L.add(twinkle(x, y, q))
    for x, y, s in ((520, 96, 1), (1600, 80, 1.1)):
        L.add(at(x, y, path("M0 0Q-90-10-190-50Q-90-22 0-9Z", L.across((0, "#a4f0ff", 0), (1, "#ffffff", .9))), spot(0, -4, 6, 6, "#ffffff"), size=s, turn=14))
    L.add(glow(L, 800, 300, 380, "#f4d0ff", .8, "#ffffff"))

with Plane("stars", 2, "Sea of stars 2/5: a pale planet with its ring. Moves 20 % of the camera.") as L:
    r = Random(5); cx, cy, q = 800, 236, 118
    L.add(glow(L, cx, cy, 250, "#ffe0ff", .7, "#ffffff"))
    def ring(front):                                 # an ellipse seen from above, cut where the planet hides it
        s = 1 if front else 0; out = ""
        for rx, ry, w, c, o in ((214, 44, 17, "#f8d8f8", .95), (190, 38, 8, "#c8b8f8", .9), (238, 50, 7, "#fff4d8", .9)):
            out += path(f"M{-rx} 0A{rx} {ry} 0 0 {1-s} {rx} 0", "none", o, stroke=c, width=w)
        return at(cx, cy, out, turn=-16)
    L.add(ring(False))
    L.add(spot(cx, cy, q, q, L.paint("radial", ("#ffffff", (.4, "#f4dcfc"), (.68, "#d8b8f4"), (.74, "#b89ce8"), "#9c84dc"), ' cx="0.34" cy="0.24" r="0.9"')))
    L.add(at(cx, cy, path("M-108-46Q0-18 104-56L112-36Q0 4-115-26ZM-117 8Q0 46 117 0L114 22Q0 66-114 28ZM-100 60Q0 92 96 68L82 84Q0 104-84 82Z", "#ffffff", .32), turn=-16))
    L.add(ring(True))
    for x, y, s in ((1050, 130, 24), (560, 330, 15)): L.add(spot(x, y, s, s, L.slant("#fff8e8", "#f4c8d8", "#b48cd0")))
    for x, y, w, h, k in ((120, 250, 130, 70, 0), (330, 330, 180, 80, 1), (1180, 280, 170, 90, 2), (1400, 200, 110, 60, 0), (1560, 330, 190, 80, 1), (1800, 240, 140, 76, 2), (1960, 340, 130, 60, 0)):
        L.add(shard(L, x, y, w, h, ("#f0ecff", "#c4b8f4", "#a898ec"), k))
    L.add(ring_gate(L, 1180, 272, 66, 92)); L.add(ring_gate(L, 330, 321, 70, 96, 1)); L.add(ring_gate(L, 1800, 233, 54, 76, 1))
    for i, (x, y) in enumerate(((70, 120), (210, 84), (400, 140), (620, 70), (940, 84), (1110, 150), (1300, 90), (1500, 130), (1680, 80), (1880, 120), (1990, 76))):        # the hooks
        L.add(hook(x, y, "#bcb4f0"))
        if i % 3 != 1: L.add(lantern(L, x+9, y-2, .6, "#6c60a8", 40))
    L.add(f'<rect y="396" width="{W}" height="74" fill="{L.lin((0, "#ece0ff", 0), (.4, "#e4d8fc", .9), (1, "#d4c8f8"))}"/>')
    for i in range(22): L.add(spot((i+r.random())*W/22, r.uniform(412, 446), r.uniform(30, 80), 1.8, "#ffffff", r.uniform(.4, .9)))

with Plane("stars", 3, "Sea of stars 3/5: shards of floor and gates of light. Moves 50 % of the camera.") as L:
    r = Random(7)
    def crystals(x, y, s, tones=CYAN):
        out = glow(L, 0, -30, 60, tones[1], .5, "#ffffff")
        for dx, a, h, w in sorted(((-22, -26, 40, 13), (23, 25, 44, 14), (-10, -10, 66, 16), (11, 9, 54, 15), (0, 0, 84, 18)), key=lambda t: t[2]):
            k = w/2
            out += at(dx, 0, path(f"M{-k} 0V{-h+w}L0 {-h}L{n(-k*.1)} {n(-h+w*1.3)}V0Z", tones[0]), path(f"M{n(-k*.1)} 0V{n(-h+w*1.3)}L0 {-h}L{k} {-h+w}V0Z", L.lin(tones[1], tones[2])), turn=a)
        return at(x, y, out, size=s)
    PINK = "#fff4ff", "#f4a8f0", "#a870e4"
    for x, y in ((90, 190), (250, 120), (380, 170), (560, 110), (1080, 130), (1220, 190), (1360, 110), (1500, 160), (1640, 120), (1900, 150)):
        L.add(hook(x, y, "#9c90e0"), lantern(L, x+9, y-2, 1, "#54489c", 70) if x % 4 else "")
    L.add(shard(L, 60, 300, 230, 110, DEEP, 0))
    L.add(shard(L, 1400, 296, 250, 116, DEEP, 1))
    L.add(shard(L, 1580, 350, 130, 70, DEEP, 2))
    L.add(shard(L, 250, 356, 130, 66, DEEP, 1))
    L.add(ring_gate(L, 70, 287, 96, 140))
    L.add(ring_gate(L, 1400, 281, 100, 146, 1))
    L.add(crystals(1480, 284, .5, PINK))
    L.add(crystals(-6, 290, .5, PINK))
    L.add(crystals(250, 346, .5))
    L.add(crystals(1580, 340, .5, PINK))
    for x0, x1 in ((-150, 480), (1090, 1720), (1850, 2240)):
        L.add(path(f"M{x0} 470L{x0+46} 428L{x0+90} 418H{x1-70}L{x1-30} 430L{x1} 470Z", L.down(414, 470, "#e4dcfc", "#b0a4e8")), path(f"M{x0+48} 427L{x0+90} 418H{x1-70}L{x1-32} 429", "none", stroke="#ffffff", width=3.4))
    L.add(ring_gate(L, 330, 424, 112, 190, 1)); L.add(ring_gate(L, 1230, 424, 116, 200))
    for x, s, t in ((30, 1.1, CYAN), (146, .8, PINK), (430, .8, CYAN), (1130, .8, PINK), (1340, .9, CYAN), (1520, 1.15, PINK), (1650, .8, CYAN), (1930, .8, PINK)):
        L.add(crystals(x, 432, s, t))
    for x, flip in ((590, False), (1010, True), (1780, False)): L.add(post(L, x, 440, 112, ("#d4ccfc", "#7c70cc"), flip, metal="#5c50a8"))
    haze(L, "#e0d4fa", .46)

with Plane("stars", 4, "Sea of stars 4/5: bridge of glass with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(14)
    rim = wave(434, (1.4, 3, .4), (1, 7, 1))
    L.wide(ridge(rim, 470), L.down(430, 452, "#c0b4f0", "#9084d8"))
    L.wide(band(rim, 3), "#ffffff")
    lane(L, ("#d8d2f6", "#aea6de", "#7468c0", "#433c8c", "#14123a"), r, "slabs", rim=rim, streak=("#ffffff", "#9084d8"), sway=.5)
    L.wide(band(lambda x: L.low(x)+1, 3), "#7ff0ff", .9)
    for i in range(34):
        x, y = (i+r.random())*W/34, r.uniform(540, 592)
        s = r.choice((1.2, 1.6, 2.2))
        L.add(spot(x, y, s, s, "#ffffff", r.uniform(.5, 1)))
    for i, (x, w, h) in enumerate(((90, 100, 40), (330, 70, 34), (560, 110, 42), (820, 80, 36), (1050, 104, 40), (1290, 76, 34), (1530, 110, 42), (1780, 84, 36), (1980, 90, 38))):
        L.add(shard(L, x, 548+(i*7) % 13, w, h, DEEP, i, "#7ff0ff"))
    for x, y, q in ((210, 560, 9), (450, 572, 7), (700, 556, 10), (940, 570, 8), (1170, 558, 10), (1420, 572, 8), (1660, 556, 9), (1890, 568, 8)):
        L.add(twinkle(x, y, q, "#c8f8ff"))

with Plane("stars", 5, "Sea of stars 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(17); edge = wave(588, (8, 2, .9), (4, 3, 1.7))
    for dy, c, o in ((0, "#5a50b4", .6), (12, "#433a98", .8)): L.wide(ridge(lambda x: edge(x)+dy+4*math.sin(2*math.pi*9*x/W+dy)), c, o)
    bank(L, "#332c80", "#0e0c2c", lambda x: edge(x)+26)
    for i in range(50):
        x, y = (i+r.random())*W/50, r.uniform(620, 712)
        s = r.choice((1, 1.4, 2))
        L.add(spot(x, y, s, s, "#ffffff", r.uniform(.3, .8)))
    for x, y, a in ((260, 640, 12), (1020, 660, 10), (1720, 636, 14)):
        L.add(at(x, y, path("M0 0Q-60-6-130-30Q-60-14 0-6Z", L.across((0, "#7ff0ff", 0), (1, "#ffffff", .8))), spot(0, -3, 4, 4, "#ffffff"), turn=a))
    for i in range(18): L.add(twinkle((i+r.random())*W/18, r.uniform(20, 490), r.uniform(3, 5.5), ("#ffffff", "#c8f8ff")[i % 2], .9))
