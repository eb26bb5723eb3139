"""Pictures that guests took: what people did in the spaces."""
import math
import random

import materials as m
from building import area, box, festoon, gradient, lathe, placed, sky, skyline, sun, tube, wall, window
from furniture import put
from props import candle, cushion, grass, planter, setting, softbox, stand, table, wine
from spaces.food import cocktail


def balloon(x, y, z, colour, size=0.15):
    outline = [(0.001, 0), (0.012, 0.008), (0.006, 0.014)]
    outline += [(size * math.sqrt(1 - (2 * t - 1) ** 2) * (0.78 + 0.26 * t), 0.014 + size * 2.4 * t) for t in (i / 20 for i in range(1, 21))]
    lathe(x, y, z, outline, m.plain(colour, 0.18, coat=0.6), 32)
    tube([(x, y, z), (x + 0.02, y, z - 0.5), (x - 0.02, y + 0.02, z - 1.0)], 0.0015, m.plain('#eeeeee'))


def space_1():
    """A birthday table."""
    pick = random.Random(4)
    sky('city', 1.6)
    sun(-65, 32, 4)
    wall('x', 2.4, -4, 5, 3.4, m.plaster('#f3d9cf'))
    wall('y', -3, -3, 2.4, 3.4, m.plaster('#f7f3ec'), [(-1.5, 1.6, 0.6, 2.9)])
    box(-4, -4, -0.1, 5, 2.6, 0, m.boards('#cfae86', '#b79268'))
    box(-1.5, -0.5, 0.70, 1.5, 0.5, 0.76, m.cloth('#fbf8f2'), 0.01)
    box(-1.51, -0.51, 0.3, 1.51, 0.51, 0.74, m.cloth('#fbf8f2'), 0.01)
    lathe(0, 0.05, 0.76, [(0.09, 0), (0.03, 0.012), (0.025, 0.12), (0.2, 0.13), (0.2, 0.142), (0, 0.142)], m.plain('#ffffff', 0.12), 48)
    put(552, 0, 0.05, 0, 0.902, 1.25)
    for k in range(5):
        put(141, -0.62 + 0.1 * k, -0.2 + 0.05 * (k % 2), 40 * k, 0.76, 1.1)
        setting((-1.15, -0.72, 0.62, 1.1, 0.3)[k], (-0.28, 0.25, -0.26, -0.22, 0.33)[k], 0.76, 0, ('#f0a79a', '#f4cf87', '#a9c9b9')[k % 3], False)
    for x, y, s, turn in ((0.95, 0.2, 1.0, 20), (1.2, 0.22, 0.7, -15), (-1.2, 0.25, 0.85, 40)):
        put(200, x, y, turn, 0.76, s)
    put(299, -0.42, 0.28, 0, 0.76, 0.85)
    for i in range(26):
        a = i / 25
        x = -2.0 + 4.0 * a
        z = 2.35 + 0.55 * math.cos((a - 0.5) * 3.4) + pick.uniform(-0.1, 0.1)
        balloon(x, 2.15 + pick.uniform(-0.15, 0.1), z - 0.3, pick.choice(('#f2a497', '#f7d08a', '#fbf3ea', '#e56f62', '#9fc6b8')), pick.uniform(0.11, 0.19))
    line = [(-2.3 + i * 0.23, 2.36, 2.0 - 0.25 * math.sin(i / 20 * math.pi)) for i in range(21)]
    tube(line, 0.004, m.plain('#ffffff'))
    for i, (x, y, z) in enumerate(line[:-1]):
        with placed(x + 0.1, y, 0, z - 0.2):
            lathe(0, 0, 0, [(0.002, 0), (0.09, 0.19)], m.cloth(('#e56f62', '#f7d08a', '#9fc6b8')[i % 3]), 3)
    area(0, -1.5, 3.0, 3, 1.5, 60, '#fff4e6', (0, 0.6, -1))
    return [{'eye': ((0.35, -2.3, 1.5), (0.0, 0.3, 1.25)), 'camera': {'lens': 30, 'stop': 4, 'level': False}, 'key': 0.38, 'balance': 0.2}]


