import materials as m
from building import area, box, sky, skyline, sun, tube, wall, window
from furniture import put
from props import table


def room(floor, accent, top, chair, wood, seats=5, turn=200):
    """A long table with a view, a screen at its end and a wall to write on."""
    wide, deep, high = 7.0, 10.0, 3.1
    sky('city', 3.0, turn)
    sun(-60, 40, 5)
    skyline(17, 80, 260, -60, 0, (-160, -20), 110, 60, (0, 5))
    box(0, 0, -0.2, wide, deep, 0, floor)
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#f6f5f2'))
    openings = [(0.4, 9.6, 0.25, 2.85)]
    wall('y', -0.25, 0, deep, high, m.plaster('#f4f2ee'), openings, 0.25)
    window('y', -0.12, 0.4, 9.6, 0.25, 2.85, 6, 1, '#2b2d30')
    wall('x', deep, 0, wide, high, m.plaster(accent))
    wall('y', wide, 0, deep, high, m.plaster('#f4f2ee'))
    wall('x', -0.3, 0, wide, high, m.plaster('#f4f2ee'))
    if wood:
        for i in range(60):
            x = 0.05 + i * 0.117
            box(x, deep - 0.05, 0, x + 0.07, deep, high, m.timber('#b08a62', 0.5, 'y'))
    table(2.2, 1.9, 3.7, 1.9 + seats * 1.05 + 0.3, 0.74, top, '#1c1d1f', 0.035)
    for i in range(seats):
        y = 2.55 + i * 1.05
        put(chair, 1.85, y, 90)
        put(chair, 4.05, y, -90)
        if i % 2 == 0:
            put(897, 3.35, y, -90, 0.74)
            put(337, 3.45, y + 0.35, 40, 0.74, paint=m.plain('#f2efe9', 0.2))
        else:
            box(2.35, y - 0.15, 0.74, 2.57, y + 0.15, 0.752, m.plain('#2b3a4a', 0.6), 0.003)
            put(340, 2.65, y + 0.25, 0, 0.74, paint=m.pane('#eef7f7', 0.12))
    put(276, 2.95, 3.6, 0, 0.74)
    put(276, 2.95, 5.2, 30, 0.74)
    box(2.0, deep - 0.1, 1.05, 4.1, deep - 0.05, 2.25, m.plain('#0c0d0f', 0.12), 0.01)
    box(2.03, deep - 0.105, 1.08, 4.07, deep - 0.1, 2.22, m.glow('#2c3f66', 0.8))
    for k, (a, b, colour) in enumerate(((0.3, 1.2, '#ffffff'), (0.3, 0.9, '#a7c1ff'), (0.3, 1.0, '#a7c1ff'), (0.3, 0.75, '#a7c1ff'))):
        box(2.03 + a, deep - 0.107, 1.95 - k * 0.16, 2.03 + b, deep - 0.104, 2.0 - k * 0.16, m.glow(colour, 1.5))
    for k, tall in enumerate((0.25, 0.4, 0.33, 0.55, 0.7)):
        box(3.35 + k * 0.12, deep - 0.107, 1.25, 3.43 + k * 0.12, deep - 0.104, 1.25 + tall, m.glow('#9a7bff', 1.6))
    # the wall to write on
    box(wide - 0.03, 2.4, 0.9, wide, 6.2, 2.3, m.plain('#fbfbfa', 0.08), 0.004)
    for k, (y, z, colour) in enumerate(((2.8, 2.0, '#ffd76b'), (3.1, 2.0, '#ffd76b'), (2.8, 1.7, '#9fd8ff'), (3.1, 1.72, '#ffb0a8'), (3.4, 1.98, '#9fd8ff'), (4.3, 1.9, '#b9e8a6'), (4.6, 1.9, '#ffd76b'), (4.3, 1.6, '#b9e8a6'))):
        box(wide - 0.036, y, z, wide - 0.03, y + 0.2, z + 0.2, m.plain(colour, 0.8))
    for k in range(5):
        tube([(wide - 0.034, 5.1, 2.05 - k * 0.16), (wide - 0.034, 5.5 + (k * 37 % 5) * 0.09, 2.05 - k * 0.16)], 0.006, m.plain('#2b4f9e'))
    # a quiet corner
    put(255, 0.55, 9.3, scale=1.3)
    put(125, 6.4, 9.3, scale=1.45)
    put(908, 6.7, 7.6, -90)
    put(526, 6.65, 7.9, -90, 0.64)
    put(547, 6.65, 7.2, -90, 0.64, paint=m.plain('#f1eee8', 0.2))
    put(259, 6.4, 0.7, scale=1.1)
    for x in (2.55, 3.35):
        box(x - 0.03, 2.2, 2.3, x + 0.03, 6.9, 2.36, m.plain('#f3f3f1'))
        box(x - 0.02, 2.25, 2.295, x + 0.02, 6.85, 2.299, m.glow('#fff6e6', 6))
        for y in (2.8, 6.3):
            tube([(x, y, 2.36), (x, y, high)], 0.003, m.plain('#555555'))
    area(2.95, 4.5, 2.28, 0.9, 4.6, 60, '#fff3e0')
    area(4.5, 5, high - 0.05, 3, 7, 70, '#fff8ee')
    return [
        {'eye': ((5.6, 0.5, 1.45), (2.4, 9.5, 1.35)), 'camera': {'lens': 21}, 'key': 0.62},
        {'eye': ((0.5, 0.6, 1.45), (5.6, 8.0, 1.4)), 'camera': {'lens': 21}, 'key': 0.62},
        {'eye': ((6.2, 8.8, 1.5), (1.2, 1.2, 1.3)), 'camera': {'lens': 21}, 'key': 0.62},
        {'eye': ((1.0, 9.2, 1.5), (6.6, 2.2, 1.4)), 'camera': {'lens': 21}, 'key': 0.62},
    ]


def space_1():
    return room(m.cloth('#8a8f96', 200), '#dfe3e0', m.timber('#c49a6c', 0.3, 'y'), 505, True)


def space_2():
    return room(m.boards('#c9ab86', '#b3946f', 0.14, 1.8), '#40596b', m.plain('#f2f1ee', 0.25), 170, False, 4, 90)
