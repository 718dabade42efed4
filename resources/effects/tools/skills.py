#!/usr/bin/env python3
"""Writes the effects of skills that hit an area into effects.json. Change them here, not there.

They strike in the moments that content/items/Skills.cs says for the skill with that picture, and as wide as SkillReach
in content/Curve.cs is for its grade.
"self" is the hero, "foot" the ground in the middle of the area. Times are ms, lengths screen units (78 a unit of the world).
"""
import json, os, re

FILE = os.path.join(os.path.dirname(os.path.dirname(os.path.abspath(__file__))), "effects.json")
UNIT = 77.7

POP = [[0, .35], [.25, 1], [.6, .95], [1, .1]]
PUFF = [[0, .4], [.25, 1], [1, .15]]
OUT = [[0, 1], [.55, 1], [1, 0]]
BLINK = [[0, 0], [.12, 1], [.7, .9], [1, 0]]
CORE = [[1, 0], [.72, 1], [.42, 2]]

def e(sprite, n=1, t=0, life=(300, 300), size=(100, 100), at="foot", **more):
    """An emitter; a single number stands for a pair of the same."""
    pair = lambda v: list(v) if isinstance(v, (list, tuple)) else [v, v]
    found = {"sprite": sprite, "n": n, "t": round(t), "life": pair(life), "size": pair(size), **more, "at": at}
    return {k: pair(v) if k in ("dir", "speed", "out", "turn", "spin", "row") else v for k, v in found.items() if v not in (None, False) and (k, v) != ("t", 0)}

def circle(size=190): return e("magic_circle", life=520, size=size, at="self", flat=.34, spin=90, behind=True, colour=[0],
                               scale=[[0, .3], [.2, 1.05], [.8, 1], [1, 1.15]], alpha=[[0, 0], [.12, 1], [.7, 1], [1, 0]])
def wave(t, size, at="foot", n=1, flat=.26, life=420, colour=[2, 1]):
    """A ring that runs over the ground."""
    return e("ring", n, t, life, size, at, over=100 if n > 1 else None, flat=flat, scale=[[0, .15], [.4, .8], [1, 1]], alpha=OUT, colour=colour)
def flash(t, size, at="foot", life=420, most=.9, shift=None, colour=[1, 0]):
    return e("glow", 1, t, life, size, at, shift=shift, add=True, scale=[[0, .5], [.2, 1], [1, 1.05]], alpha=[[0, most], [.25, most], [1, 0]], colour=colour)
def burst(t, size, n=1, wide=0, over=None, at="foot", shift=None, life=230):
    return e("burst", n, t, life, size, at, over=over, shift=shift, box=[wide, 14] if wide else None, mixed=n > 1, turn=[-25, 25], scale=[[0, .3], [.18, 1.06], [.6, 1], [1, .15]], stack=CORE)
def flames(t, n, wide, size, over=140, shift=0, life=(380, 600), at="foot", behind=False):
    return e("flame", n, t, life, size, at, over=over, shift=[shift, 0], box=[wide, 16], mixed=True, behind=behind, dir=[-105, -75], speed=[20, 80], turn=[-12, 12],
             scale=[[0, .2], [.25, 1.05], [.7, .9], [1, .1]], alpha=[[0, 1], [.8, 1], [1, 0]])
def dust(t, n, wide, size=(44, 80), over=None, colour=["ground"], at="foot"):
    return e("dust", n, t, (380, 600), size, at, over=over, box=[wide, 12], mixed=True, dir=[180, 360], speed=[70, 200], drag=4, scale=PUFF, spin=[-60, 60], colour=colour)
def rocks(t, n, wide, size=(16, 36), speed=(300, 620)):
    return e("rock", n, t, (520, 760), size, box=[wide, 6], dir=[-135, -45], speed=speed, gravity=1500, floor=.35, spin=[-420, 420], scale=[[0, 1], [.8, 1], [1, 0]])
