"""Feather Graves: a great moon behind an angel who has lost a wing. Nothing here is sad after you have lit a candle."""
from paint import *

STONE = "#eceafc", "#b4b6dc", "#7c80b8"
PALE = "#f4f2ff", "#ccccec", "#a4a8d4"
NIGHT = "#5c609c"

def grave(L, x, y, s, tones=STONE, turn=0, kind=0):
    """A stone with a feather, a pair of wings or a lantern cut into it."""
    light, full, shade = tones; f = L.across(light, full, shade)
    shape = ("M-24 0V-44Q-24-68 0-68T24-44V0Z", "M-22 0V-50L-14-62H-6L0-74L6-62H14L22-50V0Z", "M-26 0V-40Q-26-50-16-52Q-14-66 0-66T16-52Q26-50 26-40V0Z")[kind]
    sign = (path("M2-16L-1-30Q-12-36-7-52Q7-50 8-38Q7-32 2-29Z", shade, .9), path("M5-52A13 13 0 1 0 9-29A10.5 10.5 0 1 1 5-52Z", shade, .9), path("M0-52v6M-7-40Q-6-46 0-46T7-40ZM-6-39H6L7-26H-7Z", shade, .9))[kind]
    return at(x, y, path(shape, f), path(("M-20-8V-44Q-20-64 0-64", "M-18-8V-48L-12-58H-4L0-66", "M-22-8V-40Q-21-47-13-48Q-11-61 0-62")[kind], "none", .9, stroke="#ffffff", width=2.6), sign, path("M-32 0V-9H32V0Z", L.across(light, shade)), size=s, turn=turn)
def candle(L, x, y, s, shine=46):
    out = glow(L, 0, -30, shine, "#ffb454", .8)
    for dx, h in ((-11, 12), (11, 9), (0, 20)):
        out += path(f"M{dx-4} 0V{-h}h8V0Z", L.across("#fffdf0", "#d8c8dc"))+path(f"M{dx-4} {-h}q-1 8 2 8q2 0 2-6Z", "#fffdf0")+path(f"M{dx} {-h-12}q5 6 0 11q-5-5 0-11Z", "#ffb43c")+path(f"M{dx} {-h-8}q2.4 3 0 6q-2.4-3 0-6Z", "#fffbd0")
    return at(x, y, out, size=s)
def plume(L, x, y, s, turn):
    return at(x, y, path("M0 12Q-1 4-2-1Q-12-8-6-26Q6-22 7-10Q6-3 1 0Q1 6 1 12Z", L.slant("#ffffff", "#c8ccf4")), path("M0 4Q-3-10-3-20", "none", .8, stroke="#9ca0d8", width=1.4), size=s, turn=turn)
def dead_tree(L, x, base, s, colour, light, flip=False):
    """Bare, bent, not unfriendly."""
    d = [("0,0 -6,-60 8,-130 2,-200", 30), ("4,-110 -34,-160 -84,-186 -104,-226", 15), ("6,-140 48,-176 66,-230 104,-254", 15), ("2,-190 -14,-240 -50,-272", 12), ("2,-190 20,-240 18,-292", 11), ("-60,-176 -84,-170 -118,-186", 7), ("-92,-200 -86,-236 -70,-252", 6), ("58,-206 86,-208 108,-196 126,-206", 7), ("86,-246 84,-276 100,-298", 6), ("-30,-256 -26,-290 -40,-310", 6), ("20,-256 40,-280 44,-306", 6)]
    return at(x, base, path("M-26 4Q-14-10-13-60H13Q14-10 30 4Q0 10-26 4Z", colour), "".join(stroke(p, colour, w) for p, w in d), at(-4, -2, "".join(stroke(p, light, w*.22, .8) for p, w in d[:5])), size=s, flip=flip)
def fence(L, x0, k, base, colour, gate=False):
    d = "".join(f"M{x0+i*17} {base}v-52l-4-5l4-11l4 11l-4 5" for i in range(k))
    return path(d+f"M{x0-6} {base-14}h{(k-1)*17+12}M{x0-6} {base-42}h{(k-1)*17+12}", "none", stroke=colour, width=3.4)

