import materials as m
from building import area, box, bulb, lathe, placed, sky, sun, tube, wall, window
from furniture import put
from props import cyclorama, framed, softbox, stand


def backdrop(x, y, wide, colour, turn=0, high=2.7, run=2.6):
    """Paper from a roll, hung between two stands and drawn out over the floor."""
    with placed(x, y, turn):
        for side in (-1, 1):
            with placed(side * (wide / 2 + 0.12), 0.12):
                stand(high + 0.05, 0.35)
        tube([(-wide / 2 - 0.15, 0.1, high), (wide / 2 + 0.15, 0.1, high)], 0.035, m.plain('#d8d3c8', 0.7))
        cyclorama(-wide / 2, wide / 2, 0.06, run, high, 0.5, colour)


def camera_on_tripod(x, y, turn):
    with placed(x, y, turn):
        stand(1.35, 0.45, 0.015)
        box(-0.07, -0.05, 1.36, 0.07, 0.05, 1.46, m.plain('#141414', 0.5), 0.012)
        tube([(0, 0.04, 1.41), (0, 0.2, 1.41)], 0.042, m.plain('#101010', 0.35))
        tube([(0, 0.2, 1.41), (0, 0.205, 1.41)], 0.036, m.plain('#28304a', 0.05))


def studio(floor, white, paper, dark=False):
    wide, deep, high = 10.0, 12.0, 4.2
    sky('city', 3.0, 40)
    sun(-70, 30, 4)
    box(0, 0, -0.2, wide, deep, 0, floor)
    box(-0.3, -0.3, high, wide + 0.3, deep + 0.3, high + 0.2, m.plaster('#2a2b2d' if dark else white))
    openings = [(1.0, 3.2, 1.0, 3.5), (3.8, 6.0, 1.0, 3.5)]
    wall('y', -0.3, 0, deep, high, m.plaster(white), openings)
    for a, b, low, top in openings:
        window('y', -0.2, a, b, low, top, 3, 4, '#2a2b2d')
    wall('x', deep, 0, wide, high, m.plaster(white))
    wall('y', wide, 0, deep, high, m.brick('#f1efea', '#f6f4f0', '#e9e6df', worn=0.25) if not dark else m.plaster('#3b3d40'))
    wall('x', -0.3, 0, wide, high, m.plaster(white))
    cyclorama(0.5, 6.6, deep - 0.05, 5.0, 3.9, 1.0)
    for x in (2.0, 5.0, 8.0):
        tube([(x, 0, high - 0.35), (x, deep, high - 0.35)], 0.02, m.plain('#8f9294', 0.35, 0.6))
    for y in (5.5, 9.0):
        tube([(0, y, high - 0.3), (wide, y, high - 0.3)], 0.02, m.plain('#8f9294', 0.35, 0.6))

    softbox(1.2, 9.4, 75, 2.2, 0.9, 1.3, 160)
    softbox(6.2, 9.0, -70, 2.3, 0.9, 1.3, 130)
    softbox(6.9, 10.9, -50, 2.5, 0.35, 1.4, 40)
    put(138, 3.4, 9.9, 12, 0.012, paint=m.cloth(paper))
    lathe(4.5, 10.1, 0.012, [(0, 0), (0.3, 0), (0.3, 0.62), (0, 0.62)], m.plain('#efe6da', 0.6), 48)
    put(484, 4.5, 10.1, 0, 0.63)
    lathe(2.45, 10.3, 0.012, [(0, 0), (0.36, 0), (0.36, 0.3), (0, 0.3)], m.plain('#e4cdbb', 0.6), 48)
    put(276, 2.45, 10.3, 0, 0.31, 2.2)
    camera_on_tripod(3.6, 5.6, 0)
    put(167, 4.4, 5.3, 0, 0, (1, 1, 0.75))
    for x, colour in ((7.1, '#f2f1ee'), (7.75, '#131313')):
        with placed(x, 11.4, 12):
            box(0, 0, 0, 0.6, 0.04, 2.4, m.plain(colour, 0.8))

    backdrop(8.6, 6.2, 1.9, paper, -90, 2.7, 2.2)
    put(78, 7.4, 6.2, -90)
    # the styling corner
    put(759, 9.3, 2.6, -90)
    for i, colour in enumerate(('#c96f4a', '#e8e0d0', '#33475b', '#7d8f69', '#1b1b1c', '#d9b26a', '#8c3b3b')):
        box(9.05, 2.18 + i * 0.13, 0.45, 9.5, 2.24 + i * 0.13, 1.2, m.cloth(colour), 0.02)
    box(8.9, 0.0, 0.72, 9.98, 1.6, 0.76, m.timber('#caa67c', 0.4, 'y'), 0.005)
    box(9.93, 0.25, 1.0, 9.97, 1.35, 1.95, m.plain('#dfe4e6', 0.02, 1.0))
    for i in range(5):
        for y in (0.2, 1.4):
            bulb(9.92, y, 1.02 + i * 0.22, 1.4, '#ffe3bd', 0.035, seen=True)
    put(185, 8.6, 0.8, 90)
    put(139, 5.4, 0.75, 180, paint=m.cloth('#9aa39a'))
    put(255, 7.0, 0.7, scale=1.2)
    put(259, 0.6, 6.7, scale=1.15)
    put(609, 8.0, 9.3, 30)
    framed(4.9, 0.0, 2.2, 1.3, 0.95, 8, 180, '#ffffff')
    area(5, 4, high - 0.5, 5, 5, 150, '#fffaf2')
    return [
        {'eye': ((4.4, 3.2, 1.45), (3.5, 11, 1.5)), 'camera': {'lens': 21}, 'key': 0.65},
        {'eye': ((0.9, 3.0, 1.5), (6.3, 10, 1.45)), 'camera': {'lens': 21}, 'key': 0.62},
        {'eye': ((4.2, 4.1, 1.4), (9.6, 4.6, 1.4)), 'camera': {'lens': 22}, 'key': 0.62},
        {'eye': ((3.9, 8.3, 1.55), (5.9, 0.5, 1.35)), 'camera': {'lens': 21}, 'key': 0.62},
    ]


def space_1():
    return studio(m.concrete('#b5b3af', 0.35, 0.3), '#f4f3f0', '#d9a18f')


def space_2():
    return studio(m.boards('#cdb394', '#b89a78', 0.12, 1.6), '#f1eee8', '#7f9c8b')