def shards(t, n, row, size, over=70, at="foot", fan=26, behind=True):
    return e("ice_shard", n, t, (560, 680), size, at, over=over, row=row, fan=fan, rise=True, behind=behind, scale=[[0, .1], [.12, 1.15], [.22, 1], [.84, 1], [1, .5]], alpha=[[0, 1], [.84, 1], [1, 0]])
def sparkle(t, n, wide, high=90, over=300, size=(14, 28), at="body"):
    return e("twinkle", n, t, (260, 420), size, at, over=over, box=[wide, high], colour=[2, 1], scale=POP)
def falling(sprite, t, n, wide, size, over, shift=0, height=420, time=300, lean=0, **more):
    """Lands after that time, spread over the width."""
    speed = (height**2+lean**2)**.5/time*1000
    import math
    way = math.degrees(math.atan2(height, lean))
    return e(sprite, n, t-time, time, size, over=over, shift=[shift-lean, -height], box=[wide, 10], mixed=True, dir=way, speed=speed, alpha=[[0, 0], [.15, 1], [1, 1]], **more)
def bolt(t, shift, size=(96, 116), n=1, wide=0, over=None):
    return e("bolt", n, t, 230, size, hang=True, over=over, shift=[shift, 0], box=[wide, 0] if wide else None, stack=[[1, 0], [.66, 1], [.3, 2]],
             alpha=[[0, 1], [.3, 1], [.38, .35], [.46, 1], [1, 0]])

def fan_of(count, wide):
    """Places spread over the width in an order that looks like none."""
    order = [(i*7+3) % count for i in range(count)] if count % 7 else [(i*3+1) % count for i in range(count)]
    return [round((p+.5)/count*wide-wide/2) for p in order]

EFFECTS = {}
def effect(name, title, palette, units, length, emitters, **more):
    """Emitters are given the width of the area."""
    EFFECTS[name] = {"title": title, "palette": palette, "length": length, **more, "emitters": emitters(round(units*UNIT))}

effect("skill_slash_wave", "Broom sweep", "wind", 5, 700, lambda w: [
    e("slash_1", 1, 0, 190, 270, "reach", turn=-34, spin=330, scale=[[0, .8], [.4, 1], [1, 1.06]], alpha=[[0, .9], [.45, .9], [1, 0]], colour=[1, 2]),
    e("slash_1", 3, 90, 320, [190, 250], "self", over=110, shift=[20, -66], dir=0, speed=1060, scale=[[0, .5], [.3, 1], [1, 1.2]], alpha=OUT, stack=[[1, 0], [.9, 1], [.74, 2]]),
    e("streak", 12, 120, [200, 300], [90, 170], "self", over=160, shift=[40, -50], box=[60, 90], dir=[-4, 4], speed=[900, 1200], along=True, colour=[2, 1], alpha=OUT),
    # Swept along behind them: nobody is hidden.
    e("dust", 12, 130, (340, 520), (30, 62), "self", over=170, shift=[70, -6], box=[90, 10], behind=True, dir=[-24, -2], speed=[500, 980], drag=1.5, scale=PUFF, spin=[-60, 60], colour=["ground"]),
    e("dust", 6, 170, (260, 380), (14, 24), "self", over=150, shift=[90, 4], box=[90, 8], dir=[-14, 0], speed=[560, 900], drag=1.5, scale=PUFF, colour=["ground"])])

effect("skill_ice_ring", "Cold feet", "ice", 5, 1000, lambda w: [
    circle(w*.8), wave(220, w*1.1, "self", n=2), flash(280, w, "self", shift=[0, -20], most=.7),
    shards(285, 5, [-w*.46, -50], [64, 124], 60, "self"), shards(285, 5, [50, w*.46], [64, 124], 60, "self"),
    e("flake", 12, 300, [420, 640], [18, 34], "self", over=240, box=[w, 60], dir=[-100, -80], speed=[40, 120], spin=[-160, 160], colour=[2, 1], scale=POP)])

