"""Clockwork Tower: the sun sets behind the great dial, and every wheel in front of it turns some other wheel."""
from paint import *

BRASS = "#fff0b8", "#e8b068", "#a86c50"
COPPER = "#ffd0ac", "#dc8c6c", "#945058"
STEEL = "#f4f0fa", "#b8b0c8", "#746c94"
PALE = "#fff2d4", "#f0cca0", "#d0a08c"

def gear(x, y, radius, teeth, tones, L, hole=.24, spokes=5, turn=0, rim=.68):
    """A wheel with trapezoid teeth, windows between its spokes and a light edge at the upper left."""
    light, full, shade = tones; p = 2*math.pi/teeth; q = radius*.86; d = ""
    for i in range(teeth):
        for k, rr in ((-.3, q), (-.18, radius), (.18, radius), (.3, q)):
            a = (i+k)*p
            d += f"{'L' if d else 'M'}{n(rr*math.cos(a))} {n(rr*math.sin(a))}"
    d += "Z"; a0, a1 = radius*rim, radius*(hole+.14); gap = .2
    for i in range(spokes):                          # windows, wound the other way round
        s, e = (i+gap/2+.06)*2*math.pi/spokes, (i+1-gap/2-.06)*2*math.pi/spokes; m = (e-s)*.16
        d += f"M{n(a0*math.cos(s))} {n(a0*math.sin(s))}L{n(a1*math.cos(s+m))} {n(a1*math.sin(s+m))}A{n(a1)} {n(a1)} 0 0 1 {n(a1*math.cos(e-m))} {n(a1*math.sin(e-m))}L{n(a0*math.cos(e))} {n(a0*math.sin(e))}A{n(a0)} {n(a0)} 0 0 0 {n(a0*math.cos(s))} {n(a0*math.sin(s))}Z"
    body = f'<path d="{d}" fill="{L.slant(light, full, shade)}" fill-rule="evenodd"/>'
    edge = radius*.78; b = math.radians(-turn)
    arc = lambda s, e: f"M{n(edge*math.cos(s+b))} {n(edge*math.sin(s+b))}A{n(edge)} {n(edge)} 0 0 1 {n(edge*math.cos(e+b))} {n(edge*math.sin(e+b))}"
    return at(x, y, body, path(arc(math.radians(185), math.radians(275)), "none", .8, stroke="#fffbe8", width=max(2, radius*.05)), spot(0, 0, radius*hole, radius*hole, shade), spot(-radius*.02, -radius*.02, radius*hole*.66, radius*hole*.66, light), turn=turn)
def pipe(points, tones, w):
    """A tube with a highlight; corners are round."""
    return stroke(points, tones[2], w)+at(-w*.06, -w*.06, stroke(points, tones[1], w*.76))+at(-w*.18, -w*.18, stroke(points, tones[0], w*.16))
def flange(L, x, y, w, tones, upright=False):
    return path(f"M{n(x-w*.7)} {n(y-w*.2)}h{n(w*1.4)}v{n(w*.4)}h{n(-w*1.4)}Z" if not upright else f"M{n(x-w*.2)} {n(y-w*.7)}v{n(w*1.4)}h{n(w*.4)}v{n(-w*1.4)}Z", L.across(*tones) if not upright else L.lin(*tones))
def gauge(L, x, y, s, turn):
    return at(x, y, spot(0, 0, 20, 20, L.slant(*BRASS)), spot(0, 0, 15, 15, "#fffaf0"), path("M-9 5A10 10 0 1 1 9 5", "none", stroke="#3fc4b8", width=3), at(0, 0, path("M-1.6 0L0-11L1.6 0Z", "#e8544c"), turn=turn), spot(0, 0, 2.6, 2.6, "#745248"), size=s)
def steam(x, y, s, r, k=4): return "".join(path(bumps(x+i*13*s, y-i*26*s, (17+i*6)*s, (14+i*5)*s, 9, r), "#ffffff", .62-.13*i) for i in range(k))

with Plane("clockwork", 1, "Clockwork tower 1/5: sunset. Moves 5 % of the camera.") as L:
    r = Random(6); sky(L, (0, "#5c4280"), (.2, "#a0688c"), (.4, "#ec9c84"), (.55, "#ffe0a4"), (1, "#ffe4b0"))
    L.add(glow(L, 770, 230, 520, "#ffd488", .95, "#fffbe0"))
    L.add(beams(L, 770, 230, [(60, 600, 120), (330, 640, 100), (1200, 640, 110), (1470, 600, 130)], "#fff4cc", .2))
    L.add(spot(770, 230, 168, 168, L.slant("#ffffff", "#fff2c0")))
    for x, y, w, h, k in ((150, 130, 460, 60, 8), (1330, 110, 520, 66, 8), (1850, 160, 460, 60, 8), (420, 60, 360, 40, 7)):
        L.path(cloud(x, y, w, h, r, k), L.lin("#a46c9c", (.6, "#f09c8c", .8), (1, "#ffc89c", 0)))
    for x, y, w in ((1120, 190, 360), (300, 210, 340), (1620, 230, 420), (1980, 90, 300)): L.add(wisp(L, x, y, w, "#fff0c0", .75))

