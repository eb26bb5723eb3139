import materials as m
from building import area, box, sky, skyline, wall, window
from furniture import put
from props import bottles, candle, couch, framed, pendant, setting, table, wine


def bistro(paint, floor, seat, lamp, lamps, evening, seed, art):
    """Tables along a window front, a bench along the wall and a bar at the back."""
    wide, deep, high = 8.5, 12.0, 3.7
    sky('venice' if evening else 'city', 0.55 if evening else 2.6, 60)
    skyline(seed, 26, 60, -1, 0.2 if evening else 0, (-150, -30), 40, 24, (0, 6))
    box(-8, 0, -0.4, -0.3, deep, -0.05, m.tiles('#8d8a85', '#6f6c68', 0.5, 0.5, rough=0.6))
    box(0, 0, -0.2, wide, deep, 0, floor)
    box(-0.4, -0.4, high, wide + 0.4, deep + 0.4, high + 0.2, m.plaster('#efe9dd'))
    openings = [(0.8 + i * 2.8, 3.2 + i * 2.8, 0.6, 3.1) for i in range(4)]
    wall('y', -0.3, 0, deep, high, m.plaster(paint), openings)
    for a, b, low, top in openings:
        window('y', -0.15, a, b, low, top, 2, 3, '#1f2422')
    wall('x', deep, 0, wide, high, m.plaster(paint))
    wall('y', wide, 0, deep, high, m.plaster(paint))
    wall('x', -0.3, 0, wide, high, m.plaster(paint))
    wood = m.timber('#5b3d28', 0.35, 'y')
    box(wide - 0.04, 0, 0, wide, 8.2, 1.25, m.boards('#5f402b', '#4b3120', 0.12, 3, turn=1.5708, rough=0.35))
    box(wide - 0.07, 0, 1.25, wide, 8.2, 1.3, wood)

    couch(wide - 0.5, 4.1, 7.4, 90 + 180, seat, 0.75, arms=False)
    for i in range(5):
        y = 1.0 + i * 1.55
        table(6.6, y - 0.36, 7.5, y + 0.36, 0.74, m.timber('#7b5436', 0.25, 'y'))
        put(170, 6.3, y, 90)
        setting(6.8, y, 0.74, -90)
        setting(7.3, y, 0.74, 90)
        candle(7.05, y + 0.22, 0.74)
        pendant(7.05, y, 1.75, high, lamp, 0.17, 16, lamps)
        framed(wide, y, 2.0, 0.62, 0.8, art + i, -90, '#3a281a')
    for i in range(3):
        y = 1.9 + i * 2.8
        table(0.5, y - 0.45, 1.9, y + 0.45, 0.74, m.marble())
        for dy, turn in ((-0.72, 180), (0.72, 0)):
            for x in (0.85, 1.55):
                put(170, x, y + dy, turn)
                setting(x, y + dy * 0.36, 0.74, 180 - turn)
        put(892 if i % 2 else 299, 1.2, y, 0, 0.74, 0.7)
        candle(0.95, y + 0.02, 0.74)
        pendant(1.2, y, 1.8, high, lamp, 0.2, 22, lamps)
    for i in range(3):
        y = 1.6 + i * 2.3
        put(186, 4.2, y, paint=m.timber('#6b472d', 0.3))
        for turn, dx in ((90, -0.62), (-90, 0.62)):
            put(170, 4.2 + dx, y, turn)
        candle(4.2, y, 0.74)
        wine(4.05, y + 0.15, 0.74)
        wine(4.38, y - 0.12, 0.74)

    # the bar
    box(2.2, 9.3, 0, 7.4, 9.85, 1.08, m.boards('#5f402b', '#4b3120', 0.1, 3, turn=1.5708, rough=0.3))
    box(2.1, 9.15, 1.08, 7.5, 9.95, 1.13, m.marble('#2e3230', '#8e9a92'), 0.006)
    for i in range(5):
        put(495, 2.8 + i * 1.0, 8.85, 180)
    for z in (1.25, 1.75, 2.25, 2.75):
        box(1.6, deep - 0.3, z - 0.03, 8.0, deep, z, m.timber('#7b5436', 0.3))
        bottles(1.7, 7.9, deep - 0.15, z, seed + int(z * 4))
        area(4.8, deep - 0.28, z + 0.46, 6, 0.05, 5, '#ffc98a', (0, 0.4, -1))
    box(1.6, deep - 0.02, 1.2, 8.0, deep, 3.2, m.plain('#8b9390', 0.08, 0.9))
    for i in range(4):
        pendant(2.9 + i * 1.25, 9.5, 1.95, high, lamp, 0.15, 14, lamps)
    put(255, 0.6, 11.2, scale=1.3)
    put(125, 0.6, 0.6, scale=1.5)
    put(259, 8.0, 8.6, scale=1.2)
    area(4.2, 5, high - 0.2, 5, 8, 110 if evening else 130, '#ffdcb0')
    key = 0.2 if evening else 0.27
    return [
        {'eye': ((4.3, 0.5, 1.5), (4.6, 11, 1.5)), 'camera': {'lens': 20}, 'key': key, 'balance': 0.2},
        {'eye': ((3.0, 0.6, 1.45), (8.0, 7.5, 1.3)), 'camera': {'lens': 23}, 'key': key, 'balance': 0.2},
        {'eye': ((5.6, 7.2, 1.45), (0.6, 2.0, 1.35)), 'camera': {'lens': 22}, 'key': key, 'balance': 0.2},
        {'eye': ((5.2, 6.4, 1.5), (4.7, 12, 1.55)), 'camera': {'lens': 24}, 'key': key, 'balance': 0.2},
    ]


def space_1():
    return bistro('#2f4a40', m.tiles('#d9d2c3', '#a29a8a', 0.3, 0.3, rough=0.25, vary=0.12), '#7a4a2c', '#c19a57', 'bell', True, 5, 11)


def space_2():
    return bistro('#efe7da', m.boards('#b18a63', '#8f6a48', 0.1, 1.2), '#8b9c86', '#cfa97a', 'basket', False, 9, 21)