effect("skill_arrow_rain", "Arrow drizzle", "swing", 6.5, 1600, lambda w: [circle()] + [x for i, t in enumerate((450, 750, 1050)) for x in (
    falling("arrow", t-60, 11, w*.94, [104, 136], 150, shift=i*26-26, height=430, time=230, lean=150, along=True),
    e("arrow", 6, t, [360, 480], [84, 104], over=80, shift=[i*31-31, -26], box=[w*.86, 14], mixed=True, turn=[62, 78], alpha=[[0, 1], [.7, 1], [1, 0]]),
    e("spark", 6, t, [160, 200], [54, 84], over=90, box=[w*.86, 22], scale=POP, stack=CORE), dust(t, 6, w*.9, (34, 60)))])

effect("skill_whirlwind", "Dizzy turn", "wind", 6.5, 1350, lambda w: [
    circle(), wave(330, w*1.05, "self", n=2), wave(740, w*1.05, "self", n=2)] + [
    e("whirl", 1, 120+i*24, 1000, size, "self", shift=[(i % 3-1)*6, -10-i*34], behind=i % 2 == 0, scale=[[0, .2], [.2, 1], [.85, 1], [1, .5]], alpha=BLINK, colour=[1, 2] if i % 2 else [0, 1])
        for i, size in enumerate((120, 160, 220, 290, 370, 460))] + [
    e("streak", 9, 260, [240, 360], [90, 170], "self", over=700, shift=[0, -70], box=[w*.8, 120], mixed=True, speed=[300, 500], along=True, colour=[2, 1], alpha=OUT),
    e("streak", 9, 300, [240, 360], [90, 170], "self", over=700, shift=[0, -60], box=[w*.8, 120], mixed=True, dir=180, speed=[300, 500], along=True, colour=[2, 1], alpha=OUT),
    dust(330, 9, w*.9, (44, 84), at="self"), dust(740, 9, w*.9, (44, 84), at="self")])

effect("skill_fire_pool", "Spilled lamp oil", "fire", 8, 1850, lambda w: [
    circle(), wave(300, w, colour=[1, 0]),
    e("ring", 1, 260, 1350, w*.94, flat=.16, behind=True, scale=[[0, .2], [.16, 1], [1, 1]], alpha=[[0, 0], [.1, .9], [.85, .8], [1, 0]], colour=[1, 0]),
    flash(330, w*.9, life=1300, most=.5)] + [x for i, t in enumerate((350, 750, 1150)) for x in (
    flames(t-70, 10, w*.92, [110, 190], 110, shift=i*24-24, behind=True), flames(t+40, 8, w*.9, [40, 70], 180, shift=12-i*20))] + [
    e("smoke", 7, 900, [460, 640], [80, 130], over=500, shift=[0, -80], box=[w*.7, 20], mixed=True, behind=True, dir=[-100, -80], speed=[110, 190], colour=["#6d3f5c", "#3a2550"], alpha=[[0, 0], [.3, .5], [1, 0]], scale=[[0, .3], [.35, .85], [1, 1]])])

effect("skill_lightning", "Thunder ladle", "lightning", 8, 820, lambda w: [
    circle(), flash(280, w*1.1, life=380)] + [bolt(275+i*12, x, (110, 150)) for i, x in enumerate(fan_of(5, w*.94))] + [
    burst(290, (120, 190), 5, w*.94), wave(290, w*1.05, n=2),
    e("streak", 22, 300, [200, 340], [50, 110], box=[w*.8, 10], dir=[-160, -20], speed=[300, 700], drag=4, along=True, colour=[2, 1]), rocks(300, 8, w*.8, (14, 26))])