with Plane("clockwork", 2, "Clockwork tower 2/5: the great dial. Moves 20 % of the camera.") as L:
    r = Random(4); tower = L.across("#f4d4b0", "#dcac98", "#b88894")
    for x, w, h in ((70, 70, 150), (170, 50, 210), (260, 80, 120), (420, 60, 90), (1160, 60, 110), (1250, 80, 180), (1350, 56, 240), (1440, 90, 140), (1650, 60, 190), (1740, 90, 120), (1880, 56, 210), (1970, 70, 140)):       # a town of chimneys
        L.add(path(f"M{x-w/2} 440V{430-h}H{x+w/2}V440Z", L.down(190, 440, "#dca49c", "#fcd8ac")), path(f"M{x-w/2-5} {430-h}h{w+10}v-9h{-w-10}Z", "#f8d0a8"))
        for k in range(int(h/46)): L.add(path(f"M{x-w*.2:.0f} {462-h+k*40}v-14h8v14ZM{n(x+w*.2-8)} {462-h+k*40}v-14h8v14Z", "#fff0b0"))
        if w < 60: L.add(steam(x, 405-h, .8, r))
    for x, y, q, t in ((560, 372, 62, 16), (990, 366, 70, 18), (1064, 410, 40, 12), (484, 414, 40, 12)): L.add(gear(x, y, q, t, PALE, L))
    cx, cy = 770, 222
    L.add(path(f"M{cx-118} 440L{cx-100} 300V120H{cx+100}V300L{cx+118} 440Z", tower), path(f"M{cx-132} 128L{cx} 34L{cx+132} 128Z", L.slant("#f0a890", "#b87088", "#8c5480")), path(f"M{cx-132} 128L{cx} 34L{cx+6} 45L{cx-112} 128Z", "#ffd0b0"), path(f"M{cx-3} 38V22H{cx+3}V38Z", "#b87088"))
    L.add(spot(cx, cy, 142, 142, L.slant(*BRASS)), spot(cx, cy, 126, 126, "#9c6c6c"), spot(cx, cy, 120, 120, L.slant("#fffef4", "#fff0cc", "#ffd8a0")))
    for i in range(12):
        a = i*math.pi/6
        q = 108 if i % 3 else 104
        L.add(at(cx+q*math.sin(a), cy-q*math.cos(a), path("M-3-8H3V8H-3Z" if i % 3 else "M-5-13H5L3 13H-3Z", "#a86c5c"), turn=i*30), spot(cx+134*math.sin(a), cy-134*math.cos(a), 4, 4, "#fff4c8"))
    L.add(gear(cx, cy, 54, 14, ("#fbe4bc", "#ecc49c", "#d8a48c"), L, spokes=4), at(cx, cy, path("M-5 20L-7-50L0-72L7-50L5 20Z", "#8c5460"), turn=-56), at(cx, cy, path("M-4 24L-5-74L0-100L5-74L4 24Z", "#744458"), turn=48), spot(cx, cy, 11, 11, L.slant(*BRASS)), spot(cx-2, cy-2, 5, 5, "#fff4c8"))
    for x in (-70, 0, 70): L.add(path(f"M{cx+x-11} 428V392Q{cx+x-11} 380 {cx+x} 380T{cx+x+11} 392V428Z", L.lin("#fff6c0", "#ffc06c")))
    L.wide(ridge(lambda x: 424, 470), L.lin("#ffe4b8", "#fbdcb0"))