with Plane("graveyard", 1, "Graveyard of the fallen angels 1/5: a night with a great moon. Moves 5 % of the camera.") as L:
    r = Random(5); sky(L, (0, "#232663"), (.2, "#474f9c"), (.4, "#8890cc"), (.56, "#ccccf0"), (1, "#d4d2f0"))
    for i in range(60):
        x, y = (i+r.random())*W/60, r.uniform(6, 200)
        L.add(spot(x, y, 1.4 if i % 4 else 2.2, 1.4 if i % 4 else 2.2, "#ffffff", r.uniform(.4, .9)))
    for x, y in ((190, 70), (1010, 60), (1330, 120), (1720, 70)): L.add(twinkle(x, y, 9, "#f0ecff", .9))
    L.add(glow(L, 790, 220, 430, "#c4c0f8", .9, "#f4f0ff"))
    L.add(spot(790, 220, 150, 150, "#e4e0fc", .35), spot(790, 220, 126, 126, L.slant("#ffffff", "#f4f0ff", "#d4d0f4")))
    L.add("".join(spot(x, y, q, q*.94, "#cfcbf0", .6) for x, y, q in ((744, 176, 22), (828, 160, 13), (846, 250, 26), (764, 268, 15), (712, 232, 10), (800, 208, 9))))
    for x, y, w, h in ((560, 262, 460, 12), (1060, 190, 420, 12), (300, 150, 360, 10), (1480, 230, 520, 14), (1900, 160, 340, 10), (960, 306, 420, 12)):
        L.add(wisp(L, x, y, w, "#e0dcff", .75, h))

with Plane("graveyard", 2, "Graveyard of the fallen angels 2/5: the angel with one wing. Moves 20 % of the camera.") as L:
    r = Random(9)
    L.wide(ridge(wave(344, (22, 2, 3.4), (9, 5, 1)), 470), L.down(310, 420, "#a4a8dc", "#c4c6ea"))
    for x, s in ((96, .5), (150, .4), (340, .5), (390, .42), (1130, .5), (1190, .44), (1420, .5), (1480, .4), (1710, .46), (1900, .5), (1950, .4)):
        L.add(grave(L, x, wave(344, (22, 2, 3.4), (9, 5, 1))(x)+8, s, ("#c8cbee", "#b4b8e2", "#9ca2d4"), kind=int(x) % 3))
    L.add(drawn("440,470! 560,410 650,376 780,364 910,376 1010,408 1140,470!", L.down(360, 450, "#bcc0e8", "#cccdee")))
    s1, s2 = ("#ffffff", "#c4c6ec", "#9498d0"), L.across("#f8f6ff", "#bcc0e8", "#8c90cc")
    angel = [at(20, -150, wing(L, 1.16, ("#f4f2ff", "#a8acdc"), 9, True)), path("M-20-164Q-44-186-62-190L-54-178L-66-172L-52-166L-58-154L-18-140Z", L.across("#dcdcf6", "#a8acdc")),
             drawn("-18,-170! -36,-120 -34,-70 -50,-22 -56,0! 56,0! 46,-30 34,-76 36,-122 20,-170!", s2), path("M-20-118Q-26-60-34-4M-2-96Q-4-50-8-4M16-110Q22-60 26-4", "none", .5, stroke="#7c80bc", width=4), path("M-30-120Q-36-70-48-6", "none", .9, stroke="#ffffff", width=4),
             drawn("-24,-166 -34,-140 -14,-116 4,-112 22,-122 34,-142 24,-166 10,-150 0,-132 -10,-150", L.across("#ffffff", "#b0b4e0")), path("M-5-112L-3-134Q0-140 4-134L6-112Z", "#ffffff"),
             spot(2, -184, 18, 21, L.slant("#ffffff", "#c8caee", "#9ca0d4")), drawn("-20,-180 -22,-200 -6,-212 14,-210 24,-194 22,-172! 14,-190 0,-196 -12,-192 -17,-164! -24,-170", L.slant("#dcdcf8", "#9498d0")), path("M-6-180q4 3 8 0M6-179q4 3 7-1", "none", stroke="#7478b4", width=2.4),
             path("M-64 0H64V14H-64ZM-54 14H54V62H-54ZM-72 62H72V78H-72Z", L.across("#f0eeff", "#b0b4e0", "#888cc8")), path("M-64 2H60M-52 18V58", "none", .9, stroke="#ffffff", width=3), path("M0 50L-2 38Q-12 32-8 20Q4 22 6 32Q5 37 1 39Z", "#8488c4")]
    L.add(at(776, 330, *angel, size=.9))
    L.add(lantern(L, 724, 194, .86, "#7478b4", 60))
    L.add(candle(L, 700, 398, .8, 40))
    L.add(candle(L, 852, 398, .8, 40))
    L.add(at(1250, 412, path("M-56 0V-60H56V0Z", L.across("#d0d2f2", "#9ca0d2")), path("M-66-60H66L0-98Z", L.slant("#e4e4fa", "#a4a8d8")), path("M-14 0V-28Q-14-42 0-42T14-28V0Z", L.lin("#ffe8a8", "#ffb45c")), path("M-40 0V-56M40 0V-56", "none", stroke="#ecebff", width=8), path("M0-92q-10-2-12 8q8-2 12 4q4-6 12-4q-2-10-12-8Z", "#8c90c8")))
    for x, s, k in ((560, .7, 0), (620, .6, 2), (936, .66, 1), (996, .7, 0), (180, .7, 2), (1420, .7, 1), (1660, .7, 0), (1800, .66, 2), (1990, .7, 1)):
        L.add(grave(L, x, 418, s, PALE, r.uniform(-6, 6), k))
    L.wide(ridge(wave(412, (4, 3, 2), (2, 7, 0)), 470), L.down(406, 460, "#c8caec", "#d4d4f0"))

