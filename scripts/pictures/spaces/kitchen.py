import random

import materials as m
from building import area, box, lathe, sky, sun, tube, wall, window
from furniture import put
from props import pendant


def cabinets(x0, x1, y0, y1, low, high, front, doors, side, handle='#b98a44'):
    """A block of cupboards whose doors look to -y ('front'), or to -x ('left')."""
    box(x0, y0, low, x1, y1, high, front)
    metal = m.plain(handle, 0.25, 1)
    for i in range(doors):
        if side == 'front':
            a, b = x0 + (x1 - x0) * i / doors + 0.006, x0 + (x1 - x0) * (i + 1) / doors - 0.006
            box(a, y0 - 0.02, low + 0.01, b, y0, high - 0.01, front, 0.003)
            box(a + 0.06, y0 - 0.024, low + 0.07, b - 0.06, y0 - 0.02, high - 0.07, front, 0.003)
            tube([(b - 0.04, y0 - 0.05, high - 0.12), (b - 0.04, y0 - 0.05, high - 0.28)], 0.006, metal)
        else:
            a, b = y0 + (y1 - y0) * i / doors + 0.006, y0 + (y1 - y0) * (i + 1) / doors - 0.006
            box(x0 - 0.02, a, low + 0.01, x0, b, high - 0.01, front, 0.003)
            tube([(x0 - 0.05, b - 0.04, high - 0.12), (x0 - 0.05, b - 0.04, high - 0.28)], 0.006, metal)