def space_2():
    """A product shoot."""
    sky('#8a8d96', 0.35)
    box(-5, -4, -0.1, 5, 5, 0, m.concrete('#8f8d89'))
    wall('x', 4.5, -5, 5, 4, m.plaster('#6d7073'))
    with placed(0, 0.8):
        points = [(-0.9, 0), (0.9, 0)]
        box(points[0][0], -0.75, 0.78, points[1][0], 0.1, 0.8, m.plain('#e9a08a', 0.7))
        box(-0.9, 0.1, 0.78, 0.9, 0.12, 2.2, m.plain('#e9a08a', 0.7))
        table(-0.95, -0.8, 0.95, 0.2, 0.78, m.timber('#caa67c'))
    lathe(-0.12, 0.45, 0.8, [(0, 0), (0.17, 0), (0.17, 0.12), (0, 0.12)], m.plain('#f6d2c4', 0.6), 48)
    lathe(0.2, 0.55, 0.8, [(0, 0), (0.12, 0), (0.12, 0.26), (0, 0.26)], m.plain('#f3c2b1', 0.6), 48)
    lathe(-0.12, 0.45, 0.92, [(0, 0), (0.05, 0), (0.055, 0.02), (0.055, 0.12), (0.02, 0.14), (0.02, 0.2), (0, 0.2)], m.plain('#1f4a49', 0.05, coat=1.0), 40)
    lathe(0.2, 0.55, 1.06, [(0, 0), (0.04, 0), (0.04, 0.07), (0.042, 0.07), (0.042, 0.1), (0, 0.1)], m.plain('#f7f1e6', 0.12, coat=1.0), 40)
    put(276, 0.42, 0.4, 0, 0.8, 1.1)
    softbox(-1.5, 0.2, 75, 1.7, 0.9, 0.9, 9, -10)
    softbox(1.55, 0.9, -60, 2.0, 0.5, 1.1, 5, -14)
    with placed(0.25, -0.75, 0):
        stand(1.1, 0.4, 0.015)
        put(570, 0, 0, 180, 1.12, 1.25)
    with placed(-0.95, -0.6, 25):
        stand(1.05, 0.35)
        put(897, 0, 0, 180, 1.05)
    put(167, 1.4, -0.6)
    return [{'eye': ((0.75, -2.7, 1.55), (-0.05, 0.5, 1.12)), 'camera': {'lens': 30, 'stop': 4, 'focus': 2.4, 'level': False}, 'key': 0.22, 'balance': 0.2}]


def space_3():
    """A workshop: notes, laptops and coffee on a shared table."""
    pick = random.Random(8)
    sky('city', 5, 90)
    sun(-130, 35, 6)
    skyline(12, 110, 260, -40, 0, (-60, 60), 90, 40)
    box(-5, -4, -0.1, 5, 5, 0, m.boards('#cbb08c', '#b5966f'))
    wall('x', 4.0, -5, 5, 3.2, m.plaster('#f4f2ed'), [(-3.2, 3.2, 0.5, 2.8)])
    window('x', 4.1, -3.2, 3.2, 0.5, 2.8, 5, 2, portal=-1)
    wall('y', 4.5, -4, 4, 3.2, m.plaster('#3f5a6b'))
    table(-1.1, -1.2, 1.1, 2.4, 0.74, m.timber('#c9a57c', 0.35, 'y'))
    for i in range(4):
        for side in (-1, 1):
            y = -0.8 + i * 0.85
            put(170, side * 1.35, y, 90 if side < 0 else -90)
            if (i + side) % 3:
                put(897, side * 0.72, y, 90 if side < 0 else -90, 0.74)
            else:
                box(side * 0.85, y - 0.13, 0.74, side * 0.62, y + 0.13, 0.755, m.plain(pick.choice(('#d9643f', '#28384f', '#e0b44c')), 0.6), 0.003)
            put(337, side * 0.45, y + 0.28, pick.uniform(0, 360), 0.74, paint=m.plain('#f4f1ea', 0.2))
    for _ in range(26):
        x, y = pick.uniform(-0.3, 0.3), pick.uniform(-1.0, 2.1)
        with placed(x, y, pick.uniform(-40, 40), 0.741):
            box(-0.038, -0.038, 0, 0.038, 0.038, 0.001 + pick.random() * 0.002, m.plain(pick.choice(('#ffd76b', '#9fd8ff', '#ffb0a8', '#b9e8a6')), 0.8))
    put(276, 0.0, 1.7, 0, 0.74)
    put(255, 3.9, 3.2, scale=1.3)
    put(259, -3.9, 3.2, scale=1.2)
    area(0, 0, 3.0, 3, 4, 60, '#fff6ea')
    return [{'eye': ((0.5, -2.1, 1.5), (-0.05, 0.9, 0.8)), 'camera': {'lens': 27, 'stop': 3.5, 'focus': 2.2, 'level': False}, 'key': 0.3, 'balance': 0.2}]


