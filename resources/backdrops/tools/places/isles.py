"""Drifting Isles: a bright windy height. A mountain hangs with its root down, islets are tied so that they stay."""
from paint import *

GRASS = "#e0fab0", "#a8e494", "#6cc48c", "#459c84"
ROCK = "#e8e0f4", "#b8b0dc", "#8880bc"
TREE = "#f4ffc4", "#c4f09c", "#8cd88c", "#5cb48c", "#469884"

def islet(L, x, y, w, h, r, rock=ROCK, grass=GRASS[:3], roots=5):
    """A slab of turf on a mountain that hangs: y is the level of the grass, w its width, h the depth of the root."""
    light, full, shade = rock; out = ""; lit, dark = L.lin(light, full), L.lin(full, shade)
    spikes = [(a := (i+.5)/roots-.5, (1-abs(a)*1.9)**.8*(1 if i % 2 == roots//2 % 2 else .8)*r.uniform(.92, 1.06)) for i in range(roots)]
    for a, d in sorted(spikes, key=lambda s: s[1]):  # the short outer ones behind, the longest before all
        c, half, tip = a*w*.86, w*(.1+.62/roots), a*w*.66
        out += path(f"M{n(c-half)} 0L{n(c-half*.56)} {n(d*h*.42)}L{n(tip)} {n(d*h)}L{n(c+half*.62)} {n(d*h*.36)}L{n(c+half)} 0Z", dark)
        out += path(f"M{n(c-half)} 0L{n(c-half*.56)} {n(d*h*.42)}L{n(tip)} {n(d*h)}L{n(c+half*.02)} {n(d*h*.5)}L{n(c+half*.2)} 0Z", lit)
    top = w*.03+4
    out += path(f"M{n(-w/2)} 1Q{n(-w*.4)} {n(-top)} 0 {n(-top)}T{n(w/2)} 1{fringe(w, max(6, w*.05), r)}Z", L.lin(*grass))+path(f"M{n(-w*.47)} 0Q{n(-w*.4)} {n(-top+1)} 0 {n(-top+1)}Q{n(w*.3)} {n(-top+1)} {n(w*.44)} -1Q{n(w*.2)} {n(-top+5)} 0 {n(-top+5)}T{n(-w*.47)} 0Z", "#f4ffcc", .6)
    return at(x, y, out)
def chain(x0, y0, x1, y1, colour, s=1):
    m = max(1, round(math.hypot(x1-x0, y1-y0)/(15*s))); a = math.degrees(math.atan2(y1-y0, x1-x0))
    return "".join(at(x0+(x1-x0)*(i+.5)/m, y0+(y1-y0)*(i+.5)/m, path("M-7 0a4 4 0 0 1 4-4H3a4 4 0 0 1 0 8H-3a4 4 0 0 1-4-4Z" if i % 2 else "M-7 0H7", "none", stroke=colour, width=2.6), size=s, turn=a) for i in range(m))
def arch(L, x, base, w, h, tones, broken=False):
    """White stone: two pillars and a round arch between them."""
    light, shade = tones; f, d, p = L.across(light, shade), w*.2, w/2
    out = path(f"M{n(-p)} 0V{n(-h+p)}A{n(p)} {n(p)} 0 0 1 {n(p)} {n(-h+p)}V0H{n(p-d)}V{n(-h+p)}A{n(p-d)} {n(p-d)} 0 0 0 {n(d-p)} {n(-h+p)}V0Z", f)
    if broken:
        out = path(f"M{n(-p)} 0V{n(-h+p)}A{n(p)} {n(p)} 0 0 1 {n(p*.3)} {n(-h+p*.05)}l{n(-p*.12)} {n(d*.5)}l{n(p*.05)} {n(d*.5)}A{n(p-d)} {n(p-d)} 0 0 0 {n(d-p)} {n(-h+p)}V0ZM{n(p)} 0V{n(-h*.42)}l{n(-d*.4)} 7l{n(-d*.3)}-9L{n(p-d)} {n(-h*.4)}V0Z", f)
    out += path(f"M{n(-p+3)} 0V{n(-h+p)}A{n(p-3)} {n(p-3)} 0 0 1 0 {n(-h+3)}", "none", .9, stroke="#ffffff", width=3)
    for s in (-1, 1):
        out += path(f"M{n(s*(p-d/2)-d*.75)} 0h{n(d*1.5)}v-9h{n(-d*1.5)}ZM{n(s*(p-d/2)-d*.7)} {n(-h+p+4)}h{n(d*1.4)}v-7h{n(-d*1.4)}Z" if not (broken and s > 0) else f"M{n(s*(p-d/2)-d*.75)} 0h{n(d*1.5)}v-9h{n(-d*1.5)}Z", "#fffaf4")
    return at(x, base, out)
def tree(L, x, base, s, r, tones=TREE):
    return trunk(L, x, base, base-52*s, 11*s, ("#f0c8a0", "#b48c78", "#8c6c78"))+crown(L, x, base-70*s, 36*s, 32*s, tones, r, 5, 6)
def kite(L, x, y, s, colours, flip=False):
    a, b = colours
    return at(x, y, path("M0 0Q-30 40-10 70T-30 130", "none", .8, stroke="#ffffff", width=1.8), path("M0-34L22 0L0 36L-22 0Z", a), path("M0-34L22 0H0ZM0 36L-22 0H0Z", b), path("M-17 56l12 4l-2 8l-8-3ZM-20 96l12 0l0 8l-9 0Z", a), size=s, turn=18, flip=flip)

with Plane("isles", 1, "Drifting isles 1/5: high wind. Moves 5 % of the camera.") as L:
    r = Random(4); sky(L, (0, "#2f74e8"), (.25, "#74bcfc"), (.44, "#bfe0fc"), (.58, "#dce6fc"), (1, "#dce2fa"))
    L.add(glow(L, 240, 60, 420, "#ffffff", .8, "#ffffff"))
    for x, y, w, h, k in ((1180, 330, 560, 250, 8), (1900, 340, 620, 230, 9), (420, 350, 520, 150, 8), (820, 360, 380, 100, 6)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#ffffff", (.5, "#eaf0ff"), (1, "#dce6ff", 0)))
        L.path(cloud(x-w*.16, y, w*.56, h*.62, r, k-2), L.lin("#ffffff", (1, "#ffffff", 0)))
        L.path(cloud(x+w*.2, y, w*.44, h*.42, r, k-2), L.lin("#ffffff", (1, "#ffffff", 0)))
    for x, y, w in ((520, 70, 420), (860, 118, 340), (1560, 90, 520), (1960, 60, 300), (160, 190, 300)): L.add(wisp(L, x, y, w, "#ffffff", .8))

with Plane("isles", 2, "Drifting isles 2/5: the mountain that hangs. Moves 20 % of the camera.") as L:
    r = Random(7); rock = ("#f0ecff", "#ccc8f0", "#a8a8e0"); grass = ("#dcf8c0", "#b4e8ac", "#8cd4ac")
    for x, y, w, h in ((330, 250, 120, 70), (1090, 236, 150, 84), (1420, 270, 110, 60), (1710, 226, 170, 96), (160, 330, 90, 40), (1290, 338, 90, 44)):
        L.add(islet(L, x, y, w, h, r, ("#f4f4ff", "#dce0fa", "#c4ccf4"), ("#e8fad8", "#ccf0c8", "#b0e4c4"), 4))
    L.add(glow(L, 760, 250, 250, "#ffffff", .6, "#ffffff"))
    L.add(islet(L, 760, 216, 330, 206, r, rock, grass, 7))
    white, gold = L.across("#ffffff", "#d4d4f0"), "#f8c868"
    temple = ["".join(path(f"M{x-4} 0V-38H{x+4}V0Z", white) for x in (-34, -17, 0, 17, 34)), path("M-44 0H44V5H-44ZM-42-38H42V-46H-42Z", "#ffffff"), path("M-34-46Q-32-82 0-86Q32-82 34-46Z", L.slant("#b8dcff", "#84a8ec", "#6c84d4")), path("M-24-56Q-20-74-4-79Q-14-66-16-52Z", "#ffffff", .7), path("M-1.6-86h3.2v-16h-3.2Z", gold), path("M0-102q14-5 22 2q-10 2-22 8Z", "#ff8c7c")]
    L.add(at(806, 204, *temple))
    for x, s in ((640, .8), (672, 1.1), (712, .76), (882, .82)):
        L.add(tree(L, x, 212, s*.72, r, ("#f0ffd4", "#ccf4b4", "#a4e0a8", "#84c8a8", "#74b4a8")))
    fall = L.down(212, 400, (0, "#ffffff"), (.6, "#e4f4ff", .9), (1, "#ffffff", 0))
    L.add(path("M606 214Q616 206 634 210L640 216Q636 240 640 300L650 400H594Q600 300 604 240Z", fall), path("M612 222Q608 300 604 396M624 218Q622 300 626 396", "none", .7, stroke="#a8d4fc", width=2.6))
    L.add(lantern(L, 944, 226, .8, "#9c88b4", 44))
    for x, y, w, h, k in ((240, 450, 560, 60, 9), (700, 456, 520, 52, 9), (1160, 452, 560, 66, 9), (1640, 456, 560, 54, 9), (2000, 450, 420, 58, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#f2f6ff", (1, "#ccd6f4")))

with Plane("isles", 3, "Drifting isles 3/5: islets on chains, arches and kites. Moves 50 % of the camera.") as L:
    r = Random(15); pillar = ("#ffffff", "#d0cae8")
    def ground(x0, x1, top):
        L.path(f"M{x0} 470C{x0+10} {top+30} {x0+50} {top} {x0+110} {top+2}S{x1-120} {top-6} {x1-80} {top+4}S{x1-8} {top+34} {x1} 470Z", L.down(396, 470, "#b8ec9c", "#8ccf94"))
    L.add(chain(120, -10, 120, 158, "#a8a4d0"))
    L.add(chain(300, -10, 330, 240, "#a8a4d0", .8))
    L.add(chain(1400, -10, 1400, 150, "#a8a4d0"))
    L.add(chain(1200, -10, 1170, 246, "#a8a4d0", .8))
    L.add(chain(1560, -10, 1590, 260, "#a8a4d0", .8))
    L.add(islet(L, 330, 256, 120, 70, r, roots=4))
    L.add(tree(L, 322, 250, .8, r))
    L.add(islet(L, 1170, 262, 110, 62, r, roots=4))
    L.add(tree(L, 1180, 256, .7, r))
    L.add(islet(L, 1590, 272, 120, 66, r, roots=4))
    L.add(tree(L, 1580, 266, .8, r))
    L.add(islet(L, 110, 180, 250, 116, r, roots=6))
    L.add(arch(L, 150, 172, 88, 108, pillar))
    L.add(tree(L, 44, 174, 1.15, r))
    L.add(tree(L, 92, 174, .7, r))
    L.add(islet(L, 1396, 176, 250, 120, r, roots=6))
    L.add(arch(L, 1360, 168, 92, 104, pillar, True))
    L.add(tree(L, 1456, 170, 1.1, r))
    L.add(tree(L, 1414, 170, .66, r))
    for x0, x1, t in ((-120, 470, 400), (1090, 1720, 400)): ground(x0, x1, t)
    for x, w, h, b in ((60, 104, 130, 0), (236, 120, 150, 0), (1250, 120, 140, 0), (1480, 124, 156, 1)): L.add(arch(L, x, 424, w, h, pillar, b))
    for x, y, rx, ry in ((-20, 410, 50, 26), (150, 414, 46, 24), (330, 412, 56, 28), (410, 420, 38, 18), (1150, 414, 52, 26), (1366, 412, 58, 30), (1580, 412, 54, 28), (1660, 420, 36, 16)):
        L.add(crown(L, x, y, rx, ry, TREE, r, 4, 6))
    for x, y, w, h, k in ((560, 446, 260, 46, 6), (830, 450, 340, 36, 8), (1040, 446, 220, 44, 5), (1830, 448, 330, 50, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#f6f8ff", "#c8d2f2"))
    L.add(kite(L, 520, 150, .8, ("#ffc83a", "#ff9c4a")))
    L.add(kite(L, 1040, 196, .64, ("#ff8c9c", "#e86488"), True))
    L.add(kite(L, 1780, 140, .8, ("#6ce0e0", "#3cb4c8")))
    L.add(post(L, 452, 424, 106, ("#e8dcec", "#a498c0"), metal="#8478ac"))
    L.add(post(L, 1112, 426, 106, ("#e8dcec", "#a498c0"), True, metal="#8478ac"))
    haze(L, "#c6d2f2", .5)

with Plane("isles", 4, "Drifting isles 4/5: causeway with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(22); rim = wave(433, (2.2, 3, .4), (1.4, 8, 1.1)); L.wide(ridge(rim, 470), L.down(428, 452, "#c0f09c", "#84cc8c"))
    for i in range(26):
        x = (i+r.uniform(.1, .9))*W/26; L.add(tuft(x, rim(x)+8, r.uniform(.5, .8), ("#7cc88c", "#a4e094")[i % 2]))
    lane(L, ("#ece4da", "#cbc0c2", "#9c94bc", "#8c84bc", "#3a3674"), r, "slabs", rim=rim)
    # the edge of the land: turf, rock, and nothing under it
    L.path(f"M0 {n(L.low(0)+4)}"+run(lambda x: L.low(x)+4, range(0, W+1, 128))+f"V{n(L.low(W)+16)}{fringe(W, 20, r)}Z", L.down(518, 546, "#b8ec94", "#5cb484"))
    for i in range(24):                              # planes of the cliff
        x = (i+r.uniform(.1, .8))*W/24
        w, h = r.uniform(30, 64), r.uniform(24, 50)
        y = L.low(x)+r.uniform(28, 36)
        L.path(f"M{n(x)} {n(y)}h{n(w)}l{n(-w*.2)} {n(h*.6)}l{n(-w*.3)} {n(h*.4)}l{n(-w*.3)} {n(-h*.36)}Z", L.lin((0, ("#b4acdc", "#5c549c")[i % 2], .7), (1, "#5c549c", 0)))
    for x, c in ((90, "#ffffff"), (126, "#ffd05a"), (420, "#ff9cb4"), (452, "#ffffff"), (770, "#ffd05a"), (1010, "#ffffff"), (1040, "#ff9cb4"), (1400, "#ffffff"), (1432, "#ffd05a"), (1700, "#ff9cb4"), (1930, "#ffffff")):
        y = L.low(x)+10
        L.add(at(x, y, path("M0 8Q2 0 0-8", "none", stroke="#4ca47c", width=2.6), "".join(spot(6*math.cos(a), -12+6*math.sin(a), 4.4, 4.4, c) for a in [i*1.257 for i in range(5)]), spot(0, -12, 3, 3, "#ffb43a" if c != "#ffd05a" else "#e8783c")))

with Plane("isles", 5, "Drifting isles 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(33); edge = wave(588, (8, 2, .9), (4, 3, 1.7))
    for row, (dy, a, b, o) in enumerate(((0, "#f0ecff", "#a49ce0", 0), (26, "#8c84d0", "#5c54a8", 40), (62, "#5f57ac", "#464090", 10))):
        for i in range(15):
            x = (i+r.uniform(.2, .8))*W/15+o; L.path(bumps(x, edge(x)+dy+24, r.uniform(76, 120), r.uniform(24, 38), 12, r), L.lin(a, (.5, b), b))
    L.wide(ridge(lambda x: edge(x)+88), L.down(660, H, "#464090", "#2c2a66"))
    for x, w in ((60, 280), (860, 240), (1500, 300)): L.path(bumps(x, -8, w*.5, 34, 14, r), L.lin("#ffffff", "#d4e4ff"), .95)