def kitchen(paint, counter, wood, stool, lamp):
    wide, deep, high = 7.0, 8.5, 3.1
    sky('park', 1.5, 120)
    sun(-58, 33, 9)
    box(0, 0, -0.2, wide, deep, 0, wood)
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#f7f5f1'))
    openings = [(0.9, 3.3, 0.95, 2.7), (4.2, 6.6, 0.05, 2.7)]
    wall('y', -0.3, 0, deep, high, m.plaster('#f6f3ec'), openings)
    window('y', -0.15, 0.9, 3.3, 0.95, 2.7, 4, 2, '#f3f1ec')
    window('y', -0.15, 4.2, 6.6, 0.05, 2.7, 3, 3, '#f3f1ec')
    wall('x', deep, 0, wide, high, m.plaster('#f6f3ec'))
    wall('y', wide, 0, deep, high, m.plaster('#f6f3ec'))
    wall('x', -0.3, 0, wide, high, m.plaster('#f6f3ec'))
    front = m.plain(paint, 0.45)
    box(0.6, deep - 0.02, 0.92, 6.4, deep, 2.5, m.tiles('#f3f0e9', '#d5d0c6', 0.2, 0.066, 0.5, 0.15))
    cabinets(0.5, 2.7, deep - 0.62, deep, 0.1, 0.88, front, 4, 'front')
    cabinets(3.75, 5.6, deep - 0.62, deep, 0.1, 0.88, front, 3, 'front')
    for a, b in ((0.45, 2.72), (3.73, 5.6)):
        box(a, deep - 0.66, 0.88, b, deep, 0.92, counter, 0.004)
    put(218, 3.22, deep - 0.36, scale=(0.98, 0.95, 1.07))
    box(2.75, deep - 0.5, 1.75, 3.7, deep, high, m.plaster('#f4f1ea'), 0.02)
    box(2.7, deep - 0.55, 1.7, 3.75, deep, 1.8, m.timber('#b58a5f', 0.4), 0.01)
    cabinets(5.62, 6.95, deep - 0.66, deep, 0.1, 2.45, front, 2, 'front')
    for z in (1.5, 1.95):
        box(0.6, deep - 0.24, z, 2.6, deep, z + 0.035, m.timber('#b58a5f', 0.4))
        box(3.85, deep - 0.24, z, 5.5, deep, z + 0.035, m.timber('#b58a5f', 0.4))
    pick = random.Random(3)
    for z in (1.535, 1.985):
        for x0, x1 in ((0.7, 2.5), (3.95, 5.4)):
            x = x0
            while x < x1:
                r, h = pick.uniform(0.04, 0.085), pick.uniform(0.06, 0.2)
                shape = [(0, 0), (r * 0.7, 0), (r, h * 0.6), (r * pick.choice((0.6, 1.05)), h), (r * 0.5, h * 0.95)]
                lathe(x, deep - 0.12, z, shape, m.plain(pick.choice(('#f2eee6', '#d9cbb3', '#8fa39a', '#c88f6a', '#40535a')), 0.25), 20)
                x += r * 2 + pick.uniform(0.03, 0.1)
    put(214, 3.2, deep - 0.05, z=1.25)
    put(18, 4.2, deep - 0.35, 0, 0.92)
    put(217, 3.0, deep - 0.45, 0, 0.92, 0.75)
    put(801, 5.3, deep - 0.25, 0, 0.92)
    put(257, 2.5, deep - 0.2, 0, 0.92)
    put(193, 1.9, deep - 0.16, 0, 0.92, (1, 1, 1))
    put(494, 0.95, deep - 0.35, 0, 0.92)
    put(819, 1.45, deep - 0.3, 0, 0.92, paint=m.plain('#c9cdc9', 0.2, 0.9))
    # the island
    box(1.7, 4.35, 0.08, 4.9, 5.35, 0.88, front)
    for i in range(5):
        box(1.72 + i * 0.636, 4.33, 0.12, 2.32 + i * 0.636, 4.35, 0.85, front, 0.003)
    box(1.55, 4.0, 0.88, 5.05, 5.45, 0.94, counter, 0.006)
    for i in range(4):
        put(stool, 2.05 + i * 0.82, 3.75, 180, scale=0.88)
    put(780, 3.0, 4.75, 0, 0.94)
    put(193, 3.9, 4.7, 14, 0.94)
    put(89, 3.9, 4.7, 30, 0.975)
    put(209, 4.15, 4.6, 20, 0.975)
    put(282, 2.1, 4.85, 0, 0.94)
    put(779, 4.6, 5.0, 0, 0.94, 0.85)
    for x in (2.35, 3.3, 4.25):
        pendant(x, 4.75, 1.85, high, lamp, 0.19, 14)
    # the breakfast table
    put(133, 3.5, 1.5, 0, scale=(0.85, 0.9, 1))
    for x in (2.9, 4.1):
        put(124, x, 0.85, 180)
        put(124, x, 2.15, 0)
    put(892, 3.5, 1.5, 0, 0.73)
    put(255, 6.4, 7.2, scale=1.1)
    put(259, 0.5, 3.9, scale=1.0)
    put(125, 6.5, 0.7, scale=1.4)
    area(3.5, 4, high - 0.05, 4, 6, 90, '#fff3e0')
    return [
        {'eye': ((5.9, 1.6, 1.5), (2.6, 7.6, 1.25)), 'camera': {'lens': 21}, 'key': 0.58},
        {'eye': ((1.1, 2.4, 1.45), (4.4, 8.2, 1.25)), 'camera': {'lens': 22}, 'key': 0.58},
        {'eye': ((6.3, 7.0, 1.5), (1.4, 1.2, 1.15)), 'camera': {'lens': 21}, 'key': 0.58},
        {'eye': ((3.3, 3.0, 1.55), (3.2, 8.4, 1.35)), 'camera': {'lens': 26}, 'key': 0.58},
    ]


def space_1():
    return kitchen('#5f7a6c', m.marble(), m.boards('#c7a27a', '#a8825c', 0.14, 1.9), 167, '#b98a44')


def space_2():
    return kitchen('#f1efea', m.timber('#b58455', 0.35), m.tiles('#b9694a', '#d8c6b2', 0.25, 0.25, vary=0.1, rough=0.4), 167, '#2f4a52')
