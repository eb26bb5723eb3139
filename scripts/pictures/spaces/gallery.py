import math

import materials as m
from building import area, ball, box, lathe, sky, skyline, sun, tube, wall, window
from props import framed, tracks


def ring(x, y, z, radius, thick, material):
    """A standing ring on its plinth."""
    tube([(x + radius * math.cos(a), y, z + radius + thick + radius * math.sin(a)) for a in (k * math.pi / 20 for k in range(40))], thick, material, True)


def space_1():
    """White walls, a polished floor and a street front."""
    wide, deep, high = 9.0, 13.0, 4.0
    white = m.plaster('#f7f6f3', 0.1)
    sky('city', 2.8, 100)
    sun(-155, 35, 5)
    box(0, 0, -0.2, wide, deep, 0, m.concrete('#bcb9b4', 0.25, 0.4))
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#f2f1ee', 0.1))
    wall('y', -0.3, 0, deep, high, white)
    wall('y', wide, 0, deep, high, white)
    wall('x', deep, 0, wide, high, white, [(3.4, 5.6, 0, 3.0)])
    box(2, deep + 0.3, -0.2, 7, deep + 5, 0, m.concrete('#bcb9b4', 0.25, 0.4))
    wall('x', deep + 5, 1, 8, high, m.plaster('#2d4a63'))
    wall('y', 1.7, deep + 0.65, deep + 5, high, white)
    wall('y', 7, deep + 0.65, deep + 5, high, white)
    box(1.7, deep + 0.3, high, 7.3, deep + 5, high + 0.1, white)
    framed(4.5, deep + 5, 1.7, 1.7, 1.9, 44, 0, '#f4f1ea', ('#f3e3c3', '#d65a3a', '#22303f'))
    area(4.5, deep + 3, high - 0.1, 2, 2, 90, '#fff2df')
    wall('x', -0.3, 0, wide, high, white, [(0.6, 8.4, 0.3, 3.5)])
    window('x', -0.15, 0.6, 8.4, 0.3, 3.5, 4, 1, '#1e2022', portal=1)
    skyline(31, 45, 110, -0.5, 0, (120, 240), 40, 30, (4, 0))
    palettes = (('#f2e8d8', '#27405c', '#e0683e'), ('#eee7dc', '#4c6b4f', '#e7b04a'), ('#f4ece4', '#8e2f3c', '#1e2b36'), ('#efe9e0', '#2b2b2f', '#c9a25a'))
    for i in range(3):
        framed(0, 2.6 + i * 3.7, 1.75, 2.2 - 0.3 * (i % 2), 1.7 + 0.3 * (i % 2), 51 + i, 90, '#f4f1ea' if i % 2 else '#1b1b1c', palettes[i])
        framed(wide, 2.2 + i * 3.9, 1.75, 1.5 + 0.4 * (i % 2), 2.0, 61 + i, -90, '#1b1b1c' if i % 2 else '#c9a77c', palettes[3 - i])
    for x in (1.6, 7.3):
        framed(x, deep, 1.75, 1.5, 1.9, 70 + int(x), 0, '#1b1b1c', palettes[int(x) % 4])
    box(2.5, 7.2, 0, 2.95, 7.65, 1.0, m.plain('#f4f3f0', 0.5), 0.004)
    ring(2.72, 7.42, 1.0, 0.26, 0.05, m.plain('#c69b52', 0.2, 1))
    box(6.2, 4.4, 0, 6.65, 4.85, 0.9, m.plain('#f4f3f0', 0.5), 0.004)
    lathe(6.42, 4.62, 0.9, [(0, 0), (0.13, 0), (0.2, 0.16), (0.12, 0.34), (0.05, 0.42), (0.09, 0.55), (0.07, 0.55)], m.plain('#29506b', 0.12, coat=0.5))
    box(5.9, 9.6, 0, 6.4, 10.1, 0.7, m.plain('#f4f3f0', 0.5), 0.004)
    for k, r in enumerate((0.2, 0.15, 0.1)):
        ball(6.15, 9.85, 0.7 + (0.2, 0.55, 0.8)[k], r, m.marble('#d9d3c8', '#7a746a', 0.2), 24)
    box(3.5, 6.0, 0.36, 5.3, 6.55, 0.46, m.timber('#b98e61', 0.35), 0.01)
    for x in (3.7, 5.1):
        box(x - 0.03, 6.05, 0, x + 0.03, 6.5, 0.36, m.plain('#1b1c1d', 0.4))
    tracks(1.0, 12.0, 2.3, high, 6, (-1, 0, -0.95), 55, 60, length='y')
    tracks(1.0, 12.0, 6.7, high, 6, (1, 0, -0.95), 55, 60, length='y')
    area(4.5, 6.5, high - 0.05, 3, 11, 160, '#fffaf2')
    return [
        {'eye': ((4.6, 0.6, 1.55), (4.4, 12, 1.7)), 'camera': {'lens': 20}, 'key': 0.8},
        {'eye': ((7.6, 1.2, 1.5), (0.8, 9.5, 1.65)), 'camera': {'lens': 22}, 'key': 0.8},
        {'eye': ((1.2, 11.6, 1.5), (7.2, 1.0, 1.65)), 'camera': {'lens': 21}, 'key': 0.75},
        {'eye': ((1.3, 4.2, 1.5), (8.6, 8.6, 1.6)), 'camera': {'lens': 24}, 'key': 0.8},
    ]