with Plane("clockwork", 3, "Clockwork tower 3/5: wheels, pipes and bridges. Moves 50 % of the camera.") as L:
    r = Random(11); L.wide(ridge(lambda x: 424, 470), L.lin("#ecc49c", "#dcb08c"))
    soft = ("#ffe4c4", "#ecc09c", "#cc9488")
    for x, y, q, t in ((300, 250, 116, 22), (420, 380, 74, 16), (1190, 300, 96, 20), (1320, 400, 60, 14), (1620, 260, 100, 20), (1930, 400, 60, 14)):
        L.add(gear(x, y, q, t, soft, L, turn=x % 17))
    L.add(pipe("-20,60 60,60 92,70 100,100 100,300 100,440", COPPER, 34))
    L.add(flange(L, 100, 140, 34, BRASS), flange(L, 100, 330, 34, BRASS), gauge(L, 100, 230, 1.2, 40))
    L.add(pipe("1460,-20 1460,300 1466,330 1496,340 1700,340", COPPER, 32))
    L.add(flange(L, 1460, 90, 32, BRASS), flange(L, 1460, 270, 32, BRASS), flange(L, 1600, 340, 32, BRASS, True), gauge(L, 1460, 180, 1.2, -50))
    L.add(gear(30, 330, 112, 20, BRASS, L, turn=4))
    L.add(gear(190, 396, 74, 14, STEEL, L, turn=9))
    L.add(gear(1380, 340, 104, 20, BRASS, L, turn=2))
    L.add(gear(1530, 408, 66, 13, STEEL, L, turn=8))
    L.add(gear(1250, 412, 52, 12, COPPER, L, turn=5))
    L.add(gear(350, 418, 44, 11, COPPER, L))
    L.add(gear(1830, 420, 40, 11, BRASS, L))
    def bridge(x0, x1, y):
        k = round((x1-x0)/34); w = (x1-x0)/k
        return path("".join(f"M{n(x0+i*w)} {y}L{n(x0+(i+.5)*w)} {y+24}L{n(x0+(i+1)*w)} {y}" for i in range(k))+f"M{x0} {y+24}H{x1}", "none", stroke="#a87464", width=4)+path(f"M{x0} {y}H{x1}v-8H{x0}Z", L.lin(*BRASS))+path("".join(f"M{n(x0+i*w)} {y-8}v-22" for i in range(k+1))+f"M{x0} {y-30}H{x1}", "none", stroke="#c48c6c", width=3.4)
    L.add(bridge(140, 420, 178)); L.add(bridge(1120, 1430, 170))
    for x, y in ((260, 148), (1260, 140)): L.add(lantern(L, x, y+38, .9, "#744c50", 56))
    for x, s in ((410, .9), (1150, .9), (1680, 1)):
        L.add(path(f"M{x-14} 436V{396}H{x+14}V436Z", L.across(*COPPER)), flange(L, x, 398, 28, BRASS), steam(x, 376, s, r))
    for x, flip in ((590, False), (1010, True), (1770, False)): L.add(post(L, x, 438, 112, ("#e0a870", "#84504c"), flip))
    haze(L, "#ffe6be", .48)

def spring(x, y, s, turn=0):
    return at(x, y, path("M-20 0"+"".join("q5-16 10 0q-5 14-2 0" for _ in range(5)), "none", stroke="#b8b0c8", width=4), size=s, turn=turn)

with Plane("clockwork", 4, "Clockwork tower 4/5: brass deck with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(17); L.wide(ridge(lambda x: 433, 470), L.lin("#c8987c", "#a0746c")); L.wide(band(lambda x: 431, 4), "#ffecc0")
    lane(L, ("#eedab6", "#cbac8c", "#94685c", "#745248", "#2b1e2e"), r, "planks", rim=lambda x: 433, sway=0)
    for i in range(32): x = i*64+20; L.add(spot(x, 453, 2.6, 1.8, "#b08868"), spot(x, 512, 3, 2, "#a07860"))
    L.wide(band(lambda x: 530, 40), "#5c4040", .7)
    for x, q, t, m in ((80, 34, 12, BRASS), (134, 24, 10, STEEL), (430, 30, 11, COPPER), (720, 36, 12, BRASS), (776, 24, 10, COPPER), (1090, 32, 12, STEEL), (1142, 22, 9, BRASS), (1440, 34, 12, COPPER), (1760, 36, 12, BRASS), (1816, 24, 10, STEEL)):
        L.add(gear(x, 562, q, t, m, L, turn=x % 13))
    for x in (250, 900, 1290, 1620, 1960):
        L.add(pipe(f"{x-60},562 {x+60},562", COPPER, 18), flange(L, x-40, 562, 18, BRASS, True), flange(L, x+40, 562, 18, BRASS, True), gauge(L, x, 556, .95, (x*7) % 120-60))
    for x, a in ((560, 8), (1540, -10)): L.add(spring(x, 566, 1.2, a))

with Plane("clockwork", 5, "Clockwork tower 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(21)
    for x, q, t in ((140, 56, 15), (700, 48, 14), (1210, 58, 15), (1790, 52, 14)):
        L.add(gear(x, 622, q, t, ("#7c5454", "#54383f", "#3c2834"), L, turn=x % 11))
    bank(L, "#563c44", "#211624", lambda x: 590); L.wide(band(lambda x: 584, 7), "#c88c64"); L.wide(band(lambda x: 591, 3), "#7c504c")
    for i in range(32): L.add(spot(i*64+32, 606, 4, 4, "#8c6058"))
    L.add(pipe(f"-30,6 {W+30},6", ("#c88c7c", "#8c5460", "#54344c"), 30))
    for x in (120, 560, 1010, 1450, 1900): L.add(flange(L, x, 6, 30, ("#e8b078", "#b07458", "#744850"), True))
    for x, q, t in ((330, 44, 13), (386, 28, 10), (1230, 46, 13), (1700, 40, 12), (1650, 26, 10)):
        L.add(gear(x, 10, q, t, ("#dca070", "#a06858", "#6c4450"), L, turn=x % 7))
