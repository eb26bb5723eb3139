import math
import random

import materials as m
from building import area, box, lathe, placed, sky, spot, tube, wall
from furniture import put
from props import couch, pendant, stand


def microphone(x, y, turn=0, high=1.5, boom=0.45, z=0.0):
    with placed(x, y, turn, z):
        stand(high, 0.3)
        tube([(0, 0.25, high - 0.1), (0, -boom, high + 0.12)], 0.009, m.plain('#17181a', 0.35, 0.5))
        lathe(0, -boom, high - 0.08, [(0, 0), (0.026, 0.01), (0.028, 0.12), (0.024, 0.19), (0, 0.2)], m.plain('#b9b9b6', 0.25, 0.9))
        tube([(0.09 * math.cos(a), -boom - 0.09, high + 0.03 + 0.09 * math.sin(a)) for a in (k * math.pi / 12 for k in range(24))], 0.005, m.plain('#111111'), True)


def drums(x, y, turn, shell='#7a1f24'):
    """A drum kit; the drummer sits at +y and looks to -y."""
    skin, lacquer, chrome, brass = m.plain('#f1eee6', 0.4), m.plain(shell, 0.15, coat=1.0), m.plain('#d7d7d7', 0.15, 1), m.plain('#c99a3f', 0.25, 1)

    def drum(dx, dy, z, r, h, tilt=0, roll=False):
        with placed(dx, dy, 0, z, 90 if roll else tilt):
            lathe(0, 0, 0, [(r, 0), (r, h)], lacquer, 40)
            for ring in (0, h - 0.02):
                lathe(0, 0, ring, [(r + 0.004, 0), (r + 0.012, 0.01), (r + 0.004, 0.025)], chrome, 40)
            lathe(0, 0, 0, [(0, h), (r, h)], skin, 40)
            lathe(0, 0, 0, [(0, 0.002), (r, 0.002)], skin, 40)

    with placed(x, y, turn):
        drum(0, 0.2, 0.29, 0.28, 0.42, roll=True)
        drum(-0.2, -0.02, 0.62, 0.15, 0.2, 14)
        drum(0.2, -0.02, 0.62, 0.16, 0.22, 14)
        drum(0.55, 0.4, 0.18, 0.2, 0.4)
        drum(-0.45, 0.45, 0.52, 0.18, 0.14, 5)
        for dx, dy, z, r, tilt in ((-0.62, 0.0, 1.12, 0.22, 14), (0.62, -0.02, 1.18, 0.25, 16), (-0.75, 0.5, 0.86, 0.18, 0)):
            tube([(dx, dy, 0), (dx, dy, z)], 0.011, chrome)
            with placed(dx, dy, 0, z, tilt):
                lathe(0, 0, 0, [(0, 0.025), (0.03, 0.022), (0.05, 0.012), (r, 0)], brass, 40)
        lathe(0, 0.85, 0, [(0.02, 0), (0.02, 0.48), (0.17, 0.48), (0.17, 0.55), (0, 0.56)], m.plain('#161616', 0.6))


def slats(x0, x1, y, low, high, colour):
    x = x0
    while x < x1:
        box(x, y - 0.045, low, min(x + 0.055, x1), y, high, m.timber(colour, 0.5, 'y'))
        x += 0.085