effect("skill_poison", "Mushroom cough", "poison", 8, 2350, lambda w: [circle()] + [x for i, t in enumerate((400, 750, 1100, 1450, 1800)) for x in (
    e("dust", 8, t-150, [620, 860], [110, 190], over=120, shift=[i*22-44, -24], box=[w*.84, 40], dir=[-120, -60], speed=[20, 70], spin=[-40, 40], scale=[[0, .2], [.3, 1], [.7, 1.05], [1, .4]],
      alpha=[[0, 0], [.2, .82], [.65, .7], [1, 0]], colour=[1, 0] if i % 2 else [0, 1]),
    e("ring", 6, t-60, [340, 460], [20, 48], over=160, shift=[0, -40], box=[w*.8, 70], dir=-90, speed=[40, 110], colour=[2, 1], alpha=OUT, scale=[[0, .3], [.8, 1], [1, 1.5]]))])

effect("skill_frost_garden", "Frost garden", "ice", 9.5, 1550, lambda w: [
    circle(), flash(280, w, life=900, most=.5)] + [x for i, (t, part) in enumerate(((300, .34), (550, .68), (800, 1))) for x in (
    [wave(t-70, w*part*1.05)] + ([shards(t-15, 6, [-w*.15, w*.15], [90, 170], 50)] if i == 0 else
     [shards(t-15, 4, [-w*part*.49, -w*part*.3], [80, 150], 50), shards(t-15, 4, [w*part*.3, w*part*.49], [80, 150], 50)]) +
    [e("star", 6, t+40, [420, 560], [26, 42], over=100, shift=[0, -60], box=[w*part*.9, 90], spin=[-60, 60], scale=[[0, .2], [.2, 1.15], [.3, 1], [.8, 1], [1, 0]], stack=CORE)])] + [
    e("flake", 14, 420, [520, 760], [18, 36], over=600, shift=[0, -110], box=[w*.9, 130], dir=[60, 120], speed=[30, 90], spin=[-160, 160], colour=[2, 1], scale=POP)])

effect("skill_meteor", "Dropped star", "fire", 11, 1500, lambda w: [
    circle(),
    e("ring", 1, 60, 440, 300, flat=.26, behind=True, scale=[[0, 1.5], [1, .5]], alpha=[[0, 0], [.3, .8], [1, 1]], colour=[0]),
    falling("meteor", 500, 1, 0, 300, None, height=560, time=330, lean=320),
    flash(485, w*1.15, life=620, most=1), burst(495, 560, life=300), burst(520, (150, 230), 6, w*.85, 120), wave(495, w*1.15, n=2, life=560), wave(560, w*.7, colour=[1, 0], life=520),
    flames(540, 12, w*.86, [80, 170], 160), flames(700, 10, w*.8, [50, 100], 200, shift=20),
    rocks(500, 16, w*.4, (24, 60), (500, 1000)), dust(510, 14, w*.9, (80, 150)),
    e("smoke", 7, 760, [480, 680], [110, 190], over=200, shift=[0, -70], box=[w*.5, 30], dir=[-100, -80], speed=[120, 220], colour=["#6d3f5c", "#3a2550"], alpha=[[0, 0], [.3, .6], [1, 0]], scale=[[0, .3], [.35, .85], [1, 1]])])

effect("skill_storm_kite", "Storm kite", "lightning", 11, 1650, lambda w: [circle(),
    e("smoke", 12, 40, [1300, 1500], [170, 260], over=200, shift=[0, -430], box=[w*1.05, 30], dir=0, speed=[10, 40], colour=["#4a3a86", "#2a1b5a"], alpha=[[0, 0], [.15, .9], [.8, .85], [1, 0]], scale=[[0, .5], [.2, 1], [1, 1.05]])] + [x for i, t in enumerate((250, 500, 750, 1000, 1250)) for x in (
    [flash(t-15, w*.7, shift=[fan_of(5, w*.6)[i], -40], life=240, most=.8)] + [bolt(t-15+k*14, fan_of(5, w*.9)[(i+k*2) % 5]+(i*17-34), (104, 140)) for k in range(3)] +
    [burst(t, (90, 150), 3, w*.8, 40, shift=[i*22-44, 0]), rocks(t, 3, w*.8, (12, 22))])])

