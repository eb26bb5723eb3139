import materials as m
from building import area, box, bulb, festoon, gradient, lathe, placed, skyline, sun, tube
from furniture import put
from props import bottles, candle, couch, cushion, planter, table, wine

DUSK = ((0.0, '#f7a35c'), (0.07, '#f0876a'), (0.2, '#a9789a'), (0.45, '#4d5f94'), (1.0, '#1c2a55'))


def firebowl(x, y):
    lathe(x, y, 0, [(0.35, 0), (0.55, 0.42), (0.5, 0.42), (0.3, 0.28), (0, 0.28)], m.concrete('#6b6966'))
    for i, (dx, dy, r) in enumerate(((0, 0, 0.1), (0.12, 0.05, 0.07), (-0.1, 0.08, 0.08), (0.03, -0.12, 0.07), (-0.08, -0.08, 0.06))):
        lathe(x + dx, y + dy, 0.3, [(0, 0), (r, 0.08), (r * 0.7, 0.22), (r * 0.2, 0.4 - i * 0.03), (0, 0.44 - i * 0.03)], m.glow('#ff9a3d', 14), 10).visible_shadow = False
    bulb(x, y, 0.75, 60, '#ff9d4a', 0.2, seen=False)


def roof(seed, floor, seat, accent, golden=False):
    gradient(DUSK if not golden else ((0.0, '#ffd9a0'), (0.1, '#f9d7b4'), (0.35, '#a9c3de'), (1.0, '#5d87b8')), 0.55 if not golden else 1.1)
    if golden:
        sun(-38, 12, 4.5, '#ffc27d', 1.5)
    else:
        sun(-25, 5, 0.5, '#ff9a5c', 3)
    skyline(seed, 70, 420, -45, 0.0 if golden else 0.22, (-100, 100), 85, 130, (6, 5))
    wide, deep = 13.0, 11.0
    box(0, 0, -0.3, wide, deep, 0, floor)
    # a low wall with glass above, all around the view
    for a, b in (((0, deep), (wide, deep + 0.2)), ((-0.2, 0), (0, deep + 0.2)), ((wide, 0), (wide + 0.2, deep + 0.2))):
        box(*a, -0.3, *b, 0.45, m.concrete('#8f8b86'))
    box(0, deep + 0.09, 0.45, wide, deep + 0.1, 1.15, m.pane('#eef6f6', 0.06))
    box(-0.1, 0, 0.45, -0.09, deep, 1.15, m.pane('#eef6f6', 0.06))
    for i in range(8):
        tube([(i * wide / 7, deep + 0.1, 0.4), (i * wide / 7, deep + 0.1, 1.18)], 0.02, m.plain('#2a2b2d', 0.3, 0.8))
    tube([(0, deep + 0.1, 1.17), (wide, deep + 0.1, 1.17)], 0.022, m.plain('#2a2b2d', 0.3, 0.8))

    # the lounge
    box(1.4, 5.6, 0, 6.0, 9.6, 0.012, m.cloth('#b9ad9a', 120))
    couch(3.7, 9.3, 2.9, 0, seat)
    couch(1.5, 7.5, 2.3, 90, seat)
    cushion(2.9, 9.1, 0.46, 0.46, 0.42, accent, 8)
    cushion(4.6, 9.1, 0.46, 0.46, 0.42, '#efe6d4', -12)
    cushion(1.75, 7.9, 0.46, 0.46, 0.42, accent, 80)
    put(808, 5.7, 6.9, -70)
    put(808, 4.2, 5.6, 165)
    firebowl(3.8, 7.5)
    box(5.45, 8.9, 0, 5.95, 9.4, 0.45, m.timber('#7d5a3c', 0.5), 0.01)
    candle(5.6, 9.1, 0.45)
    wine(5.8, 9.2, 0.45)
    # the table
    table(8.3, 5.2, 9.3, 8.6, top=m.timber('#a37a52', 0.45, 'y'))
    for i in range(4):
        put(170, 8.0, 5.6 + i * 0.85, 90)
        put(170, 9.6, 5.6 + i * 0.85, -90)
        candle(8.8, 5.75 + i * 0.85, 0.74)
        wine(8.55, 5.6 + i * 0.85, 0.74)
        wine(9.05, 5.7 + i * 0.85, 0.74)
    put(282, 8.8, 6.9, 0, 0.74)
    # the bar
    box(11.0, 3.0, 0, 11.6, 7.0, 1.05, m.boards('#8a6242', '#6f4b30', 0.09, 3), 0.01)
    box(10.85, 2.9, 1.05, 11.75, 7.1, 1.1, m.marble(), 0.006)
    for i in range(4):
        put(495, 10.45, 3.6 + i * 0.95, 90, scale=0.95)
    with placed(11.4, 3.4, 90, 1.1):
        bottles(0, 1.6, 0, 0, seed)
    # plants
    for x0, x1 in ((0.2, 1.2), (6.3, 7.6), (11.4, 12.8)):
        planter(x0, deep - 0.7, x1, deep - 0.15, 0.55)
        put(710, (x0 + x1) / 2, deep - 0.42, 40 * x0, 0.5, (0.55, 0.3, 0.45))
    put(581, 0.6, 4.6, 0, scale=2.4)
    put(581, 7.2, 9.9, 90, 0.0, scale=2.2)
    put(259, 12.4, 8.3, scale=1.4)
    for x in (0.15, 6.8, 12.85):
        for y in (0.4, deep - 0.1):
            tube([(x, y, 0), (x, y, 3.25)], 0.035, m.plain('#1c1c1d', 0.4, 0.6))
    for y0, y1 in ((0.4, deep - 0.1), (deep - 0.1, 0.4), (5.5, 5.5)):
        festoon([(0.15, y0, 3.2), (6.8, (y0 + y1) / 2 + (y0 - y1) * 0.04, 3.2), (12.85, y1, 3.2)], 0.3, 0.5, watts=0 if golden else 26)
    festoon([(0.15, deep - 0.1, 3.2), (6.8, deep - 0.1, 3.2), (12.85, deep - 0.1, 3.2)], 0.25, 0.5, watts=0 if golden else 20)
    area(7, -2, 5, 8, 3, 60 if golden else 130, '#ffd0a0', (0, 0.6, -0.6))
    key = 0.2 if golden else 0.15
    return [
        {'eye': ((8.3, 0.6, 1.6), (3.6, 10, 1.75)), 'camera': {'lens': 20}, 'key': key, 'balance': 0},
        {'eye': ((6.5, 3.9, 1.35), (2.6, 9.2, 1.35)), 'camera': {'lens': 23}, 'key': key, 'balance': 0},
        {'eye': ((6.6, 3.1, 1.5), (10.3, 9.2, 1.5)), 'camera': {'lens': 22}, 'key': key, 'balance': 0},
        {'eye': ((1.0, 2.6, 1.6), (10.5, 8.0, 1.6)), 'camera': {'lens': 21}, 'key': key, 'balance': 0},
    ]


def space_1():
    return roof(11, m.boards('#8d6a4b', '#75553a', 0.14, 2.4, rough=0.5), '#cfc8ba', '#c8693f')


def space_2():
    return roof(23, m.tiles('#b9b3a8', '#8e887d', 0.6, 0.6, rough=0.5), '#5d6f78', '#e3b45a', True)
