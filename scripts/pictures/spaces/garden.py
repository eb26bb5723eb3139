import random

import materials as m
from building import box, festoon, gradient, sheet, sun, tube
from furniture import put
from props import candle, couch, cushion, grass, setting, table, wine


def space_1():
    """A walled garden laid for a long dinner, with a pergola and rows of chairs for a wedding."""
    gradient(((0.0, '#ffe2b5'), (0.1, '#f6dcc4'), (0.35, '#b4cbe0'), (1.0, '#5f8fc4')), 0.9)
    sun(-48, 20, 6, '#ffcf94', 1.0)
    grass(-2, -2, 18, 20, 0.05)
    sheet(-200, -200, 200, 300, -0.12, m.plaster('#6f8a4c', 1.0))
    box(6.2, -2, -0.1, 7.8, 19, 0.03, m.tiles('#cfc4b0', '#a99c86', 0.55, 0.4, 0.5, 0.7, 0.12))
    brick = m.brick('#94604a', '#ad7a60')
    box(-2.3, -2, -0.1, -2, 20, 2.3, brick)
    box(18, -2, -0.1, 18.3, 20, 2.3, brick)
    box(-2.3, 20, -0.1, 18.3, 20.3, 2.3, brick)
    pick = random.Random(5)
    for i in range(13):
        put(763, -1.2 + i * 1.5, 19.3, pick.uniform(-15, 15), 0, (1, 0.9, pick.uniform(0.9, 1.5)))
    for i in range(13):
        put((763, 710)[i % 2], -1.3, -1 + i * 1.6, 90 + pick.uniform(-20, 20), 0, pick.uniform(0.8, 1.15))
        put((710, 763)[i % 2], 17.3, -1 + i * 1.6, 90 + pick.uniform(-20, 20), 0, pick.uniform(0.8, 1.15))
    for number, x, y, s in ((789, 1.0, 17.5, 0.85), (818, 14.5, 17.8, 0.75), (805, 16.0, 9.5, 0.85), (802, 7, 24, 1.2), (789, -5, 12, 1.1), (802, -6, 22, 1.3), (789, 21, 14, 1.1), (802, 22, 22, 1.2), (789, 13, 25, 1.2), (802, -6, 3, 1.2)):
        put(number, x, y, x * 47, 0, s)
    # the pergola with the long table
    wood = m.timber('#8f6a48', 0.55, 'y')
    for x in (0.9, 5.1):
        for y in (4.0, 7.6, 11.2):
            box(x - 0.07, y - 0.07, 0, x + 0.07, y + 0.07, 2.75, wood, 0.008)
        box(x - 0.06, 3.4, 2.75, x + 0.06, 11.8, 2.93, wood, 0.008)
    for i in range(15):
        box(0.4, 3.6 + i * 0.57, 2.93, 5.6, 3.66 + i * 0.57, 3.06, m.timber('#8f6a48', 0.55), 0.005)
    for i in range(6):
        put(710, (0.9, 5.1)[i % 2], 4.0 + (i // 2) * 3.6, i * 70, 2.35, (0.75, 0.75, 0.4))
    table(2.45, 4.3, 3.55, 10.9, top=m.timber('#b08860', 0.5, 'y'))
    box(2.8, 4.25, 0.742, 3.2, 10.95, 0.748, m.cloth('#f4efe4'))
    for i in range(8):
        y = 4.75 + i * 0.82
        put(107, 2.1, y, 90)
        put(107, 3.9, y, -90)
        setting(2.67, y, 0.74, -90, '#c9b7a0')
        setting(3.33, y, 0.74, 90, '#c9b7a0')
        if i % 2:
            put((282, 524, 299, 282)[i // 2], 3.0, y - 0.41, 0, 0.748, 0.75)
        else:
            candle(3.0, y + 0.1, 0.748)
            candle(3.05, y - 0.1, 0.748, 0.07)
    for x in (1.6, 3.0, 4.4):
        festoon([(x, 3.6, 2.9), (x, 7.6, 2.9), (x, 11.7, 2.9)], 0.22, 0.45, watts=7)
    # chairs before an arch
    for row in range(5):
        for k in range(3):
            for side in (-1, 1):
                put(107, 11.2 + side * (0.85 + k * 0.55), 5.6 + row * 1.0, 180)
    box(10.75, 5.0, 0.03, 11.65, 11.6, 0.06, m.cloth('#f4efe6'))
    for x in (10.2, 12.2):
        tube([(x, 11.6, 0), (x, 11.6, 2.5)], 0.035, m.timber('#c8a880'))
        for k in range(6):
            put(763, x, 11.6, 60 * k, 0.1 + 0.42 * k, 0.26, paint=m.plain(('#f6ede6', '#eec9c4', '#5f8a4a')[k % 3], 0.6))
    tube([(10.1, 11.6, 2.5), (12.3, 11.6, 2.5)], 0.035, m.timber('#c8a880'))
    for i in range(7):
        put(763, 10.3 + i * 0.3, 11.55, i * 50, 2.32, 0.3, paint=m.plain(('#f6ede6', '#5f8a4a', '#eec9c4')[i % 3], 0.6))
    # a fountain and a place to sit
    put(287, 7.0, 15.2, 0, 0.03, 1.2)
    couch(13.6, 14.8, 2.2, -20, '#e6dfd0')
    put(808, 15.4, 13.6, -70)
    put(601, 13.9, 13.6, -15)
    cushion(13.2, 14.6, 0.46, 0.44, 0.4, '#c8693f', -10)
    wine(13.9, 13.6, 0.47)
    festoon([(5.1, 11.7, 2.9), (7.2, 15.0, 4.2), (14.5, 17.6, 4.0)], 0.5, 0.5, watts=8)
    look = {'balance': 0.05, 'key': 0.3}
    return [
        {'eye': ((5.0, 1.2, 1.6), (2.2, 11.0, 1.5)), 'camera': {'lens': 22}, **look},
        {'eye': ((9.0, 2.6, 1.55), (11.6, 12.0, 1.6)), 'camera': {'lens': 22}, **look},
        {'eye': ((3.9, 3.3, 1.4), (2.7, 9.0, 1.05)), 'camera': {'lens': 28}, **look},
        {'eye': ((9.2, 9.8, 1.55), (12.8, 16.5, 1.45)), 'camera': {'lens': 22}, **look},
        {'eye': ((8.6, 4.6, 1.6), (5.2, 16.0, 1.7)), 'camera': {'lens': 20}, **look},
    ]