effect("skill_dragon_breath", "Dragon's hiccup", "fire", 11, 1500, lambda w: [
    circle()] + [x for i, t in enumerate((300, 650, 1000)) for x in (
    e("flame", 14, t-150, [360, 440], [110, 230], "self", over=170, shift=[50, -62], dir=[-7, 7], speed=[1250, 1650], drag=1.4, turn=[78, 98], scale=[[0, .25], [.4, .8], [.8, 1.15], [1, .3]], alpha=[[0, 1], [.75, 1], [1, 0]]),
    e("glow", 5, t-140, [340, 400], [160, 280], "self", over=150, shift=[60, -60], dir=[-3, 3], speed=[1300, 1500], add=True, alpha=[[0, .7], [1, 0]], colour=[1, 0]),
    flames(t+20, 8, w*.8, [54, 110], 120, shift=i*30), burst(t, (90, 160), 3, w*.8, 70, shift=[i*24-24, -20]))] + [
    e("smoke", 8, 500, [460, 640], [80, 150], over=700, shift=[0, -90], box=[w*.8, 30], dir=[-80, -40], speed=[80, 190], colour=["#6d3f5c", "#3a2550"], alpha=[[0, 0], [.3, .5], [1, 0]], scale=[[0, .3], [.35, .85], [1, 1]])])

effect("skill_star_shower", "Star shower", "level", 12.5, 1900, lambda w: [circle()] + [x for i, t in enumerate((450, 700, 950, 1200, 1450)) for x in (
    falling("streak", t, 6, w*.94, [200, 300], 120, shift=i*30-60, height=520, time=260, lean=170, along=True, behind=True, colour=[2, 1]),
    falling("star", t, 6, w*.94, [56, 88], 120, shift=i*30-60, height=520, time=260, lean=170, spin=[200, 420], stack=CORE),
    burst(t, (90, 150), 6, w*.94, 120, shift=[i*30-60, 0], life=240),
    e("star", 6, t+20, [380, 520], [18, 30], over=100, box=[w*.9, 8], dir=[-130, -50], speed=[200, 400], gravity=1200, spin=[-420, 420], stack=CORE, scale=[[0, 1], [.7, 1], [1, 0]]))] + [
    sparkle(500, 18, w*.9, 120, 1100)])

effect("skill_winters_yawn", "Winter's yawn", "ice", 12.5, 1500, lambda w: [
    circle(), flash(300, w, life=1000, most=.5, shift=[0, -60])] + [x for t in (250, 700) for x in (
    e("streak", 20, t-60, [360, 460], [160, 300], "self", over=260, shift=[-40, -90], box=[160, 170], dir=[-3, 8], speed=[1500, 2100], along=True, colour=[2, 1], alpha=BLINK),
    e("flake", 14, t-40, [560, 760], [24, 58], "self", over=260, shift=[-20, -90], box=[120, 170], dir=[-6, 12], speed=[900, 1500], drag=.6, spin=[-360, 360], colour=[2, 2, 1], alpha=BLINK))] + [
    shards(385, 9, [-w*.46, w*.2], [70, 140], 110, fan=14), shards(885, 9, [-w*.2, w*.47], [90, 180], 110, fan=14), wave(390, w), wave(890, w*1.05, n=2), burst(890, (90, 150), 5, w*.85, 60)])

effect("skill_nine_thousand", "Night of nine thousand", "fire", 14, 2300, lambda w: [circle(260),
    e("lantern", 16, 0, [1700, 2200], [20, 34], over=500, shift=[0, -380], box=[w*1.05, 190], dir=90, speed=[6, 24], behind=True, alpha=BLINK)] + [x for i, t in enumerate((500, 800, 1100, 1400, 1750)) for x in (
    falling("lantern", t, 7, w*.96, [56, 84], 110, shift=i*32-64, height=540, time=300),
    flash(t, w*.8, life=300, most=.5, shift=[i*60-120, -30]), burst(t, (130, 220) if i < 4 else (200, 320), 7, w*.96, 110, shift=[i*32-64, -10], life=260),
    flames(t+40, 8, w*.94, [70, 140], 120, shift=i*32-64))] + [wave(1750, w*1.1, n=2, life=560), dust(1760, 14, w*.95, (80, 140))])

