import math

import materials as m
from building import area, box, bulb, gradient, lathe, placed, sheet, sky, sun, tube, wall, window
from furniture import put
from props import couch, curtain, cushion, framed, grass, pendant, table


def tree(number, x, y, turn=0, scale=1.0):
    put(number, x, y, turn, 0, scale)


def space_1():
    """A modern house that opens to a pool, and the living room behind the glass."""
    gradient(((0.0, '#fbe3c4'), (0.12, '#d9e2ea'), (0.4, '#8fb6dc'), (1.0, '#3f78b5')), 1.1)
    sun(-125, 34, 6.5, '#ffe3bd', 0.8)
    white, wood = m.plaster('#f3f0ea', 0.15), m.boards('#b08459', '#946a43', 0.12, 3)
    stone = m.tiles('#d9d2c5', '#c3bbac', 1.0, 1.0, rough=0.5)
    # the pool in front, y 2..7, with its terrace around
    for a in ((-8, -6, 16, 2), (-8, 2, 1.5, 7), (10.5, 2, 16, 7), (-8, 7, 16, 10.0)):
        box(a[0], a[1], -0.15, a[2], a[3], 0, stone)
    tile = m.tiles('#8fd3dc', '#d6f2f2', 0.05, 0.05, rough=0.2, vary=0.1)
    box(1.5, 2, -1.6, 10.5, 7, -1.5, tile)
    for a in ((1.4, 1.9, 1.5, 7.1), (10.5, 1.9, 10.6, 7.1), (1.4, 1.9, 10.6, 2.0), (1.4, 7.0, 10.6, 7.1)):
        box(a[0], a[1], -1.6, a[2], a[3], -0.02, tile)
    sheet(1.5, 2, 10.5, 7, -0.11, m.water())
    for x0, y0, x1, y1 in ((-200, -60, -8, 300), (16, -60, 200, 300), (-8, 10, 16, 300), (-8, -60, 16, -6)):
        sheet(x0, y0, x1, y1, -0.16, m.plaster('#7f9a58', 1.0))
    # the house
    left, right, front, back, high = 0.0, 13.0, 10.0, 17.5, 3.0
    box(left, front, -0.15, right, back, 0.01, m.boards('#c19d74', '#a37f58', 0.16, 2.2))
    box(left - 1.2, front - 1.8, high, right + 1.2, back + 0.3, high + 0.32, white, 0.01)
    box(left - 1.15, front - 1.75, high - 0.02, right + 1.15, back, high, m.boards('#b98f63', '#a37a50', 0.12, 3))
    wall('x', back, left, right, high, white, [(8.6, 12.2, 0.9, 2.6)])
    window('x', back + 0.1, 8.6, 12.2, 0.9, 2.6, 3, 1, '#2a2b2c', portal=0)
    wall('y', left - 0.3, front, back, high, white)
    wall('y', right, front, back, high, m.plaster('#e9e3d8'))
    window('x', front, 0.0, 9.4, 0.0, high, 4, 1, '#26282a', portal=0)
    box(9.4, front - 0.1, 0, right, front + 0.1, high, wood)
    box(2.2, 12.4, high + 0.32, 11.0, 17.2, high + 3.3, white, 0.01)
    box(3.0, 12.35, high + 1.0, 7.6, 12.4, high + 2.8, m.plain('#2b3b48', 0.05))
    for x in (3.0, 4.5, 6.05, 7.6):
        box(x - 0.03, 12.3, high + 1.0, x + 0.03, 12.36, high + 2.8, m.plain('#222324'))
    box(8.3, 12.34, high + 0.32, 10.9, 12.4, high + 3.28, wood)
    # around the pool
    for i, x in enumerate((2.6, 4.3, 6.9, 8.6)):
        put(523, x, 8.35, 180, 0, paint=m.cloth('#f3efe6'))
        if i % 2 == 0:
            put(186, x + 0.85, 8.5, 0, 0, 0.62)
    tube([(3.45, 8.8, 0), (3.45, 8.8, 2.7)], 0.025, m.timber('#b08459'))
    lathe(3.45, 8.8, 2.25, [(1.5, 0), (0.02, 0.5)], m.cloth('#f4efe4'), 8)
    for x, y, n, s in ((-3.6, 6.0, 803, 0.62), (-5.2, 12, 812, 0.62), (15.2, 9.5, 803, 0.7), (14.2, 4.5, 786, 0.5), (-2.3, 14.5, 776, 0.9), (16.0, 15, 802, 1.0), (4, 22, 802, 1.2), (11, 24, 789, 1.1), (-6, 20, 789, 1.0)):
        tree(n, x, y, x * 30, s)
    for x in (-1.8, -0.4, 11.3, 12.6):
        put(710, x, 9.3, x * 50, 0, 0.6)
    for i in range(9):
        put(758, -7.6, -4 + i * 1.5, 90, 0, (1, 1, 1.3))
        put(758, 16.6, -4 + i * 1.5, 90, 0, (1, 1, 1.3))
    grass(-7, 10, -1, 22)
    # the living room
    couch(3.4, 13.6, 3.0, 180, '#d8d0c2')
    couch(5.9, 15.0, 2.2, -90, '#d8d0c2')
    cushion(2.5, 13.75, 0.46, 0.46, 0.42, '#c8693f', 190)
    cushion(4.4, 13.75, 0.46, 0.46, 0.42, '#5d7a78', 170)
    put(294, 0.95, 15.3, 90)
    box(1.4, 13.0, 0.01, 5.6, 16.6, 0.02, m.cloth('#e6ddcc', 120))
    put(914, 3.4, 15.0, 0, 0.02)
    put(183, 3.2, 15.0, 20, 0.42)
    put(276, 3.7, 15.05, 0, 0.42)
    box(2.0, back - 0.35, 0, 5.4, back, high, m.tiles('#a49a8c', '#8b8276', 0.5, 0.22, 0.5, 0.7, 0.2))
    box(2.7, back - 0.37, 0.45, 4.7, back - 0.3, 1.05, m.plain('#0c0b0a', 0.7))
    for i in range(12):
        x = 2.9 + i * 0.145
        lathe(x, back - 0.42, 0.5, [(0, 0), (0.045, 0.06), (0.03, 0.16), (0, 0.25 + 0.06 * math.sin(i * 2.3))], m.glow('#ff9440', 9), 8).visible_shadow = False
    framed(3.7, back - 0.35, 2.1, 1.5, 1.1, 81, 0, '#1b1b1c')
    table(8.3, 12.1, 9.4, 15.0, top=m.timber('#9a6f48', 0.35, 'y'))
    for i in range(3):
        put(124, 8.0, 12.6 + i * 0.95, 90)
        put(124, 9.7, 12.6 + i * 0.95, -90)
    put(282, 8.85, 13.5, 0, 0.74)
    for y in (12.9, 14.2):
        pendant(8.85, y, 1.85, high, '#efe6d6', 0.24, 30, 'basket')
    put(255, 0.5, 16.9, scale=1.3)
    put(125, 6.6, 16.9, scale=1.5)
    put(259, 12.4, 16.9, scale=1.3)
    put(908, 12.6, 14.0, -90)
    framed(right, 14.0, 1.7, 1.8, 1.2, 84, -90, '#b98e61')
    area(3.6, 14.5, high - 0.05, 5, 4, 150, '#ffdcb0')
    area(9.0, 14.5, high - 0.05, 4, 4, 120, '#ffdcb0')
    outside = {'balance': 0.1, 'key': 0.34}
    return [
        {'eye': ((11.4, -1.4, 1.65), (3.4, 11.5, 1.65)), 'camera': {'lens': 22}, **outside},
        {'eye': ((-1.6, 0.2, 1.6), (8.2, 11.5, 1.7)), 'camera': {'lens': 23}, **outside},
        {'eye': ((7.4, 11.0, 1.45), (2.2, 17.2, 1.3)), 'camera': {'lens': 20}, 'key': 0.38},
        {'eye': ((4.6, 16.6, 1.45), (5.4, 5.0, 0.95)), 'camera': {'lens': 20}, 'key': 0.36},
        {'eye': ((6.6, 11.4, 1.45), (12.2, 17.2, 1.35)), 'camera': {'lens': 21}, 'key': 0.38},
    ]


