import materials as m
from building import area, box, sky, skyline, sun, tube, wall, window
from furniture import put
from props import couch, cushion, framed, pendant, table


def loft(masonry, floor, white, beams, seat, rug, art, shade):
    """Tall steel windows on the left, a sofa corner at the back and a long table in front."""
    wide, deep, high = 9.0, 13.0, 4.3
    sky('city', 3.2, 200)
    sun(-66, 34, 9)
    skyline(4, near=70, far=260, ground=-40, arc=(-150, -30), centre=(0, 6))
    box(0, 0, -0.2, wide, deep, 0, floor)
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster(white))
    openings = [(0.9 + i * 3.05, 3.4 + i * 3.05, 0.55, 3.75) for i in range(4)]
    wall('y', -0.4, 0, deep, high, masonry, openings, 0.4)
    for a, b, low, top in openings:
        window('y', -0.3, a, b, low, top, 4, 5)
        box(-0.4, a, low - 0.04, 0.06, b, low, m.concrete('#c9c5bd'))
    wall('x', deep, 0, wide, high, masonry)
    wall('y', wide, 0, deep, high, m.plaster(white))
    wall('x', -0.3, 0, wide, high, m.plaster(white))
    for y in (2.0, 5.1, 8.2, 11.3):
        box(0, y - 0.13, high - 0.36, wide, y + 0.13, high, m.timber(beams, 0.6, 'x'))
    tube([(1.1, 0, 3.7), (1.1, deep, 3.7)], 0.1, m.plain('#b8babb', 0.3, 0.9))

    box(0.9, 7.7, 0, 4.9, 11.3, 0.015, rug)
    couch(2.9, 11.7, 2.7, 0, seat)
    cushion(1.95, 11.45, 0.46, 0.46, 0.42, '#c8693f', 12)
    cushion(3.85, 11.45, 0.46, 0.46, 0.42, '#e3d9c4', -10)
    put(294, 0.95, 9.3, 115)
    put(138, 5.2, 9.4, -75)
    put(196, 2.9, 9.8)
    put(183, 2.6, 9.8, 20, 0.45)
    put(276, 3.2, 9.85, 0, 0.45)
    put(259, 0.6, 12.4, scale=1.2)
    put(255, 5.2, 12.4, scale=1.25)
    put(880, 4.65, 12.6)
    for i, x in enumerate((2.1, 3.7)):
        framed(x, deep, 2.15, 1.25, 1.55, i + art)
    for y in (8.2, 9.1, 10.0):
        put(389, 8.8, y, -90)
    put(125, 8.3, 11.9, scale=1.35)
    put(224, 8.65, 6.2, -90)

    table(5.2, 2.6, 6.3, 6.4)
    for i in range(4):
        put(170, 4.95, 3.1 + i * 0.93, 90)
        put(170, 6.55, 3.1 + i * 0.93, -90)
    put(299, 5.75, 4.6, 0, 0.74)
    put(494, 5.75, 3.7, 0, 0.74)
    for y in (3.3, 4.5, 5.7):
        pendant(5.75, y, 1.85, high, shade, 0.2, 14)
    area(5, 1.5, 4.0, 5, 2, 110, '#fff1de')
    area(6, 9.5, 4.0, 3, 3, 60, '#fff1de')
    return [
        {'eye': ((7.9, 0.5, 1.45), (2.2, 10, 1.6)), 'camera': {'lens': 20}},
        {'eye': ((5.6, 6.6, 1.3), (2.4, 12.0, 1.35)), 'camera': {'lens': 22}},
        {'eye': ((1.0, 0.7, 1.5), (7.0, 8.0, 1.5)), 'camera': {'lens': 21}},
        {'eye': ((7.6, 12.3, 1.5), (3.0, 2.2, 1.6)), 'camera': {'lens': 20}},
    ]


def space_1():
    return loft(m.brick('#7d4a38', '#9c6049'), m.boards('#b9906a', '#94704e', 0.16, 2.2, turn=1.5708), '#f2efe9', '#5d3f28',
                '#77807c', m.rug('#b7a78f', '#a5937a', '#5d6a70'), 1, '#17181a')


def space_2():
    return loft(m.brick('#f1efea', '#f6f4f0', '#e9e6df', worn=0.25), m.concrete('#b1aeaa', 0.35, 0.3), '#f5f3ef', '#caa983',
                '#c9a27c', m.rug('#c9bda8', '#b9ab94', '#8a6a58'), 5, '#e8e4da')
