"""Coral Bay: the sea floor on a sunny day. A ship went down here, and its lantern still burns."""
from paint import *

PINK = "#ffd0d4", "#ff9fae", "#e07498", "#b8609c"
GOLD = "#fff0a8", "#ffc860", "#f09a50", "#c86c5c"
VIOLET = "#e8ccff", "#b894f0", "#8c6cd4", "#6650b0"
TEAL = "#ccfff0", "#74e4d0", "#3cb8bc", "#2c8aa8"

def branches(x, y, size, r, spread=24, depth=4, lean=0, width=.15):
    """Centre lines of a staghorn coral, thickest first: (width, path)."""
    rows = [""]*depth
    def grow(x, y, a, s, d):
        b = a+r.uniform(-7, 7); x1, y1 = x+s*math.sin(math.radians(b)), y-s*math.cos(math.radians(b))
        rows[depth-d] += f"M{n(x)} {n(y)}Q{n((x+x1)/2+s*.1*math.sin(a))} {n((y+y1)/2+s*.06)} {n(x1)} {n(y1)}"
        if d > 1:
            for k in (-1, 1) if d != 2 or r.random() < .8 else (r.choice((-1, 1)),):
                grow(x1, y1, a+k*spread*r.uniform(.8, 1.2), s*r.uniform(.68, .8), d-1)
    grow(x, y, lean, size*(.38 if depth < 5 else .27), depth)
    return [(size*width*.74**i, d) for i, d in enumerate(rows)]
def staghorn(L, x, y, size, tones, r, **how):
    rows = branches(x, y, size, r, **how); light, full, shade, deep = tones
    return ("".join(path(d, "none", stroke=shade, width=w) for w, d in rows)+at(-size*.012, -size*.008, "".join(path(d, "none", stroke=full, width=w*.72) for w, d in rows))
            +at(-size*.03, -size*.014, "".join(path(d, "none", .8, stroke=light, width=w*.2) for w, d in rows[:3])))
def fan(L, x, y, w, h, tones, r):
    """A sea fan: one flat bumpy leaf with veins."""
    light, full, shade, deep = tones; k = 11
    rim = [(-w*.08, 0)]+[(w*.5*math.sin(a)*(1+.12*math.cos(3*a)), -h*(.34+.62*math.cos(a*.62))*r.uniform(.95, 1.03)) for a in [math.radians(-108+216*i/k) for i in range(k+1)]]+[(w*.08, 0)]
    veins = "".join(f"M0 0Q{n(px*.3)} {n(py*.66)} {n(px*.9)} {n(py*.92)}" for px, py in rim[2:-2])
    return at(x, y, path(arcs(rim), L.lin(light, (.35, full), (.75, shade), deep, to=(.2, 0, .75, 1))), path(veins, "none", .55, stroke=light, width=w*.022))
def tubes(L, x, y, s, tones, r, count=5):
    light, full, shade, deep = tones; out = ""
    for i, dx in sorted(enumerate((-30, 28, -14, 13, 0)[:count]), key=lambda t: -abs(t[1])):
        h, w, a = (46, 52, 70, 60, 84)[i]*r.uniform(.9, 1.1), 13, dx*.5
        out += at(dx*.5, 0, path(f"M{-w*.7:.0f} 0L{-w} {n(-h)}H{w}L{w*.7:.0f} 0Z", L.across(light, full, shade)), spot(0, -h, w, 5, full), spot(0, -h, w*.7, 3.2, deep), turn=a)
    return at(x, y, out, size=s)
def weed(L, x, y, h, w, bend, tones):
    """A ribbon that waves."""
    a, b = tones
    return path(f"M{n(x-w*.4)} {n(y)}q{n(-bend)} {n(-h*.28)} {n(bend*.2)} {n(-h*.5)}t{n(bend)} {n(-h*.5)}q{n(w*.4-bend*.1)} {n(h*.3)} {n(w*.5-bend*.6)} {n(h*.5)}t{n(w*.3-bend*.4)} {n(h*.5)}Z", L.lin(a, b))
def fish(x, y, s, colours, flip=False):
    a, b = colours
    return at(x, y, path("M-12 0Q-6-9 4-8Q14-6 17 0Q14 6 4 8Q-6 9-12 0Z", a), path("M-9 0L-20-8Q-17 0-20 8Z", b), path("M0-8Q4-14 9-12L8-7ZM2 8Q0 3 4 1Q8 4 6 8Z", b), spot(11, -2, 1.8, 1.8, "#2c4474"), size=s, flip=flip)