effect("skill_dragon_sneeze", "Dragon's sneeze", "fire", 14, 1400, lambda w: [circle(),
    e("glow", 1, 0, 420, 200, "self", shift=[50, -60], add=True, scale=[[0, .2], [1, 1]], alpha=[[0, 0], [1, 1]], colour=[1, 2]),
    e("twinkle", 10, 40, 300, [20, 34], "self", over=160, shift=[50, -60], out=[150, 150], dir=[0, 360], speed=-460, colour=[2, 1]),
    flash(440, w*1.1, life=560, most=1),
    e("flame", 26, 400, [420, 520], [170, 340], "self", over=200, shift=[50, -66], dir=[-9, 9], speed=[1700, 2300], drag=1.6, turn=[76, 100], scale=[[0, .25], [.35, .8], [.8, 1.15], [1, .3]], alpha=[[0, 1], [.75, 1], [1, 0]]),
    burst(450, 420, shift=[-w*.14, -40], life=300), burst(480, (150, 260), 7, w*.9, 120, shift=[0, -20]), wave(450, w*1.1, n=2, life=560),
    flames(520, 14, w*.9, [80, 170], 160), flames(680, 12, w*.9, [50, 100], 240, shift=24), rocks(460, 12, w*.8, (20, 46), (400, 800)), dust(470, 10, w*.95, (50, 100)),
    e("smoke", 8, 720, [480, 680], [110, 200], over=240, shift=[0, -70], box=[w*.8, 30], dir=[-90, -60], speed=[100, 200], colour=["#6d3f5c", "#3a2550"], alpha=[[0, 0], [.3, .55], [1, 0]], scale=[[0, .3], [.35, .85], [1, 1]])])

effect("skill_summon_golem", "Calls helpers", "earth", 4, 1700, lambda w: [circle(),
    e("magic_circle", 1, 160, 1250, w*1.1, flat=.34, spin=90, behind=True, colour=[1], scale=[[0, .3], [.2, 1.05], [.8, 1], [1, 1.15]], alpha=BLINK),
    e("beam", 1, 250, 1000, 210, rise=True, behind=True, alpha=[[0, 0], [.2, .85], [.7, .8], [1, 0]], colour=[2, 1]),
    e("rock", 14, 250, [520, 640], [26, 54], over=500, box=[w*.8, 12], mixed=True, dir=[-100, -80], speed=[160, 360], gravity=-120, spin=[-300, 300], scale=[[0, .2], [.3, 1], [.8, 1], [1, 0]]),
    burst(990, 260), wave(1000, w*1.4, n=2), dust(1000, 14, w, (70, 120))])

