"""Thirsty Sands: noon over clean dunes, a stone head asleep in them, palms and striped tents round the water."""
from paint import *

PALM = "#d8ee8c", "#7cc878", "#3f9a7c", "#2f7c74"
CLAY = "#ffe2ac", "#eebd84", "#c98c68"

def dune(L, x, top, w, base, light, shade, lean=0):
    """A crest that winds down the middle: lit on the left, shaded on the right."""
    h = base-top
    L.path(f"M{n(x-w*.5)} {base}C{n(x-w*.3)} {base} {n(x-w*.16)} {n(top)} {n(x)} {n(top)}C{n(x+w*.16)} {n(top+h*.04)} {n(x+w*.3)} {base} {n(x+w*.56)} {base}Z", light)
    L.path(f"M{n(x)} {n(top)}C{n(x+w*.16)} {n(top+h*.04)} {n(x+w*.3)} {base} {n(x+w*.56)} {base}H{n(x-w*.04+lean)}C{n(x+w*.08+lean)} {n(top+h*.72)} {n(x-w*.14)} {n(top+h*.46)} {n(x)} {n(top)}Z", shade)

def palm(L, x, base, h, lean, r, s=1):
    top = (x+lean, base-h); w = 15*s
    L.add(path(f"M{n(x-w*.8)} {n(base)}Q{n(x-w*.3)} {n(base-h*.5)} {n(top[0]-w*.36)} {n(top[1])}h{n(w*.72)}Q{n(x+w*.8)} {n(base-h*.5)} {n(x+w*.9)} {n(base)}Z", L.across("#e8b888", "#9c6c5c")),
          path("".join(f"M{n(x-w*.5+lean*k*k)} {n(base-h*k)}q{n(w*.5)} {n(w*.34)} {n(w*(1.1-k*.4))} 0" for k in [i/7 for i in range(1, 7)]), "none", .45, stroke="#7c5450", width=2.6))
    back, front = L.slant(PALM[1], PALM[2], PALM[3]), L.slant(PALM[0], PALM[1], PALM[2]); out = []
    for length, drop, turn, flip, f in ((92, 66, 0, 0, back), (92, 66, 0, 1, back), (84, 20, -24, 0, back), (84, 20, -24, 1, back), (100, 44, -6, 0, front), (100, 44, -6, 1, front), (70, 6, -50, 1, front), (60, 10, -44, 0, front)):
        out.append(at(0, 0, path(frond(length*r.uniform(.92, 1.06), drop, 17), f), turn=-turn if flip else turn, flip=bool(flip)))
    L.add(at(*top, *out, spot(-6, 6, 7, 7, "#b4704c"), spot(6, 8, 7, 7, "#8c5444"), size=s))

def tent(L, x, base, w, h, stripe, white=("#fffaec", "#ecd0b4")):
    """A pavilion: a striped roof with a scalloped hem over a wall with an open door."""
    eave, n0 = base-h*.42, 7; e = w*.56; d = 2*e/n0
    out = path(f"M{n(x-w*.44)} {n(eave)}L{n(x-w*.48)} {base}H{n(x+w*.48)}L{n(x+w*.44)} {n(eave)}Z", L.across(*white))
    out += path("".join(f"M{n(x+w*.125*k-w*.03)} {n(eave)}h{n(w*.07)}L{n(x+w*.135*k+w*.045)} {base}h{n(-w*.08)}Z" for k in (-3, -2, 2, 3)), L.across(*stripe), .8)
    out += path(f"M{n(x-w*.13)} {base}Q{n(x-w*.1)} {n(eave+8)} {x} {n(eave+4)}Q{n(x+w*.1)} {n(eave+8)} {n(x+w*.13)} {base}Z", "#74506c", .85)+path(f"M{n(x+w*.13)} {base}Q{n(x+w*.1)} {n(eave+8)} {x} {n(eave+4)}Q{n(x+w*.01)} {n(base-h*.16)} {n(x+w*.13)} {base}Z", white[1])
    for i in range(n0):                              # wedges of cloth from the tip
        a = x-e+i*d; f = L.across(*stripe) if i % 2 == 0 else L.across(*white)
        out += path(f"M{x} {base-h}Q{n(x+(a-x)*.4)} {n(eave-h*.14)} {n(a)} {n(eave)}q{n(d/2)} {n(h*.14)} {n(d)} 0Q{n(x+(a+d-x)*.4)} {n(eave-h*.14)} {x} {base-h}Z", f)
    return out+path(f"M{x} {base-h+3}v-22", "none", stroke="#a87058", width=3)+path(f"M{x} {base-h-20}q14-6 26 2q-12 2-26 10Z", stripe[0])