with Plane("coral", 1, "Coral bay 1/5: water and sunlight. Moves 5 % of the camera.") as L:
    r = Random(6); sky(L, (0, "#3ba4ec"), (.1, "#1f7fd0"), (.3, "#38b0e0"), (.5, "#8ce4e8"), (.62, "#c8f6ec"), (1, "#c8f6ec"))
    L.add(glow(L, 420, -30, 520, "#c4f8ff", .9, "#ffffff"))
    for x, y, w in ((60, 560, 150), (250, 640, 120), (470, 640, 190), (700, 620, 130), (900, 600, 170), (1120, 540, 120)):
        L.add(path(f"M{n(420+(x-420)*.22-10)} -10L{x-w/2} {y}H{x+w/2}L{n(420+(x-420)*.22+16)} -10Z", L.lin((0, "#ffffff", .34), (1, "#ffffff", 0))))
    for i in range(30):                              # the surface from below: rings of light
        x, w = (i+r.uniform(.1, .9))*W/30, r.uniform(50, 130)
        y = r.uniform(2, 34)
        L.add(path(f"M{n(x-w/2)} {n(y)}q{n(w*.25)} {n(-7-y*.1)} {n(w*.5)} 0t{n(w*.5)} 0q{n(-w*.25)} 5 {n(-w*.5)} 3t{n(-w*.5)}-3Z", "#ffffff", (1-y/44)*.75))
    for x0, y0, flip in ((820, 150, 0), (1460, 200, 1), (180, 210, 0)):                # schools, far away
        for i in range(11): L.add(path(f"M{n(x0+(i*37)%150-i*4)} {n(y0+(i*23)%54)}q7-6 15 0l6-4v8l-6-4q-8 6-15 0Z", "#2c88c4", .5))

with Plane("coral", 2, "Coral bay 2/5: the ship that went down. Moves 20 % of the camera.") as L:
    r = Random(10)
    L.wide(ridge(wave(330, (34, 2, 1.4), (14, 5, 2)), 470), L.down(280, 420, "#6cccdc", "#a8ecea"))
    L.wide(ridge(wave(374, (16, 3, 4), (7, 7, 1)), 470), L.down(350, 440, "#90e0e0", "#c0f4ec"))
    for x, y, h, w in ((80, 390, 100, 90), (190, 396, 70, 70), (1160, 392, 110, 96), (1260, 396, 70, 70), (1640, 392, 104, 90), (1860, 394, 80, 76)):
        L.add(fan(L, x, y, w, h, ("#d0f4ee", "#a8e4e4", "#88d0dc", "#78c4d8"), r))
    wood, dark, trim, win = L.lin("#c4a8b4", "#8c8cb0", "#7c94b8"), "#64789c", "#f0d4b4", L.lin("#fffbd0", "#ffb850")
    L.add(glow(L, 712, 300, 170, "#fff4c0", .7)); L.add(spot(790, 408, 230, 14, "#70c4d0", .6))
    ship = [path("M-24-60L-30-214H-22L-12-60ZM70-50L76-150l5 8l5-6L84-50Z", L.across("#b8a4b4", "#7c84a8")), path("M-62-196L14-206L13-199L-62-189ZM40-128L112-136V-129L40-121Z", "#8c8cb0"),
            drawn("-56,-188! -20,-180 8,-196! 20,-160 10,-128! -4,-136! -16,-116! -30,-134! -44,-118! -62,-130! -50,-160", L.slant("#f4fcf4", "#a8d8dc"), .95), drawn("44,-122! 70,-118 106,-126! 112,-104 104,-84! 92,-94! 80,-80! 66,-92! 48,-82! 54,-104", L.slant("#f4fcf4", "#a8d8dc"), .95),
            path("M-26-206L-30-236L4-228L-27-218Z", "#ff8c8c"),
            drawn("-166,-116! -90,-104! -84,-62! 20,-48 120,-66 176,-94! 164,-40 130,4! -130,8! -152,-30 -160,-70", wood),
            path("M-160-70Q-40-24 168-56M-156-46Q-30-4 156-30M-148-22Q-20 12 142-8", "none", .6, stroke=dark, width=3), path("M-168-118L-88-106L-88-99L-168-110ZM-84-66Q20-46 120-66Q152-76 178-98L176-87Q150-66 120-58Q20-38-86-57Z", trim),
            "".join(path(f"M{x} {y}v-15q7-8 14 0v16Z", win) for x, y in ((-150, -80), (-128, -77), (-106, -74))), path("M-143-95v16M-121-92v16M-99-89v16", "none", stroke=dark, width=2),
            "".join(spot(x, y, 7.5, 7.5, trim)+spot(x, y, 5, 5, "#4c6088") for x, y in ((-54, -36), (-18, -29), (18, -28), (54, -31))),
            path("M88-46l24-8l16 12l-4 20l-24 6l-16-14Z", "#4c6c94"), path("M88-46l24-8M128-42l-4 20", "none", .8, stroke=trim, width=2.4), path("M170-92L232-128", "none", stroke="#a898b0", width=6)]
    L.add(at(800, 402, *ship, turn=-8, size=1.06)); L.add(lantern(L, 612, 286, .9, "#64789c", 56))
    for x, y, h, w in ((640, 418, 70, 60), (930, 420, 92, 80), (986, 418, 56, 50)):
        L.add(fan(L, x, y, w, h, ("#fce4e4", "#f8c0cc", "#d8a4c4", "#b49cc8"), r))
    L.wide(ridge(wave(414, (4, 3, 2), (2, 7, 0)), 470), L.down(408, 460, "#e4fcec", "#ccf0dc"))
    for x, y, s, f in ((520, 250, .9, 0), (560, 268, .8, 0), (500, 280, .7, 0), (1010, 240, 1, 1), (1060, 262, .8, 1)):
        L.add(fish(x, y, s, ("#ffd890", "#f8b480"), bool(f)))