effect("skill_perfect_swing", "Perfect swing", "swing", 2, 1250, lambda w: [circle(200),
    e("slash_3", 1, 120, 460, 330, "body", shift=[0, 6], flat=.5, behind=True, turn=150, spin=800, scale=[[0, .5], [.3, 1], [1, 1.05]], alpha=[[0, 0], [.12, 1], [.75, 1], [1, 0]], stack=[[1, 0], [.94, 1], [.82, 2]]),
    e("slash_3", 1, 120, 460, 330, "body", shift=[0, 6], flat=.5, turn=-30, spin=800, scale=[[0, .5], [.3, 1], [1, 1.05]], alpha=[[0, 0], [.12, .9], [.75, .9], [1, 0]], stack=[[1, 0], [.94, 1], [.82, 2]]),
    wave(380, 330, life=460),
    # It hangs over him for a moment, and nobody looks.
    e("glow", 1, 520, 620, 190, "body", shift=[0, -130], add=True, behind=True, scale=[[0, .3], [.3, 1], [1, .8]], alpha=[[0, 0], [.2, .9], [.8, .8], [1, 0]], colour=[1]),
    e("blade", 1, 420, 330, 40, "body", shift=[0, -134], turn=-356, spin=1080, scale=[[0, .2], [.6, 1], [1, 1]], alpha=[[0, 0], [.2, 1], [1, 1]], stack=[[1.25, 0], [1, 2]]),
    e("blade", 1, 750, 460, 40, "body", shift=[0, -134], scale=[[0, 1], [.12, 1.22], [.3, 1], [.85, 1], [1, .3]], alpha=[[0, 1], [.85, 1], [1, 0]], stack=[[1.25, 0], [1, 2]]),
    e("twinkle", 1, 800, 380, 96, "body", shift=[3, -190], spin=120, scale=[[0, 0], [.35, 1], [1, 0]], colour=[2, 1]),
    sparkle(520, 8, 150, 150, 380)])

effect("skill_first_light", "First light", "holy", 2, 1900, lambda w: [
    e("rays", 1, 260, 1500, 560, "body", shift=[0, -70], spin=26, add=True, behind=True, scale=[[0, .2], [.35, 1], [1, 1.1]], alpha=[[0, 0], [.25, .95], [.75, .8], [1, 0]], colour=[1, 2]),
    e("glow", 1, 100, 1600, 420, "body", shift=[0, -40], add=True, behind=True, scale=[[0, .3], [.4, 1], [1, 1.05]], alpha=[[0, 0], [.3, .85], [.8, .7], [1, 0]], colour=[0, 1]),
    # Comes up behind him, as far as it has to.
    e("sun", 1, 60, 1640, 172, "foot", shift=[0, 16], dir=-90, speed=610, drag=3.6, behind=True, spin=5, scale=[[0, .3], [.3, 1.06], [.4, 1], [.88, 1], [1, .6]], alpha=[[0, 0], [.1, 1], [.86, 1], [1, 0]]),
    wave(420, 420, n=2, life=620),
    sparkle(460, 14, 260, 190, 900)])

for look, title in (("fire", "fire"), ("ice", "ice"), ("holy", "light")):
    effect("cast_"+look, f"Throws a missile, {title}", look, 2, 560, lambda w: [circle(150),
        flash(0, 200, "reach", life=220, shift=[24, 0]), burst(0, 96, at="reach", life=190, shift=[24, 0]),
        e("ring", 1, 20, 300, 150, "reach", shift=[24, 0], scale=[[0, .2], [.5, .85], [1, 1]], alpha=OUT, colour=[2, 1]),
        e("streak", 8, 0, [180, 280], [60, 120], "reach", dir=[-36, 36], speed=[420, 760], drag=4, out=[20, 30], along=True, colour=[2, 1], scale=[[0, .6], [.3, 1], [1, .2]])])

def number(v):
    if isinstance(v, float): v = round(v, 2); return int(v) if v == int(v) else v
    if isinstance(v, (list, tuple)): return [number(x) for x in v]
    return {k: number(x) for k, x in v.items()} if isinstance(v, dict) else v

def main():
    text = open(FILE, encoding="utf-8").read()
    for name, found in EFFECTS.items():
        head = json.dumps({k: v for k, v in found.items() if k != "emitters"})[:-1]
        body = ",\n".join("  " + json.dumps(number(x)) for x in found["emitters"])
        written = f'"{name}": {head}, "emitters": [\n{body}\n]}}'
        text, count = re.subn(rf'"{name}": \{{"title".*?\n\]\}}', lambda _: written, text, flags=re.S)
        if not count: text = text.replace('"effects": {\n', '"effects": {\n' + written + ",\n")
    json.loads(text)
    open(FILE, "w", encoding="utf-8").write(text)

main()