with Plane("oasis", 1, "Oasis 1/5: noon sky. Moves 5 % of the camera.") as L:
    r = Random(2); sky(L, (0, "#1f8fd4"), (.22, "#58c0e4"), (.42, "#b4ecea"), (.56, "#fff4cc"), (1, "#fff0c4"))
    L.add(glow(L, 430, 96, 300, "#ffffff", .8, "#ffffff")); L.add(spot(430, 96, 50, 50, "#ffffff"))
    for k, o in ((78, .28), (112, .16)): L.add(spot(430, 96, k, k, "#ffffff", o))
    for x, y, w in ((840, 74, 420), (1060, 128, 300), (160, 176, 300), (1500, 92, 460), (1890, 150, 300), (700, 214, 260)):
        L.add(wisp(L, x, y, w, "#ffffff", .8))
    for x, y, s in ((980, 176, 1), (1012, 190, .8), (950, 196, .7)):
        L.add(at(x, y, path("M-14-2q8-7 14 3q6-10 14-4", "none", .7, stroke="#4a90b0", width=3), size=s))

with Plane("oasis", 2, "Oasis 2/5: dunes and the sleeping head. Moves 20 % of the camera.") as L:
    r = Random(6); light, shade = L.down(240, 440, "#fbe4b0", "#fdeec4"), L.down(240, 430, "#eec092", "#fae0b0")
    L.wide(ridge(wave(340, (12, 2, 2), (8, 5, 1)), 470), L.down(320, 420, "#f6dcb0", "#fdeec4"))
    for x, t, w in ((250, 262, 560), (1180, 250, 620), (1640, 284, 480), (1960, 270, 460)): dune(L, x, t, w, 430, light, shade)
    # a giant dozes under his headcloth
    cloth, face, dark = L.across("#fff0c8", "#e4b88c"), L.across("#fff0cc", "#f6d6a4", "#d8a47e"), "#b8806c"
    rays = "".join(f"M{s*a} {y}L{s*b} {y+dy}L{s*(b+2)} {y+dy+13}L{s*a} {y+12}Z" for s in (-1, 1) for y, a, b, dy in ((40, 52, 78, 10), (66, 58, 96, 14), (92, 60, 110, 18), (118, 56, 120, 22), (144, 46, 126, 24)))
    head = [drawn("-138,210! -122,140 -96,62 -64,10 0,-14 64,10 96,62 122,140 138,210!", cloth), path(rays, L.across("#8cdcd0", "#5cb0ac"), .85),
            drawn("-60,44! -30,24 0,20 30,24 60,44! 64,96 52,152 26,190 -26,190 -52,152 -64,96", face),
            path("M-64 50Q-62 10 0 6Q62 10 64 50L60 62Q50 32 0 30T-60 62Z", L.across("#ffe08c", "#e8a85c")), path("M-11 18L0 2L11 18L0 42Z", "#5cc8c4"), path("M-11 18L0 2V42Z", "#c8fff0"),
            path("M-48 86Q-32 74-15 84M15 84Q32 74 48 86", "none", stroke=dark, width=4.6), path("M-46 102Q-31 115-15 103M15 103Q31 115 46 102", "none", stroke=dark, width=5),
            path("M-8 88Q-11 122-15 130Q-4 139 12 132Q6 116 8 88Z", "#fff6dc", .75), path("M4 88Q8 120 16 131Q8 138-2 136Q4 114 4 88Z", "#cc9474", .8),
            path("M-22 152Q0 166 24 150", "none", stroke=dark, width=5), path("M44 62L53 74L47 85", "none", .7, stroke=dark, width=3.4)]
    L.add(glow(L, 760, 300, 210, "#fff6d0", .5)); L.add(at(770, 216, *head, size=1.02, turn=6))
    L.add(lantern(L, 868, 280, .8, "#9c6c5c", 56))
    for x, s in ((752, 1), (778, .8)):
        L.add(at(x, 206 if s == 1 else 204, path("M-7 0q-3-9 4-12q2-7 8-5l5 3l-5 2q3 8-4 12Z", "#8c6c74"), path("M-2 0v6M3 0v6", "none", stroke="#8c6c74", width=1.6), size=s))
    for x, t, w in ((560, 352, 460), (930, 362, 420), (60, 340, 420), (1390, 338, 460), (1800, 350, 420)):
        dune(L, x, t, w, 450, L.down(330, 450, "#ffecba", "#fff2cc"), L.down(340, 440, "#f4cc98", "#fce6b8"))
    for x, y, s in ((1080, 404, 1), (1116, 408, .86), (1150, 411, .94), (1182, 415, .8)):          # a caravan
        L.add(at(x, y, path("M-13 0V-12Q-14-20-8-20Q-5-28-1-28Q3-28 5-20Q9-20 10-14L14-26Q15-31 21-29L22-25H17L13-8H10V0H8V-9H-9V0Z", "#b07c6c"), path("M-6-21Q-1-31 4-21L3-15H-5Z", "#e8786c"), size=s))
    L.wide(ridge(wave(420, (4, 3, 2), (2, 7, 0)), 470), L.down(414, 460, "#fff0c4", "#fbe4b0"))