def space_2():
    """An old town house: panelled parlour, fireplace, bay of tall windows."""
    wide, deep, high = 7.0, 9.0, 3.5
    sky('park', 1.6, 60)
    sun(-60, 32, 9)
    paint = m.plaster('#5c7179', 0.1)
    white = m.plain('#f6f4ef', 0.4)
    box(0, 0, -0.2, wide, deep, 0, m.boards('#a87447', '#86572f', 0.09, 0.55, turn=0.785, rough=0.25))
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#f8f6f1'))
    openings = [(0.9 + i * 2.6, 2.5 + i * 2.6, 0.5, 3.0) for i in range(3)]
    wall('y', -0.35, 0, deep, high, paint, openings)
    for a, b, low, top in openings:
        window('y', -0.15, a, b, low, top, 2, 3, '#f6f4ef', 0.045)
        with placed(0.1, (a + b) / 2, 90):
            curtain(-1.05, -0.72, 0, 0.02, 3.2, '#efe7d8')
            curtain(0.72, 1.05, 0, 0.02, 3.2, '#efe7d8')
        tube([(0.1, a - 0.35, 3.2), (0.1, b + 0.35, 3.2)], 0.015, m.plain('#b98a44', 0.25, 1))
    for side, at, end in (('x', deep, wide), ('y', wide, deep), ('x', -0.3, wide)):
        wall(side, at, 0, end, high, paint)
    box(0, deep - 0.03, 0, wide, deep, 0.95, white)
    box(wide - 0.03, 0, 0, wide, deep, 0.95, white)
    for i in range(7):
        box(0.12 + i * 0.98, deep - 0.045, 0.2, 0.98 + i * 0.98, deep - 0.03, 0.85, white, 0.01)
    for i in range(9):
        box(wide - 0.045, 0.12 + i * 0.98, 0.2, wide - 0.03, 0.98 + i * 0.98, 0.85, white, 0.01)
    box(0, deep - 0.06, 0.95, wide, deep, 1.02, white, 0.01)
    box(wide - 0.06, 0, 0.95, wide, deep, 1.02, white, 0.01)
    box(0, deep - 0.14, high - 0.16, wide, deep, high, white, 0.04)
    box(wide - 0.14, 0, high - 0.16, wide, deep, high, white, 0.04)
    put(589, 3.5, deep - 0.2, 0, 0, (1.45, 1.1, 1.2))
    box(2.85, deep - 0.06, 1.45, 4.15, deep, 2.9, m.plain('#b98a44', 0.3, 0.9), 0.02)
    box(2.92, deep - 0.065, 1.52, 4.08, deep - 0.055, 2.83, m.plain('#e4e8e8', 0.02, 1))
    put(139, 1.35, 6.0, 90, paint=m.cloth('#b86b3f'))
    put(138, 5.5, 6.9, -55, paint=m.cloth('#d9cdb8'))
    put(138, 5.5, 5.1, -110, paint=m.cloth('#d9cdb8'))
    box(1.9, 4.5, 0, 5.1, 7.6, 0.014, m.rug('#a4553f', '#7c3a2e', '#e0c79c'))
    put(914, 3.4, 6.0, 90)
    put(183, 3.4, 5.8, 60, 0.4)
    put(299, 3.4, 6.3, 0, 0.4, 0.8)
    for x in (0.7, 6.3):
        for y in (deep - 0.2,):
            put(389, x, y, 0, 0, (1.2, 1, 1.35))
    put(525, 3.5, 5.9, 0, high - 1.5, 0.85)
    bulb(3.5, 5.9, high - 1.1, 60, '#ffd6a3', 0.35, seen=False)
    put(224, 6.6, 2.6, -90)
    put(158, 5.9, 2.6, -90)
    put(255, 0.5, 8.2, scale=1.2)
    put(259, 6.5, 4.0, scale=1.2)
    framed(wide, 6.0, 2.05, 1.5, 1.15, 91, -90, '#b98a44')
    framed(wide, 2.6, 2.2, 1.0, 0.8, 93, -90, '#b98a44')
    put(511, 0.6, 3.9)
    put(825, 3.2, 2.2, paint=m.timber('#6b4429', 0.25))
    for k in range(4):
        a = math.radians(45 + 90 * k)
        put(107, 3.2 + 0.85 * math.sin(a), 2.2 - 0.85 * math.cos(a), 45 + 90 * k + 180)
    put(524, 3.2, 2.2, 0, 0.74)
    area(3.5, 4.5, high - 0.05, 4, 6, 90, '#ffe6c6')
    return [
        {'eye': ((4.9, 0.7, 1.45), (2.8, 9, 1.5)), 'camera': {'lens': 21}, 'key': 0.34},
        {'eye': ((3.1, 3.6, 1.35), (3.7, 9, 1.45)), 'camera': {'lens': 22}, 'key': 0.34},
        {'eye': ((0.7, 8.2, 1.5), (6.0, 0.8, 1.35)), 'camera': {'lens': 20}, 'key': 0.34},
        {'eye': ((6.2, 8.2, 1.5), (0.2, 2.2, 1.45)), 'camera': {'lens': 21}, 'key': 0.34},
    ]
