import bpy

from mathutils import Matrix

import materials as m
from building import area, ball, box, bulb, link, placed, sky, spot, wall
from furniture import put
from props import curtain


def row_seat(colour):
    """One folding seat, kept as parts that are laid out many times."""
    before = set(bpy.data.objects)
    stuff = m.cloth(colour, 200, 0.8)
    box(-0.25, -0.25, 0.36, 0.25, 0.22, 0.48, stuff, 0.04)
    with placed(0, 0.22, 0, 0.4, -12):
        box(-0.25, 0, 0, 0.25, 0.1, 0.62, stuff, 0.045)
        box(-0.25, 0.1, -0.05, 0.25, 0.12, 0.6, m.timber('#4a2c1a', 0.3))
    for x in (-0.28, 0.28):
        box(x - 0.03, -0.2, 0, x + 0.03, 0.2, 0.6, m.plain('#1f1714', 0.4), 0.008)
        box(x - 0.04, -0.24, 0.6, x + 0.04, 0.2, 0.64, m.timber('#6b4429', 0.3), 0.01)
    return [thing for thing in bpy.data.objects if thing not in before]


def space_1():
    """A small theatre: red rows that rise towards the back, a stage with a velvet curtain."""
    wide, deep, high = 13.0, 19.0, 7.0
    sky('#0e0d10', 0.05)
    paint = m.plaster('#5e2a2a')
    box(0, 0, -0.2, wide, deep, 0, m.cloth('#57201f', 150))
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#ded6c6'))
    wall('y', -0.3, 0, deep, high, paint)
    wall('y', wide, 0, deep, high, paint)
    wall('x', -0.3, 0, wide, high, paint)
    gold = m.plain('#b98f45', 0.3, 0.9)
    # the stage looks to -y
    box(0, 14.2, 0, wide, deep, 1.0, m.boards('#8a6040', '#6f4a2f', 0.13, 3, turn=1.5708, rough=0.25))
    wall('x', 14.8, 0, wide, high, m.plaster('#d9cfbb'), [(2.2, 10.8, 1.0, 5.6)], 0.35)
    for a, b in (((2.0, 1.0), (2.2, 5.8)), ((10.8, 1.0), (11.0, 5.8))):
        box(a[0], 14.7, a[1], b[0], 14.85, b[1], gold, 0.02)
    box(2.0, 14.7, 5.6, 11.0, 14.85, 5.85, gold, 0.02)
    curtain(2.2, 4.2, 15.5, 1.0, 5.7, '#8e1a22', 12, 0.11)
    curtain(8.8, 10.8, 15.5, 1.0, 5.7, '#8e1a22', 12, 0.11)
    curtain(2.2, 10.8, 15.35, 4.7, 5.7, '#8e1a22', 46, 0.09)
    curtain(2.2, 10.8, 18.6, 1.0, 5.7, '#23283c', 40, 0.1)
    put(29, 5.2, 17.0, 15, 1.0)
    put(158, 6.2, 16.7, 70, 1.0)
    put(138, 8.0, 16.8, -20, 1.0)
    put(186, 8.9, 16.6, 0, 1.0)
    seat = row_seat('#a3222b')
    for row in range(11):
        y, z = 12.2 - row * 0.98, max(0, row - 2) * 0.2
        if z:
            box(0, 0, z - 0.2, wide, y + 0.5, z, m.cloth('#57201f', 150))
        for k in range(20):
            x = 0.95 + k * 0.57 + (0.55 if k > 9 else 0)
            for part in seat:
                copy = link(part.copy())
                copy.matrix_basis = Matrix.Translation((x, y, z)) @ Matrix.Rotation(3.14159, 4, 'Z') @ part.matrix_basis
    for part in seat:
        part.hide_render = True
    for x, turn in ((0.02, 90), (wide - 0.02, -90)):
        for i in range(4):
            y = 2.4 + i * 3.3
            box(x - 0.04, y - 1.25, 2.2, x + 0.04, y + 1.25, 5.2, m.plaster('#7a3733'), 0.01)
            box(x - 0.06, y + 1.35, 0, x + 0.06, y + 1.6, high, m.plaster('#d9cfbb'), 0.01)
            inward = 0.2 if turn == 90 else -0.2
            for dz in (0, 0.28):
                ball(x + inward, y, 3.4 + dz, 0.09, m.glow('#ffc27d', 7)).visible_shadow = False
            bulb(x + inward * 2, y, 3.5, 45, '#ffb870', 0.2, seen=False)
    put(525, 6.5, 7.4, 0, high - 2.7, 1.5)
    bulb(6.5, 7.4, high - 1.9, 420, '#ffcf96', 0.6, seen=False)
    for x in (3.8, 6.5, 9.2):
        spot(x, 10, high - 0.2, 900, (0, 1, -0.72), '#ffe0b5', 34)
    spot(3.0, 16, 5.5, 500, (0.4, 0.3, -1), '#8f6bff', 70)
    spot(10.0, 16, 5.5, 500, (-0.4, 0.3, -1), '#ff7f5c', 70)
    area(6.5, 16.8, 5.6, 6, 2, 180, '#ffe6c4')
    look = {'key': 0.11, 'balance': 0.4}
    return [
        {'eye': ((6.5, 1.2, 3.1), (6.5, 16, 2.7)), 'camera': {'lens': 21}, **look},
        {'eye': ((1.2, 5.0, 2.2), (9.0, 16, 2.3)), 'camera': {'lens': 21}, **look},
        {'eye': ((7.6, 14.4, 2.7), (5.6, 2.0, 2.3)), 'camera': {'lens': 20}, **look},
        {'eye': ((9.6, 10.9, 1.3), (5.5, 17, 2.3)), 'camera': {'lens': 23}, **look},
    ]