def space_4():
    """A dinner by candlelight."""
    sky('#231a22', 0.2)
    wall('x', 4.2, -5, 5, 3.2, m.brick('#7a4635', '#945a45'))
    box(-5, -4, -0.1, 5, 4.4, 0, m.boards('#6d4a31', '#54371f'))
    table(-0.55, -1.3, 0.55, 3.0, 0.74, m.timber('#7b5436', 0.28, 'y'))
    box(-0.16, -1.3, 0.741, 0.16, 3.0, 0.746, m.cloth('#e9e0d0'))
    for i in range(6):
        y = -0.95 + i * 0.72
        for side in (-1, 1):
            setting(side * 0.36, y, 0.74, -90 if side < 0 else 90, '#7d8f7a')
            wine(side * 0.2, y + 0.24, 0.74)
            put(170, side * 0.85, y, 90 if side < 0 else -90)
        for dx, dy, tall in ((-0.06, 0.1, 0.09), (0.07, 0.22, 0.07), (0.0, 0.36, 0.11)):
            candle(dx, y + dy, 0.746, tall)
        if i % 2:
            put((299, 524, 282)[i // 2], 0, y + 0.02, 0, 0.746, 0.8)
    festoon([(-2.5, 1.5, 2.7), (0, 2.5, 2.5), (2.5, 1.5, 2.7)], 0.25, 0.4, watts=10)
    festoon([(-2.5, 4.0, 2.8), (2.5, 4.0, 2.8)], 0.35, 0.4, watts=10)
    area(0, 1, 1.9, 0.4, 4, 16, '#ffb56b')
    area(-2, -1.5, 2.4, 1.5, 1.5, 9, '#ffcf9d', (0.7, 0.8, -0.8))
    return [{'eye': ((0.42, -2.15, 1.32), (-0.02, 0.5, 0.86)), 'camera': {'lens': 32, 'stop': 2.8, 'focus': 1.7, 'level': False}, 'key': 0.17, 'balance': 0.2}]


def space_5():
    """A picnic among cushions on the lawn."""
    gradient(((0.0, '#ffe2b5'), (0.1, '#f6dcc4'), (0.35, '#b4cbe0'), (1.0, '#5f8fc4')), 1.0)
    sun(-35, 24, 6, '#ffd3a0')
    grass(-5, -4, 6, 10, 0.05)
    box(-60, -60, -0.4, 60, 60, -0.1, m.plaster('#6f8a4c', 1.0))
    box(-1.3, -0.7, 0.03, 1.3, 1.0, 0.045, m.rug('#f0e6d3', '#c8694a', '#e7b85c'))
    box(-0.6, -0.2, 0.2, 0.6, 0.4, 0.25, m.timber('#b58a5f', 0.45), 0.008)
    for x in (-0.5, 0.5):
        box(x - 0.03, -0.15, 0.04, x + 0.03, 0.35, 0.2, m.timber('#9a724b'))
    put(779, -0.3, 0.1, 0, 0.25, 0.8)
    put(193, 0.2, 0.05, 10, 0.25, 0.9)
    put(89, 0.2, 0.05, 30, 0.285)
    put(282, 0.02, 0.25, 0, 0.25, 0.7)
    cocktail(0.48, 0.28, 0.25, '#e9a23a', kind='rocks')
    cocktail(-0.5, 0.3, 0.25, '#c9352b', kind='rocks')
    put(607, 1.0, 0.6, 20, 0.045)
    for x, y, colour, turn in ((-1.0, 0.5, '#c8693f', 60), (-0.9, -0.35, '#efe6d4', 100), (0.95, -0.3, '#5d7a78', -80), (0.1, 0.95, '#e7b85c', 0)):
        cushion(x, y, 0.05, 0.5, 0.46, colour, turn, -55)
    for i in range(9):
        put((763, 710)[i % 2], -6 + i * 1.5, 9.2 + (i % 3) * 0.4, i * 40, 0, 1.1)
    for number, x, y, s in ((802, -4, 13, 1.0), (789, 5.5, 12, 0.9), (805, 2.8, 7.0, 0.6), (802, 10, 20, 1.2), (789, -10, 18, 1.1)):
        put(number, x, y, x * 31, 0, s)
    festoon([(-4, 5, 2.6), (0, 6, 2.4), (4.5, 5, 2.7)], 0.3, 0.4, watts=0)
    return [{'eye': ((0.35, -2.5, 1.3), (0.0, 0.6, 0.42)), 'camera': {'lens': 30, 'stop': 3.5, 'focus': 2.6, 'level': False}, 'key': 0.27, 'balance': 0.05}]


def space_6():
    """A film night on a roof."""
    gradient(((0.0, '#c9789a'), (0.1, '#7d5f9c'), (0.35, '#38457e'), (1.0, '#141d42')), 0.35)
    skyline(41, 70, 380, -45, 0.22, (-80, 80), 85, 110)
    box(-7, -4, -0.2, 7, 7, 0, m.boards('#8d6a4b', '#75553a', 0.14, 2.4))
    box(-7, 7, -0.2, 7, 7.2, 0.9, m.concrete('#8f8b86'))
    box(-2.1, 5.6, 0.7, 2.1, 5.65, 3.05, m.plain('#f1f1f1', 0.8))
    for k, (a, b, colour) in enumerate(((0, 0.45, '#ff9d6b'), (0.45, 0.62, '#d56a7d'), (0.62, 1, '#4a3f78'))):
        box(-2.05, 5.59 - k * 0.001, 0.75 + 2.25 * a, 2.05, 5.6, 0.75 + 2.25 * b, m.glow(colour, 1.6))
    with placed(0.6, 5.585, 0, 1.85, 90):
        lathe(0, 0, 0, [(0, 0), (0.36, 0)], m.glow('#ffe2a8', 2.6), 40)
    for side in (-1, 1):
        tube([(side * 2.15, 5.62, 0), (side * 2.15, 5.62, 3.1)], 0.03, m.plain('#1b1c1d'))
        put(43, side * 2.6, 5.3, 0, 0, 1.8)
    pick = random.Random(6)
    for row in range(3):
        for k in range(5):
            x, y = -2.6 + k * 1.3 + pick.uniform(-0.15, 0.15), 0.3 + row * 1.35
            put(569, x, y, pick.uniform(150, 210), paint=m.cloth(pick.choice(('#c8693f', '#5d7a78', '#d9b26a', '#efe6d4', '#6b5a8c'))))
    box(-3.2, -0.4, 0, 3.2, 4.0, 0.012, m.cloth('#8f8474', 100))
    for x in (-0.65, 1.95):
        lathe(x, 0.2, 0, [(0.16, 0), (0.16, 0.3), (0, 0.3)], m.timber('#8d6a4b'))
        candle(x, 0.2, 0.3)
        cocktail(x + 0.08, 0.12, 0.3, '#e9a23a', kind='rocks')
    for x in (-6, 6):
        planter(x - 0.6, 6.2, x + 0.6, 6.8)
        put(710, x, 6.5, 0, 0.5, 0.55)
    festoon([(-6, -1, 3.4), (0, 2.0, 3.1), (6, -1, 3.4)], 0.3, 0.45, watts=14)
    festoon([(-6, 6.9, 3.4), (-2.2, 5.6, 3.3), (2.2, 5.6, 3.3), (6, 6.9, 3.4)], 0.25, 0.45, watts=9)
    area(0, 5.4, 1.9, 4, 2.2, 60, '#ffb08a', (0, -1, -0.2))
    return [{'eye': ((1.2, -3.0, 1.75), (0.0, 4.5, 1.5)), 'camera': {'lens': 24}, 'key': 0.13, 'balance': 0}]