def space_1():
    """A control room that looks through glass into the live room."""
    wide, deep, high = 6.6, 6.0, 2.9
    sky('#101014', 0.1)
    dark = m.cloth('#33383d', 150)
    live = 6.5
    box(0, 0, -0.2, wide, deep + live, 0, m.boards('#9a7048', '#7c5836', 0.1, 1.5))
    box(-0.4, -0.4, high, wide + 0.4, deep + live + 0.4, high + 0.2, m.plaster('#3a3d40'))
    wall('y', -0.3, 0, deep + live, high, dark)
    wall('y', wide, 0, deep + live, high, dark)
    wall('x', -0.3, 0, wide, high, dark)
    wall('x', deep, 0, wide, high, m.plaster('#4a3a2e'), [(1.4, 5.2, 1.05, 2.25)], 0.2)
    box(1.4, deep + 0.1, 1.05, 5.2, deep + 0.11, 2.25, m.pane('#f2f8f6', 0.03))
    slats(0.05, 1.4, deep, 0, high, '#a8794e')
    slats(5.2, wide - 0.05, deep, 0, high, '#a8794e')
    wall('x', deep + live, 0, wide, high, m.plaster('#7b4c39'))
    slats(0.3, wide - 0.3, deep + live, 0.1, high, '#b58458')
    # the desk
    pick = random.Random(2)
    wood = m.timber('#6b4429', 0.35)
    box(1.5, 4.1, 0.62, 5.1, 5.2, 0.7, m.plain('#1b1c1e', 0.4), 0.01)
    for x in (1.42, 5.02):
        box(x, 4.0, 0.0, x + 0.12, 5.3, 0.95, wood, 0.01)
    with placed(3.3, 4.1, 0, 0.72, 9):
        box(-1.75, 0, 0, 1.75, 0.95, 0.04, m.plain('#2a2d31', 0.4), 0.004)
        knobs = [m.plain(c, 0.35) for c in ('#d8d8d4', '#c9483b', '#3f76b5', '#e0b23c', '#20262b')]
        for i in range(34):
            x = -1.66 + i * 0.1
            for j in range(7):
                lathe(x, 0.4 + j * 0.072, 0.04, [(0.013, 0), (0.011, 0.018), (0, 0.018)], knobs[(j + i // 8) % 5], 10)
            at = pick.uniform(0.07, 0.3)
            box(x - 0.003, 0.05, 0.04, x + 0.003, 0.34, 0.042, m.plain('#0a0a0a'))
            box(x - 0.016, at, 0.042, x + 0.016, at + 0.035, 0.058, m.plain('#e8e6e0', 0.4), 0.003)
            if pick.random() < 0.6:
                box(x - 0.01, 0.36, 0.04, x + 0.01, 0.372, 0.046, m.glow(pick.choice(('#5dff8a', '#ffb13d', '#ff5d4a')), 5))
    for x, turn in ((1.9, 15), (4.7, -15)):
        put(43, x, 5.35, turn, 0.95, 0.95)
        box(x - 0.14, 5.2, 0.7, x + 0.14, 5.5, 0.95, m.plain('#141517'), 0.005)
    for x in (2.85, 3.75):
        with placed(x, 5.3, 0, 0.82):
            box(-0.4, 0, 0.05, 0.4, 0.03, 0.52, m.plain('#101113', 0.2), 0.006)
            box(-0.38, -0.003, 0.07, 0.38, 0, 0.5, m.glow('#1b2230', 0.5))
            for row in range(7):
                a = -0.36
                while a < 0.34:
                    b = min(0.37, a + pick.uniform(0.05, 0.22))
                    box(a, -0.005, 0.09 + row * 0.057, b - 0.008, -0.003, 0.135 + row * 0.057, m.glow(('#5aa0ff', '#b07cff', '#4cd6a0', '#ffb84d', '#ff7a6b', '#5ad1e0', '#9ad45a')[row], 0.35))
                    a = b + pick.choice((0, 0, 0.06))
    put(471, 3.3, 3.45, 180, paint=m.cloth('#24272b'))
    put(471, 4.4, 3.3, 200, paint=m.cloth('#24272b'))
    couch(3.2, 0.6, 2.4, 180, '#6a5546')
    put(196, 3.2, 1.75, scale=0.8)
    box(1.9, 1.1, 0, 4.7, 3.4, 0.012, m.rug('#8d4a3a', '#6d2f2a', '#d9bd8f'))
    put(255, 0.6, 0.6, scale=1.2)
    for k, y in enumerate((1.5, 2.9, 4.3)):
        for x0, x1 in ((0, 0.07), (wide - 0.07, wide)):
            box(x0, y - 0.55, 0.8, x1, y + 0.55, 2.2, m.cloth(('#a65a3c', '#4d6f73', '#b98f4c')[k], 150), 0.02)
    for k in range(3):
        put(75, 0.3, 5.3 - k * 0.45, 80, 0.02, paint=m.plain(('#8a3f1d', '#1f2d3d', '#c9a15a')[k], 0.15, coat=1.0))
    # the live room
    box(0.8, deep + 3.2, 0, 3.7, deep + 5.6, 0.012, m.rug('#8d4a3a', '#6d2f2a', '#d9bd8f'))
    drums(2.2, deep + 4.3, 10)
    put(29, 5.0, deep + 4.4, -70)
    microphone(3.6, deep + 2.3, 0)
    microphone(4.3, deep + 3.6, 60, 1.3)
    microphone(1.1, deep + 3.4, -40, 1.5)
    put(42, 6.0, deep + 1.4, -90, 0, 2.4)
    put(75, 5.9, deep + 2.1, -90, paint=m.plain('#8a3f1d', 0.15, coat=1.0))
    put(41, 3.4, deep + 1.6, 180)
    for x, y in ((2.0, deep + 3.2), (4.6, deep + 3.2), (3.3, deep + 5.3)):
        pendant(x, y, 2.25, high, '#1a1b1c', 0.2, 35, 'bell', '#ffc48a')
    area(3.3, 3.2, high - 0.05, 4, 3, 45, '#ffd0a0')
    area(3.3, deep + 3.4, high - 0.05, 4, 4, 70, '#ffd6ac')
    area(0.15, 3, 0.1, 0.1, 5, 10, '#8a5cff', (0.3, 0, 1))
    area(wide - 0.15, 3, 0.1, 0.1, 5, 10, '#8a5cff', (-0.3, 0, 1))
    spot(3.3, 2.5, high - 0.05, 60, (0, 0.6, -1), '#ffe3c0', 70)
    look = {'key': 0.13, 'balance': 0.2}
    return [
        {'eye': ((4.9, 0.9, 1.5), (3.0, 6.0, 1.35)), 'camera': {'lens': 20}, **look},
        {'eye': ((5.9, deep + 0.6, 1.5), (2.3, deep + 5.4, 1.15)), 'camera': {'lens': 20}, **look},
        {'eye': ((3.3, 2.7, 1.45), (3.3, 6.0, 1.3)), 'camera': {'lens': 25}, **look},
        {'eye': ((0.7, 5.3, 1.5), (4.6, 0.5, 1.2)), 'camera': {'lens': 20}, **look},
    ]