with Plane("coral", 3, "Coral bay 3/5: coral gardens. Moves 50 % of the camera.") as L:
    r = Random(13); sand = L.down(396, 470, "#fbf2cc", "#dcd8b4"); faint = ("#e8d8f4", "#ccb8e8", "#a8a0dc", "#8c94d0")
    for x, y, h, w in ((30, 410, 190, 150), (210, 414, 230, 180), (400, 418, 130, 110), (1130, 416, 140, 120), (1300, 414, 240, 190), (1500, 414, 180, 150), (1650, 420, 100, 90)):
        L.add(fan(L, x, y, w, h, faint, r))
    for x0, x1, t in ((-170, 520, 404), (1050, 1730, 404), (1850, 2290, 410)):
        L.path(f"M{x0} 470C{x0+40} {t+20} {x0+120} {t} {x0+200} {t+4}S{x1-220} {t-6} {x1-140} {t+8}S{x1-20} {t+40} {x1} 470Z", sand)
    for x, h, w, b in ((-6, 300, 20, 26), (22, 240, 18, -22), (44, 190, 16, 20), (452, 150, 16, 20), (474, 190, 18, -20), (1096, 170, 17, 20), (1120, 130, 15, -18), (1560, 290, 20, 26), (1590, 230, 18, -24), (1612, 170, 16, 20), (1900, 120, 15, 18), (1922, 150, 16, -18)):
        L.add(weed(L, x, 434, h, w, b, ("#a4ecb4", "#3ca49c")))
    L.add(staghorn(L, 126, 434, 300, PINK, r, lean=4, depth=5, width=.13))
    L.add(staghorn(L, 1420, 434, 320, PINK, r, lean=-4, depth=5, width=.13))
    L.add(fan(L, 300, 432, 140, 160, GOLD, r))
    L.add(fan(L, 1230, 432, 150, 170, VIOLET, r))
    L.add(staghorn(L, 404, 434, 130, VIOLET, r, spread=30))
    L.add(staghorn(L, 1144, 434, 120, GOLD, r, spread=30))
    L.add(tubes(L, 216, 436, .9, TEAL, r))
    L.add(tubes(L, 1520, 436, 1.05, GOLD, r))
    L.add(tubes(L, 1860, 438, .7, PINK, r))
    L.add(staghorn(L, 1980, 436, 120, TEAL, r, spread=30))
    for x, rx, t in ((52, 40, VIOLET), (352, 34, PINK), (1320, 42, TEAL), (1620, 40, VIOLET), (1690, 26, PINK), (500, 24, GOLD)):
        L.add(crown(L, x, 432, rx, rx*.62, (t[0], t[0], t[1], t[2], t[3]), r, 0, 6))
    for x, y, s, c, f in ((560, 190, 1.2, ("#ffd05a", "#ff9c4a"), 0), (600, 220, 1, ("#ffd05a", "#ff9c4a"), 0), (996, 160, 1.2, ("#ff9cac", "#e8648c"), 1), (1730, 210, 1.1, ("#ffd05a", "#ff9c4a"), 1), (1780, 180, .9, ("#ffd05a", "#ff9c4a"), 1)):
        L.add(fish(x, y, s, c, bool(f)))
    L.add(post(L, 636, 438, 106, ("#c4b4b4", "#7c84a4")))
    L.add(post(L, 1018, 440, 100, ("#c4b4b4", "#7c84a4"), True))
    L.add(post(L, 1790, 438, 106, ("#c4b4b4", "#7c84a4")))
    haze(L, "#dcf8ea", .46)

def star(x, y, s, turn, colour):
    arm = "".join(f"{'ML'[i > 0]}{n((14 if i % 2 == 0 else 5.6)*math.sin(i*math.pi/5))} {n(-(14 if i % 2 == 0 else 5.6)*math.cos(i*math.pi/5))}" for i in range(10))+"Z"
    return at(x, y, path(arm, colour, stroke=colour, width=5), "".join(spot(5*math.sin(a), -5*math.cos(a), 1.3, 1.3, "#fff4d8") for a in [i*2*math.pi/5 for i in range(5)]), size=s, turn=turn)