with Plane("oasis", 3, "Oasis 3/5: palms, tents and water. Moves 50 % of the camera.") as L:
    r = Random(12); L.wide(ridge(wave(404, (7, 2, 4), (3, 5, 2)), 470), L.down(396, 470, "#ffe6ac", "#f2cc92"))
    # clay houses
    def house(x, base, w, h, dome=0, lit=1):
        wall = L.across(*CLAY)
        out = path(f"M{x} {base}L{x+4} {base-h}H{x+w-4}L{x+w} {base}Z", wall)+path(f"M{x+3} {base-h}q{n(w*.16)}-9 {n(w*.22)} 0h{n(w*.5)}q{n(w*.08)}-7 {n(w*.16)} 0v7H{x+3}Z", "#ffeec4")
        if dome:
            out = path(f"M{n(x+w*.2)} {base-h+2}Q{n(x+w*.18)} {base-h-dome} {n(x+w/2)} {base-h-dome-8}Q{n(x+w*.82)} {base-h-dome} {n(x+w*.8)} {base-h+2}Z", L.slant("#b4f0e4", "#5cc4bc", "#3f94a0"))+path(f"M{n(x+w/2)} {base-h-dome-6}v-14", "none", stroke="#e8a84c", width=4)+out
        for k in (.24, .62): out += path(f"M{n(x+w*k)} {n(base-h*.5)}v-14q8-12 16 0v14Z", "#a06870" if not lit else L.lin("#fff6c0", "#ffb04c"))
        out += path(f"M{x+8} {base-h+16}h{w-16}", "none", .5, stroke="#a8705c", width=4)
        return out+"".join(spot(x+14+i*(w-28)/4, base-h+16, 3.4, 3.4, "#a8705c") for i in range(5))
    L.add(house(1120, 418, 130, 96, 40))
    L.add(house(1242, 420, 100, 134, 0))
    L.add(house(1330, 418, 150, 84, 46))
    L.add(house(-60, 416, 130, 88, 40))
    L.add(path("M1258 262H1326V286H1258Z", L.across(*CLAY)), path("M1250 262Q1292 212 1334 262Z", L.slant("#b4f0e4", "#5cc4bc", "#3f94a0")), path("M1292 238v-24", "none", stroke="#e8a84c", width=4))
    L.add(tent(L, 250, 424, 170, 116, ("#ff9c80", "#dc6468")))
    L.add(tent(L, 1600, 426, 190, 124, ("#5cd0c4", "#3c98a4")))
    L.add(tent(L, 396, 428, 120, 80, ("#5cd0c4", "#3c98a4")))
    for x, b, h, lean, s in ((150, 424, 250, -30, 1), (60, 428, 330, 34, 1.2), (350, 424, 200, 30, .86), (1190, 426, 300, -26, 1.1), (1480, 428, 330, 30, 1.2), (1420, 424, 220, -34, .9), (1930, 424, 200, 24, .86)):
        palm(L, x, b, h, lean, r, s)
    water = L.down(408, 450, "#e0fff4", "#7ce0dc", "#4cc0cc")                    # the water in the gap
    L.add(drawn("520,424! 600,412 740,416 860,408 1000,414 1076,426! 1050,444 900,446 700,446 560,442", water), path("M540 424q60-12 150-8t170-2t190 10q-30-4-180-2t-330 2Z", "#c48c64", .5))
    for x, y, w in ((640, 428, 40), (780, 422, 56), (930, 430, 48), (1010, 424, 24), (720, 438, 60)): L.add(spot(x, y, w, 1.8, "#ffffff", .85))
    for x, y, s in ((536, 432, 1.5), (566, 436, 1.1), (1062, 434, 1.5), (1040, 438, 1)): L.add(tuft(x, y, s, "#5cae7c", 7))
    L.add(post(L, 610, 430, 110, ("#c8906c", "#8c6058"))); L.add(post(L, 1760, 430, 112, ("#c8906c", "#8c6058"), True))
    haze(L, "#fbecc4", .42)

