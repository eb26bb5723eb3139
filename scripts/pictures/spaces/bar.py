import materials as m
from building import area, ball, box, bulb, placed, sky, spot, tube, wall
from furniture import put
from props import bottles, candle, couch, curtain, framed, pendant, stand, wine


def space_1():
    """A basement cocktail bar with a long lit back bar and a corner for a pianist."""
    wide, deep, high = 7.5, 12.0, 3.1
    sky('#1a1a22', 0.1)
    green = m.plaster('#1f3a38')
    box(0, 0, -0.2, wide, deep, 0, m.boards('#6d4a31', '#54371f', 0.09, 0.6, rough=0.28))
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#1b2a2a'))
    wall('y', -0.3, 0, deep, high, m.brick('#6b3f31', '#84503d'))
    wall('y', wide, 0, deep, high, green)
    wall('x', deep, 0, wide, high, green)
    wall('x', -0.3, 0, wide, high, green)
    # the counter on the right
    box(4.9, 2.0, 0, 5.45, 9.2, 1.08, m.boards('#4c2f1d', '#3b2416', 0.12, 3, turn=1.5708, rough=0.25))
    box(4.75, 1.9, 1.08, 5.55, 9.3, 1.13, m.marble('#23302c', '#9db0a5'), 0.008)
    tube([(4.78, 2.0, 0.2), (4.78, 9.2, 0.2)], 0.022, m.plain('#b98a44', 0.25, 1))
    for i in range(7):
        put(495, 4.35, 2.6 + i * 1.0, 90)
        if i % 2:
            put(264, 5.05, 2.6 + i, z=1.13, paint=m.pane('#f3faf9', 0.15))
            candle(5.3, 2.9 + i, 1.13)
        else:
            wine(5.1, 2.7 + i, 1.13)
    for z in (1.15, 1.6, 2.05, 2.5):
        box(wide - 0.3, 1.8, z - 0.03, wide, 9.4, z, m.timber('#5a3a24', 0.3, 'y'))
        with placed(wide - 0.15, 1.9, 90, z):
            bottles(0, 7.4, 0, 0, int(z * 10))
        area(wide - 0.26, 5.6, z + 0.42, 0.05, 7.2, 9, '#ffbe78', (0.4, 0, -1))
    box(wide - 0.02, 1.8, 1.1, wide, 9.4, 2.95, m.plain('#8f8a80', 0.1, 0.9))
    for i in range(5):
        pendant(5.1, 2.8 + i * 1.4, 1.95, high, '#b98a44', 0.14, 12, 'bell', '#ffbf80')
    # booths on the left
    for i in range(3):
        y = 2.4 + i * 2.6
        couch(0.5, y, 2.2, 90, '#7c2f2a', 0.8, arms=False)
        put(186, 1.55, y, paint=m.marble())
        put(138, 2.5, y, -90, scale=0.82, paint=m.plain('#5a2a1c', 0.35))
        candle(1.45, y + 0.1, 0.74)
        wine(1.68, y - 0.1, 0.74)
        framed(0, y, 1.85, 0.8, 1.0, 31 + i, 90, '#b98a44')
        tube([(0, y + 1.3, 2.1), (0.14, y + 1.3, 2.1)], 0.01, m.plain('#b98a44', 0.25, 1))
        ball(0.16, y + 1.3, 2.15, 0.08, m.glow('#ffc58a', 6)).visible_shadow = False
        bulb(0.2, y + 1.3, 2.15, 9, '#ffbf80', 0.08, seen=False)
    # the stage
    box(0.0, 10.0, 0, 4.6, deep, 0.22, m.boards('#3b2a1e', '#2f2017', 0.12, 2))
    curtain(0.1, 4.6, deep - 0.15, 0.22, high, '#6d1a20')
    put(29, 1.5, 11.0, 20, 0.22)
    put(158, 2.6, 10.7, 60, 0.22)
    with placed(3.5, 10.6, 0, 0.22):
        stand(1.5, 0.25)
        ball(0, -0.06, 1.53, 0.035, m.plain('#9b9b9b', 0.3, 0.8))
    spot(2.2, 7.6, high - 0.1, 260, (0, 1, -0.8), '#ffb36b', 60)
    spot(3.4, 8.0, high - 0.1, 130, (0, 1, -0.8), '#b58cff', 50)
    area(3, 5, high - 0.1, 2, 8, 40, '#ffc08a')
    look = {'key': 0.09, 'balance': 0.1}
    return [
        {'eye': ((3.0, 0.5, 1.5), (5.0, 9.5, 1.4)), 'camera': {'lens': 21}, **look},
        {'eye': ((3.9, 9.3, 1.45), (1.0, 1.0, 1.25)), 'camera': {'lens': 21}, **look},
        {'eye': ((3.4, 5.6, 1.45), (2.3, 12, 1.4)), 'camera': {'lens': 22}, **look},
        {'eye': ((3.3, 3.2, 1.45), (7.4, 6.6, 1.5)), 'camera': {'lens': 24}, **look},
    ]