def shell(L, x, y, s, tones):
    a, b = tones
    return at(x, y, path("M-3 0Q-20-4-18-16Q-14-28 0-28T18-16Q20-4 3 0Z", L.lin(a, b)), path("M-2-2L-12-22M0-2V-26M2-2L12-22", "none", .7, stroke="#ffffff", width=2), path("M-6 2h12l-2-5h-8Z", a), size=s)

with Plane("coral", 4, "Coral bay 4/5: sand with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(17); rim = wave(434, (2.4, 3, .4), (1.6, 7, 1.1)); L.wide(ridge(rim, 470), L.down(430, 452, "#fff6d0", "#d4c89c"))
    for i in range(19):
        x = (i+r.uniform(.15, .85))*W/19; t = (PINK, VIOLET, TEAL, GOLD)[i % 4]
        if i % 3 == 0: L.add(crown(L, x, rim(x)+7, 17, 9, (t[0], t[0], t[1], t[2], t[3]), r, 0, 4))
        elif i % 3 == 1: L.add(rock(L, x, rim(x)+9, 34, 14, ("#fff6dc", "#d8ccb4", "#a8a8ac")))
        else: L.add(tuft(x, rim(x)+9, .8, "#64b8a4"))
    lane(L, ("#f3eaca", "#d8cba6", "#94a49c", "#3f8ca4", "#123a60"), r, rim=rim, pebbles=("#ffffff", "#c4b498"))
    for i in range(13):                              # the sun plays on the floor
        x, w = (i+r.uniform(.1, .9))*W/13, r.uniform(60, 110)
        y = r.uniform(466, 498)
        L.add(path(f"M{n(x-w/2)} {n(y)}q{n(w*.25)}-6 {n(w*.5)} 0t{n(w*.5)} 0", "none", .5, stroke="#ffffff", width=2.6))
    for i in range(16): L.add(spot((i+r.random())*W/16, r.uniform(540, 574), r.uniform(24, 60), 2, "#8cdcdc", r.uniform(.2, .4)))
    for x, s, t in ((70, 62, PINK), (560, 56, GOLD), (1040, 64, VIOLET), (1500, 60, PINK), (1900, 56, TEAL)):
        L.add(staghorn(L, x, 582, s, t, r, spread=32, width=.17))
    for x, s, t in ((180, .62, TEAL), (860, .66, PINK), (1300, .6, GOLD), (1740, .64, VIOLET)): L.add(tubes(L, x, 586, s, t, r))
    for x, y, s, a, c in ((290, 560, .95, 12, "#ff8c6c"), (700, 566, .9, -20, "#ffb43c"), (1180, 560, 1, 30, "#ff8c6c"), (1640, 564, .9, 8, "#ffb43c")):
        L.add(star(x, y, s, a, c))
    for x, y, s, t in ((420, 572, .95, ("#ffe4ec", "#f49cb8")), (960, 570, .8, ("#fff4d8", "#f0bc84")), (1410, 572, .95, ("#f0e4ff", "#b49ce8")), (1820, 570, .8, ("#ffe4ec", "#f49cb8"))):
        L.add(shell(L, x, y, s, t))

with Plane("coral", 5, "Coral bay 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(24); edge = wave(584, (9, 2, .9), (4, 5, 1.7))
    for x, s in ((60, 1.9), (96, 1.4), (620, 1.7), (1180, 1.9), (1216, 1.5), (1690, 1.7)): L.add(tuft(x, edge(x)+10, s, "#2c7088", 7))
    for i in range(20):
        x = (i+r.uniform(.1, .9))*W/20; L.path(heap(x, edge(x)+13, r.uniform(80, 140), r.uniform(14, 26), 6, r), L.lin("#3c88a4", "#1f5480"))
    bank(L, "#1f5480", "#0f2c50", lambda x: edge(x)+8)
    for x0, y0, k in ((250, 540, 5), (770, 520, 4), (1370, 530, 5), (1850, 520, 4), (520, 250, 4), (1000, 160, 4), (1560, 300, 4)):         # bubbles rise in strings
        for i in range(k):
            q = r.uniform(2, 5.4) if y0 > 500 else r.uniform(1.6, 3)
            x, y = x0+r.uniform(-9, 9), y0-i*r.uniform(18, 26)
            L.add(f'<circle cx="{n(x)}" cy="{n(y)}" r="{n(q)}" fill="#ffffff" fill-opacity=".25" stroke="#ffffff" stroke-width="1.4" opacity=".8"/>')