def jar(L, x, y, s, tones, lid=True):
    a, b, c = tones
    return at(x, y, path("M-10 0Q-24-14-20-30Q-18-40-8-44V-52H8V-44Q18-40 20-30Q24-14 10 0Z", L.slant(a, b, c)), path("M-21-28Q0-20 21-28L20-20Q0-12-21-20Z", "#fff0cc", .85), path("M-12-52H12V-57H-12Z", a), path("M-13-34Q-15-24-11-12", "none", .8, stroke="#ffffff", width=3.4), size=s)
def cactus(L, x, y, s):
    f = L.across("#9ce08c", "#4cae80", "#2f8078")
    return at(x, y, path("M-9 0V-40Q-9-52 0-52T9-40V0Z", f), path("M-9-14H-17Q-25-14-25-24V-30Q-25-36-20-36T-15-30V-24H-9ZM9-20H16Q25-20 25-30V-38Q25-44 20-44T15-38V-30H9Z", f), path("M-3-8V-40M3-6V-42", "none", .5, stroke="#d8f8a8", width=2), spot(0, -53, 5, 4, "#ff7c94"), spot(-20, -37, 4, 3.4, "#ffb0b8"), size=s)

with Plane("oasis", 4, "Oasis 4/5: trodden sand with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(16); rim = wave(434, (2.4, 3, .4), (1.6, 7, 1.1)); L.wide(ridge(rim, 470), L.down(430, 452, "#fff0c0", "#e0b47c"))
    for i, x in enumerate((70, 210, 390, 560, 760, 900, 1090, 1270, 1450, 1610, 1780, 1950)):
        if i % 3: L.add(tuft(x, rim(x)+8, r.uniform(.7, 1), "#8cb06c"), tuft(x+13, rim(x)+8, .6, "#a8bc74"))
        else:
            L.add(rock(L, x, rim(x)+9, 34, 14, ("#fff2cc", "#e8c090", "#c89470")), rock(L, x+24, rim(x)+9, 18, 9, ("#fff2cc", "#e8c090", "#c89470")))
    lane(L, ("#f8e4b4", "#debc84", "#c08a58", "#b9824a", "#5a3630"), r, rim=rim, pebbles=("#fffaf0", "#cca070"))
    for i in range(24):                                             # ripples of the wind
        x, y, w = (i+r.uniform(0, 1))*W/24, L.low(0)+r.uniform(18, 46), r.uniform(40, 90)
        L.path(f"M{n(x)} {n(y)}q{n(w*.25)}-6 {n(w*.5)} 0t{n(w*.5)} 0", "none", .45, stroke=("#e0b070", "#8c5840")[i % 2], width=3)
    for x, y, s, t in ((120, 570, .95, 0), (164, 574, .7, 1), (600, 566, .8, 1), (1010, 572, .95, 0), (1440, 568, .8, 1), (1484, 574, 1, 0), (1880, 570, .9, 1)):
        L.add(jar(L, x, y, s, (("#ffc88c", "#e08454", "#a04c4c"), ("#b4f0e4", "#4cbcb8", "#2c7c90"))[t]))
    for x, y, s in ((330, 572, .95), (800, 574, .8), (1230, 570, 1), (1670, 574, .9)):
        L.add(cactus(L, x, y, s), rock(L, x+38, y+2, 36, 18, ("#ffe8b8", "#dca878", "#a87058")))
    for x, y in ((460, 560), (1120, 562), (1760, 560)): L.add(tuft(x, y, 1.3, "#7ca860", 7), tuft(x+22, y+5, 1, "#a0b864"))

with Plane("oasis", 5, "Oasis 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(25); edge = wave(582, (10, 2, .9), (4, 3, 1.7))
    bank(L, "#a86c48", "#3c2428", edge); L.wide(band(edge, 7), "#dca068", .9)
    L.wide(ridge(lambda x: edge(x+260)*.5+316, H), L.down(600, H, "#6c4038", "#382228"))
    for x, s in ((90, 1.9), (130, 1.4), (690, 1.7), (730, 1.3), (1260, 1.9), (1300, 1.4), (1780, 1.6)): L.add(tuft(x, edge(x)+8, s, "#7c6c48", 7))
    for x, flip in ((-30, False), (1010, True), (1060, False), (2010, True)):        # palm leaves above
        out = [at(0, 0, path(frond(length, drop, 30, 9), L.slant("#7cc87c", "#2f8474", "#1f5c60")), turn=turn) for length, drop, turn in ((170, 30, -2), (210, 10, 6), (120, 60, 14))]
        L.add(at(x, -14, *out, flip=flip))