with Plane("graveyard", 3, "Graveyard of the fallen angels 3/5: leaning stones, bare trees, an iron fence. Moves 50 % of the camera.") as L:
    r = Random(15)
    L.add(dead_tree(L, 250, 426, .8, "#a4a8d8", "#c8caf0", True)); L.add(dead_tree(L, 1270, 426, .86, "#a4a8d8", "#c8caf0"))
    L.wide(ridge(wave(414, (6, 2, 1), (3, 5, 2)), 470), L.down(404, 470, "#b4b8e0", "#a8accf"))
    L.add(fence(L, -40, 14, 428, "#7c80b8"))
    L.add(fence(L, 336, 8, 430, "#7c80b8"))
    L.add(fence(L, 1110, 9, 430, "#7c80b8"))
    L.add(fence(L, 1500, 14, 428, "#7c80b8"))
    L.add(dead_tree(L, 70, 432, 1.22, "#6c70ac", "#a8acdc")); L.add(dead_tree(L, 1460, 432, 1.26, "#6c70ac", "#a8acdc", True))
    def tomb(x, base, s):
        return at(x, base, path("M-64 0V-92H64V0Z", L.across("#e8e6fa", "#acb0d8", "#7c80b4")), path("M-78-92H78L60-112H-60ZM-54-112Q-50-154 0-158Q50-154 54-112Z", L.slant("#f0eeff", "#a8acd8", "#7c80b4")), path("M-74-94H70M-46-116Q-42-146-6-152", "none", .9, stroke="#ffffff", width=3.4), glow(L, 0, -30, 76, "#ffb45c", .7),
                  path("M-22 0V-44Q-22-66 0-66T22-44V0Z", "#6468a4"), path("M-17 0V-43Q-17-60 0-60T17-43V0Z", L.lin("#fff0b8", "#ffb254")), path("M-6 0V-58M6 0V-58M-17-24H17", "none", stroke="#6468a4", width=3),
                  "".join(column(L, dx, 0, 84, 13, STONE, "#ffffff", 0) for dx in (-50, -32, 32, 50)), at(0, -122, wing(L, .2, ("#ffffff", "#9094cc"), 5), wing(L, .2, ("#ffffff", "#9094cc"), 5, True)), size=s)
    L.add(tomb(216, 432, .94)); L.add(tomb(1330, 432, .98))
    for x, s, a, k in ((24, .9, -7, 1), (128, .8, 6, 0), (318, .9, -5, 2), (392, 1, 7, 0), (458, .74, -8, 1), (1130, .8, 6, 2), (1206, .96, -6, 0), (1420, .84, 5, 1), (1540, .96, -6, 2), (1604, .8, 8, 0), (1676, .7, -6, 1), (1880, .8, 6, 0), (1944, .7, -5, 2)):
        L.add(grave(L, x, 436, s, STONE, a, k))
    for x, s in ((90, .9), (352, .9), (1170, .9), (1500, .9), (1910, .8)): L.add(candle(L, x, 438, s))
    L.add(post(L, 566, 436, 110, ("#9094cc", "#5c609c")))
    L.add(post(L, 1030, 438, 106, ("#9094cc", "#5c609c"), True))
    L.add(post(L, 1780, 436, 110, ("#9094cc", "#5c609c"), True))
    haze(L, "#d8d8f4", .5)

