import math

import materials as m
from building import area, box, lathe, placed, sky, sun, wall
from furniture import put
from props import bottles, candle, setting, wine


def cocktail(x, y, z, colour, garnish='#f2b632', kind='coupe'):
    glass = m.pane('#fbfdfd', 0.16)
    if kind == 'coupe':
        lathe(x, y, z, [(0.036, 0), (0.005, 0.005), (0.004, 0.085), (0.03, 0.098), (0.05, 0.12), (0.052, 0.145)], glass, 32)
        lathe(x, y, z, [(0.0, 0.09), (0.028, 0.1), (0.048, 0.122), (0.049, 0.134), (0, 0.134)], m.plain(colour, 0.06, coat=1.0), 32)
        top = 0.136
    else:
        lathe(x, y, z, [(0, 0.002), (0.036, 0.002), (0.04, 0.1), (0.038, 0.1), (0.035, 0.01)], glass, 32)
        lathe(x, y, z, [(0, 0.012), (0.034, 0.012), (0.037, 0.075), (0, 0.075)], m.plain(colour, 0.06, coat=1.0), 32)
        box(x - 0.018, y - 0.016, z + 0.058, x + 0.014, y + 0.016, z + 0.088, m.plain('#f6fafa', 0.05, coat=1.0), 0.004)
        top = 0.1
    with placed(x + 0.03, y - 0.01, 30, z + top, 70):
        lathe(0, 0, 0, [(0, 0), (0.022, 0), (0.022, 0.004), (0, 0.004)], m.plain(garnish, 0.35), 24)
        lathe(0, 0, 0.0045, [(0, 0), (0.018, 0)], m.plain('#f8e08c', 0.3), 24)


def space_1():
    """Cocktails on a marble bar, bottles out of focus behind."""
    sky('#2a2030', 0.25)
    box(-2, -1, -0.06, 3, 0.8, 0, m.marble('#f1efeb', '#a39a90', 0.08), 0.01)
    wall('x', 1.9, -3, 4, 3, m.plaster('#1f3a38'))
    for z in (0.05, 0.5, 0.95):
        box(-2, 1.6, z - 0.03, 3, 1.9, z, m.timber('#6b4429', 0.3))
        bottles(-1.9, 2.9, 1.72, z, int(z * 10) + 2)
        area(0.5, 1.6, z + 0.42, 4.5, 0.05, 5, '#ffbe78', (0, 0.3, -1))
    cocktail(-0.26, 0.05, 0, '#c9352b', '#e8823c')
    cocktail(-0.06, -0.12, 0, '#e9a23a')
    cocktail(0.13, 0.1, 0, '#b3336b', '#7fb04a', 'rocks')
    cocktail(0.3, -0.06, 0, '#d9652b', '#f08a30', 'rocks')
    cocktail(0.48, 0.16, 0, '#e7d9a2', '#8fbf52')
    put(494, -0.62, 0.32, 0, 0, 0.9)
    candle(0.75, 0.3, 0)
    area(-1.2, -0.9, 1.3, 1.0, 0.8, 22, '#fff0dd', (0.8, 0.7, -0.9))
    area(1.4, 0.4, 1.1, 0.5, 0.5, 8, '#ffb36b', (-1, -0.3, -0.8))
    return [{'eye': ((0.02, -0.98, 0.34), (0.1, 0.05, 0.085)), 'camera': {'lens': 50, 'stop': 2.2, 'focus': 1.0, 'level': False}, 'key': 0.2, 'balance': 0.2}]


def space_2():
    """A generous table from above."""
    sky('city', 1.0)
    sun(-60, 42, 3.5)
    box(-2, -2, -0.05, 2, 2, 0, m.boards('#a87b52', '#8d6340', 0.18, 3))
    put(780, -0.22, 0.12, 0, 0, 1.15)
    put(779, 0.5, 0.34, 30, 0, 0.9)
    put(193, 0.22, -0.1, 24)
    put(89, 0.2, -0.09, 40, 0.04, 1.15)
    put(209, 0.42, -0.2, 30, 0.042)
    for x, y, turn in ((-0.5, -0.38, 0), (0.02, -0.46, 0), (0.58, -0.42, 0), (-0.62, 0.52, 180), (0.05, 0.6, 180), (0.92, 0.62, 180)):
        setting(x, y, 0, turn, '#c8b8a0', False)
        if x != 0.02:
            wine(x + (0.16 if turn == 0 else -0.16), y + (0.2 if turn == 0 else -0.2), 0)
    put(630, -0.02, 0.34, 40, 0.01, 1.0)
    lathe(-0.02, 0.34, 0, [(0, 0.003), (0.17, 0.003), (0.22, 0.02), (0.222, 0.022), (0.17, 0.008), (0, 0.008)], m.plain('#2f3f3d', 0.2), 40)
    for x, y in ((-0.62, 0.14), (0.82, 0.02)):
        candle(x, y, 0)
    put(299, -0.9, 0.3, 0, 0, 0.8)
    area(-1.5, 1.0, 2.0, 1.5, 1.5, 30, '#fff3e2', (0.8, -0.5, -1))
    return [{'eye': ((0.1, -1.15, 1.25), (0.08, 0.06, 0)), 'camera': {'lens': 34, 'stop': 5.6, 'level': False}, 'key': 0.26, 'balance': 0.2}]


def space_3():
    """Coffee and cakes by a window."""
    sky('city', 1.6)
    sun(-75, 26, 4, '#ffe0b8')
    box(-2, -1, -0.05, 2, 0.9, 0, m.timber('#c39a6d', 0.35), 0.01)
    wall('x', 2.6, -3, 4, 3, m.plaster('#dfe6df'))
    put(255, 1.5, 2.2, 0, -0.6, 1.2)
    put(536, -0.14, -0.08, 30, 0, 1.05, paint=m.plain('#f3efe8', 0.15))
    put(8, 0.16, -0.16, -30, 0, 1.1)
    put(265, 0.42, 0.18, 20)
    lathe(-0.2, 0.3, 0, [(0.07, 0), (0.02, 0.01), (0.018, 0.1), (0.17, 0.115), (0.17, 0.125), (0, 0.125)], m.plain('#f4f2ee', 0.15), 40)
    for k in range(7):
        r, a = (0, 0) if k == 6 else (0.11, math.radians(60 * k))
        put(141, -0.2 + r * math.cos(a), 0.3 + r * math.sin(a), 50 * k, 0.125, 1.05)
    put(141, 0.36, -0.1, 10, 0, 1.1)
    put(282, 0.8, 0.5, 0, 0, 0.8)
    area(-1.4, -0.4, 1.2, 1.2, 1.2, 16, '#fff5e8', (1, 0.3, -0.8))
    return [{'eye': ((0.04, -0.95, 0.42), (0.05, 0.12, 0.09)), 'camera': {'lens': 42, 'stop': 2.8, 'focus': 0.95, 'level': False}, 'key': 0.33, 'balance': 0.2}]
