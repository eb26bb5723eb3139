from mathutils import Matrix

import materials as m
from building import area, box, festoon, placed, sky, spot, sun, tube, wall, window
from furniture import around, put
from props import candle, curtain, setting


def truss(y, wide, low, high):
    iron = m.plain('#3c4043', 0.45, 0.5)
    tube([(0, y, low), (wide, y, low)], 0.06, iron)
    tube([(0, y, low + 0.5), (wide / 2, y, high), (wide, y, low + 0.5)], 0.06, iron)
    for i in range(1, 12):
        x = wide * i / 12
        top = low + 0.5 + (high - low - 0.5) * (1 - abs(x - wide / 2) / (wide / 2))
        tube([(x, y, low), (x, y, top)], 0.03, iron)
        tube([(x, y, low), (x + wide / 12 * (1 if x < wide / 2 else -1), y, low + 0.5 + (high - low - 0.5) * (1 - abs(x + wide / 12 * (1 if x < wide / 2 else -1) - wide / 2) / (wide / 2)))], 0.025, iron)


def hall(party):
    """Brick, steel roof frames and high windows: bare for filming, or laid for a dinner."""
    wide, deep, high = 15.0, 26.0, 7.0
    red = m.brick('#84503c', '#9f6a52')
    sky('city', 3.4 if not party else 0.6, 200)
    if not party:
        sun(-68, 38, 11)
    box(0, 0, -0.2, wide, deep, 0, m.concrete('#a29e98', 0.35, 0.2))
    openings = [(1.2 + i * 4.1, 4.0 + i * 4.1, 2.2, 5.4) for i in range(6)]
    for at, face in ((-0.4, 1), (wide, -1)):
        wall('y', at, 0, deep, high - 0.8, red, openings, 0.4)
        for a, b, low, top in openings:
            window('y', at + 0.2, a, b, low, top, 5, 6, '#2c3032', portal=face)
    wall('x', deep, 0, wide, high + 3, red, [(5.4, 9.6, 0, 4.4)] if not party else [])
    wall('x', -0.4, 0, wide, high + 3, red)
    if not party:
        for k in range(22):
            box(5.4, deep + 0.1, k * 0.2, 9.6, deep + 0.16, k * 0.2 + 0.19, m.plain('#7d8a8f', 0.4, 0.3), 0.015)
    roof = m.boards('#b59a7c', '#97795a', 0.16, 3, turn=1.5708)
    for side in (0, 1):
        with placed(0 if side == 0 else wide, 0, 0, 6.55):
            piece = box(0, 0, 0, wide / 2 + 0.2, deep, 0.12, roof)
            piece.data.transform(Matrix.Rotation(-0.27 if side == 0 else -0.27, 4, 'Y'))
            if side:
                piece.data.transform(Matrix.Diagonal((-1, 1, 1, 1)))
    for i in range(6):
        truss(1.5 + i * 4.6, wide, 5.9, 8.5)
    if party:
        for row in range(3):
            for col in range(2):
                x, y = 4.2 + col * 6.4, 6.0 + row * 4.6
                put(825, x, y, scale=(1.45, 1.45, 1.0), paint=m.cloth('#f2eee6'))
                around(170, x, y, 8, 1.25)
                for k in range(8):
                    import math
                    a = math.radians(45 * k)
                    setting(x + 0.66 * math.sin(a), y - 0.66 * math.cos(a), 0.74, 45 * k, '#b9a7d6')
                put((282, 299, 524)[(row + col) % 3], x, y, 0, 0.74)
                for dx in (-0.22, 0.22):
                    candle(x + dx, y + 0.1, 0.74)
        for y in (3.0, 7.6, 12.2, 16.8, 21.4):
            festoon([(0.1, y, 5.2), (wide / 2, y + 2, 5.0), (wide - 0.1, y, 5.2)], 0.6, 0.55, watts=90)
        box(3.5, 21.5, 0, 11.5, 25.6, 0.7, m.plain('#17181a', 0.5))
        curtain(3.4, 11.6, 25.5, 0.7, 5.4, '#3c2a5c', 40, 0.1)
        put(29, 5.6, 23.6, 15, 0.7)
        put(43, 4.0, 21.9, 0, 0.7, 2.2)
        put(43, 11.0, 21.9, 0, 0.7, 2.2)
        for x, colour in ((4.5, '#b07cff'), (7.5, '#ffb36b'), (10.5, '#7c8cff')):
            spot(x, 18, 5.8, 900, (0, 1, -0.8), colour, 45)
        area(wide / 2, 12, 5.6, 8, 16, 380, '#ffc792')
    else:
        put(118, 12.2, 17.5, -120)
        for i, (x, y) in enumerate(((1.2, 20.5), (1.3, 21.8), (2.5, 21.4), (1.2, 23.2), (2.4, 23.0))):
            put((72, 70, 72, 598, 72)[i], x, y, 12 * i, 0, 1.5)
        put(28, 12.6, 22.0, 5, scale=1.2)
        put(28, 12.6, 22.0, 9, 0.14, scale=1.2)
        put(139, 3.4, 7.8, 70)
        put(138, 5.6, 9.8, 0)
        box(2.4, 6.2, 0, 6.6, 9.6, 0.012, m.cloth('#8c7a66', 100))
        put(196, 4.7, 7.8, 90)
        put(259, 2.2, 10.2, scale=1.5)
        put(609, 13.6, 9.5, 100, scale=1.5)
        area(wide / 2, 4, 6.2, 8, 6, 500, '#fff4e2')
    key = 0.17 if party else 0.26
    return [
        {'eye': ((9.5, 0.7, 1.7), (6.8, 24, 2.9)), 'camera': {'lens': 19}, 'key': key, 'balance': 0.45},
        {'eye': ((13.6, 3.0, 1.6), (2.5, 13, 2.3)), 'camera': {'lens': 20}, 'key': key, 'balance': 0.45},
        {'eye': ((1.6, 2.2 if party else 14.5, 1.6), (10.5, 18 if party else 25, 2.4)), 'camera': {'lens': 20}, 'key': key, 'balance': 0.45},
        {'eye': ((7.4, 20.8, 2.2), (7.0, 1.0, 2.9)), 'camera': {'lens': 19}, 'key': key, 'balance': 0.45},
    ]


def space_1():
    return hall(True)


def space_2():
    return hall(False)