with Plane("graveyard", 4, "Graveyard of the fallen angels 4/5: flagstones with the fighting lane (y 446 to 518). Moves 100 % of the camera.") as L:
    r = Random(22); rim = wave(433, (2, 3, .4), (1.4, 8, 1.1)); L.wide(ridge(rim, 470), L.down(430, 452, "#9c9fcc", "#787cb0"))
    for i in range(26): x = (i+r.uniform(.1, .9))*W/26; L.add(tuft(x, rim(x)+9, r.uniform(.6, .95), ("#7c84bc", "#a4a8d8")[i % 2]))
    lane(L, ("#d6d8ec", "#aeb2d0", "#7074a8", "#4c4f88", "#1b1c3f"), r, "slabs", rim=rim)
    for i in range(20): x = (i+r.uniform(.1, .9))*W/20; L.add(tuft(x, L.low(x)+r.uniform(22, 40), r.uniform(.8, 1.2), ("#6468a4", "#3c4078")[i % 2]))
    for x, s, a, k in ((130, .86, -8, 0), (600, .8, 7, 2), (1010, .86, -6, 1), (1470, .84, 8, 0), (1860, .8, -6, 2)):
        L.add(grave(L, x, 584, s, ("#c8c8ec", "#7c80b8", "#4c5090"), a, k))
    for x, s in ((184, 1), (430, 1), (820, .95), (1064, 1), (1300, 1), (1690, 1), (1914, .95)): L.add(candle(L, x, 576, s, 56))
    for x, y, s, a in ((290, 560, 1.1, 60), (520, 572, .9, -70), (716, 556, 1, 80), (930, 566, 1.1, -60), (1180, 556, .95, 64), (1400, 572, 1, -76), (1590, 558, 1.1, 70), (1780, 568, .95, -64), (1990, 560, 1, 76)):
        L.add(plume(L, x, y, s, a))
    for x, a in ((360, 76), (870, -80), (1530, 82), (1960, -76)): L.add(plume(L, x, L.low(x)-8, .55, a))

with Plane("graveyard", 5, "Graveyard of the fallen angels 5/5: foreground. Moves 130 % of the camera. Drawn over the figures.") as L:
    r = Random(29); edge = wave(584, (8, 2, .9), (4, 5, 1.7))
    for i in range(34): x = (i+r.uniform(.1, .9))*W/34; L.add(tuft(x, edge(x)+10, r.uniform(1.1, 1.9), "#3a3e7a", 7))
    bank(L, "#3a3e7a", "#15163a", lambda x: edge(x)+5)
    for x, flip in ((-10, False), (900, True), (1560, False)):                                  # bare twigs above
        L.add(at(x, -6, "".join(stroke(p, "#34376f", w) for p, w in (("-40,0 60,16 150,10 230,26", 9), ("60,14 96,36 140,40", 5), ("140,10 176,34 196,56", 5), ("20,8 34,34 30,56", 4.4), ("96,34 104,50 98,60", 3.4), ("200,22 240,16 262,22", 4))), flip=flip))
    for x, y, s, a in ((210, 150, .5, 40), (560, 90, .45, -30), (840, 250, .5, 60), (1130, 120, .5, -50), (1490, 210, .45, 30), (1850, 110, .5, -40), (330, 330, .4, 70), (1290, 360, .4, -60)):
        L.add(plume(L, x, y, s, a))
