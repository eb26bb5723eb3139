"""Things that the model libraries lack, or have only in plain form."""
import math
import random

import bpy

import materials as m
from building import area, ball, box, bulb, lathe, link, placed, spot, tube

BLACK = '#121314'


def stand(height, spread=0.42, radius=0.012, colour=BLACK):
    """A tripod at the origin."""
    metal = m.plain(colour, 0.35, 0.3)
    tube([(0, 0, 0.25), (0, 0, height)], radius, metal)
    for k in range(3):
        angle = k * 2.094 + 0.5
        tube([(0, 0, 0.55), (spread * math.cos(angle), spread * math.sin(angle), 0.01)], radius * 0.8, metal)


def softbox(x, y, turn, height=2.0, wide=0.9, tall=1.2, watts=120, tilt=-12, on=True):
    """A studio lamp on its stand; at turn 0 it shines towards -y."""
    with placed(x, y, turn):
        stand(height)
        with placed(0, 0, 0, height, tilt):
            back, front = 0.09, 0.0
            corners = [(sx * wide / 2, front - 0.42, sz * tall / 2) for sx, sz in ((-1, -1), (1, -1), (1, 1), (-1, 1))]
            corners += [(sx * back, 0.05, sz * back) for sx, sz in ((-1, -1), (1, -1), (1, 1), (-1, 1))]
            mesh = bpy.data.meshes.new('hood')
            mesh.from_pydata(corners, [], [(0, 1, 5, 4), (1, 2, 6, 5), (2, 3, 7, 6), (3, 0, 4, 7)])
            mesh.materials.append(m.plain('#101010', 0.8))
            link(bpy.data.objects.new('hood', mesh))
            box(-wide / 2 + 0.02, -0.41, -tall / 2 + 0.02, wide / 2 - 0.02, -0.405, tall / 2 - 0.02, m.glow('#fffaf2', 7 if on else 0.7))
            lathe(0, 0.05, 0, [(0.0, -0.07), (0.07, -0.07), (0.07, 0.07), (0, 0.07)], m.plain(BLACK))
            box(-0.06, 0.02, -0.07, 0.06, 0.3, 0.07, m.plain(BLACK, 0.4), 0.01)
            if on:
                area(0, -0.45, 0, wide, tall, watts, '#fff8ee', (0, -1, 0))


def cyclorama(x0, x1, back, depth=4.5, height=3.6, radius=0.9, colour='#f4f3f0'):
    """A white floor that curves up into the wall."""
    line = [(back - depth, 0.012), (back - radius, 0.012)]
    line += [(back - radius + radius * math.sin(a), 0.012 + radius - radius * math.cos(a)) for a in (i * math.pi / 24 for i in range(1, 13))]
    line += [(back, height)]
    points = [(x, y, z) for y, z in line for x in (x0, x1)]
    faces = [(i * 2, i * 2 + 1, i * 2 + 3, i * 2 + 2) for i in range(len(line) - 1)]
    mesh = bpy.data.meshes.new('cyclorama')
    mesh.from_pydata(points, [], faces)
    mesh.materials.append(m.plain(colour, 0.55))
    for face in mesh.polygons:
        face.use_smooth = True
    link(bpy.data.objects.new('cyclorama', mesh))


def curtain(x0, x1, y, low, high, colour='#e9e4da', waves=None, deep=0.06, material=None):
    """Cloth in folds along x."""
    count = max(24, int((x1 - x0) * 60))
    waves = waves or (x1 - x0) * 6
    points, faces = [], []
    for i in range(count + 1):
        t = i / count
        fold = math.sin(t * waves * 2 * math.pi) * deep + math.sin(t * waves * 0.73 * 6.283 + 1) * deep * 0.4
        points += [(x0 + (x1 - x0) * t, y + fold * 1.15, low), (x0 + (x1 - x0) * t, y + fold * 0.8, high)]
        if i < count:
            faces.append((i * 2, i * 2 + 2, i * 2 + 3, i * 2 + 1))
    mesh = bpy.data.meshes.new('curtain')
    mesh.from_pydata(points, [], faces)
    mesh.materials.append(material or m.cloth(colour))
    for face in mesh.polygons:
        face.use_smooth = True
    return link(bpy.data.objects.new('curtain', mesh))


def framed(x, y, z, wide, tall, seed, turn=0, frame=BLACK, colours=()):
    """A painting whose middle hangs at x, y, z; at turn 0 it faces -y."""
    with placed(x, y, turn, z):
        box(-wide / 2, -0.04, -tall / 2, wide / 2, 0, tall / 2, m.plain(frame, 0.4), 0.004)
        box(-wide / 2 + 0.03, -0.045, -tall / 2 + 0.03, wide / 2 - 0.03, -0.02, tall / 2 - 0.03, m.picture(seed, *colours))


def pendant(x, y, low, ceiling, colour=BLACK, wide=0.2, watts=14, kind='bell', light='#ffcf9a'):
    tube([(x, y, low + 0.2), (x, y, ceiling)], 0.005, m.plain('#111111'))
    if kind == 'globe':
        ball(x, y, low + wide, wide, m.glow(light, 3.5), 24).visible_shadow = False
        bulb(x, y, low + wide, watts, light, wide, seen=False)
        return
    outline = {
        'bell': [(wide, 0), (wide * 0.92, 0.08), (wide * 0.35, 0.19), (wide * 0.16, 0.26)],
        'drum': [(wide, 0), (wide, 0.22), (wide * 0.98, 0.22), (wide * 0.98, 0)],
        'basket': [(wide * 0.55, 0), (wide, 0.16), (wide * 0.9, 0.3), (wide * 0.25, 0.42)],
    }[kind]
    lathe(x, y, low, outline, m.plain(colour, 0.45, 0.0))
    bulb(x, y, low + 0.06, watts, light, 0.05)


def table(x0, y0, x1, y1, height=0.74, top=None, legs=BLACK, thick=0.045):
    top = top or m.timber('#8b5f3c', 0.35, 'x' if x1 - x0 > y1 - y0 else 'y')
    box(x0, y0, height - thick, x1, y1, height, top, 0.006)
    for x in (x0 + 0.08, x1 - 0.08):
        for y in (y0 + 0.08, y1 - 0.08):
            tube([(x, y, 0), (x, y, height - thick)], 0.022, m.plain(legs, 0.4, 0.4))


def bottle(x, y, z, pick):
    colour = pick.choice(('#1f3d22', '#3a1c0e', '#5b2a12', '#c9a25a', '#dfe8ea', '#7a1f1a', '#26354d', '#b4702a'))
    r, h = pick.uniform(0.032, 0.042), pick.uniform(0.24, 0.33)
    outline = [(0, 0), (r, 0), (r, h * 0.6), (r * 0.38, h * 0.74), (r * 0.36, h), (0, h)]
    lathe(x, y, z, outline, m.plain(colour, 0.08, coat=0.6), 14)
    lathe(x, y, z, [(r + 0.001, h * 0.18), (r + 0.001, h * 0.45)], m.plain(pick.choice(('#efe6d2', '#d8c08a', '#1c1c1c', '#b33a2c')), 0.7), 14)


def bottles(x0, x1, y, z, seed, gap=0.095):
    pick = random.Random(seed)
    x = x0
    while x < x1:
        if pick.random() > 0.08:
            bottle(x, y + pick.uniform(-0.02, 0.02), z, pick)
        x += gap * pick.uniform(0.95, 1.25)


def candle(x, y, z, tall=0.09, lit=True):
    lathe(x, y, z, [(0, 0), (0.036, 0), (0.04, tall), (0.037, tall), (0.034, 0.012), (0, 0.012)], m.pane('#fff0d8', 0.1), 16)
    lathe(x, y, z + 0.012, [(0.03, 0), (0.03, tall * 0.55), (0, tall * 0.55)], m.glow('#ffb45e', 2.2) if lit else m.plain('#f3ead8'), 12)
    if lit:
        ball(x, y, z + tall * 0.55 + 0.02, 0.008, m.glow('#ffcf7d', 60), 8).visible_shadow = False


def wine(x, y, z, full=True):
    """A stemmed glass, half full of red."""
    glass = m.pane('#f7fbfb', 0.12)
    lathe(x, y, z, [(0.034, 0), (0.005, 0.006), (0.004, 0.09), (0.03, 0.115), (0.041, 0.15), (0.034, 0.215)], glass, 18)
    if full:
        lathe(x, y, z, [(0, 0.1), (0.028, 0.117), (0.037, 0.142), (0, 0.142)], m.plain('#3f0710', 0.05), 16)


def setting(x, y, z, turn=0, napkin='#dfd8ca', glass=True):
    """A plate with cutlery, a napkin and a glass for somebody who sits at -y."""
    china = m.plain('#f4f2ee', 0.12, coat=0.5)
    steel = m.plain('#c9c9c9', 0.2, 1.0)
    with placed(x, y, turn, z):
        lathe(0, 0, 0, [(0, 0.004), (0.08, 0.004), (0.13, 0.018), (0.133, 0.02), (0.08, 0.008), (0, 0.008)], china, 28)
        lathe(0, 0, 0.012, [(0, 0.004), (0.06, 0.004), (0.095, 0.016), (0.097, 0.017), (0.06, 0.007), (0, 0.007)], china, 28)
        box(-0.045, -0.08, 0.024, 0.045, 0.08, 0.034, m.cloth(napkin), 0.004)
        for side in (-0.17, 0.17, 0.195):
            box(side - 0.008, -0.1, 0, side + 0.006, 0.1, 0.003, steel)
        if glass:
            wine(0.17, 0.19, 0, False)


def planter(x0, y0, x1, y1, height=0.5, colour='#3a3c3e'):
    box(x0, y0, 0, x1, y1, height, m.plain(colour, 0.6), 0.01)
    box(x0 + 0.03, y0 + 0.03, height, x1 - 0.03, y1 - 0.03, height + 0.005, m.plaster('#3a2a1e', 1.0))


def cushion(x, y, z, wide, tall, colour, turn=0, tilt=-18, thick=0.13):
    with placed(x, y, turn, z, tilt):
        thing = box(-wide / 2, -thick / 2, 0, wide / 2, thick / 2, tall, m.cloth(colour), thick * 0.46)
        thing.modifiers['bevel'].segments = 5


def couch(x, y, wide, turn=0, colour='#8c8f90', deep=0.95, low=0.0, back=True, arms=True, legs='#3a2a1c'):
    """A modern sofa of soft blocks; its seat faces -y at turn 0."""
    stuff = m.cloth(colour)
    with placed(x, y, turn, low):
        for px in (-wide / 2 + 0.08, wide / 2 - 0.08):
            for py in (-deep / 2 + 0.08, deep / 2 - 0.08):
                tube([(px, py, 0), (px, py, 0.14)], 0.018, m.plain(legs, 0.4))
        box(-wide / 2, -deep / 2, 0.13, wide / 2, deep / 2, 0.3, stuff, 0.03)
        inner = wide - (0.36 if arms else 0.0)
        seats = max(1, round(inner / 0.8))
        for k in range(seats):
            a = -inner / 2 + inner * k / seats
            box(a + 0.006, -deep / 2 - 0.01, 0.3, a + inner / seats - 0.006, deep / 2 - 0.2, 0.46, stuff, 0.05)
            if back:
                with placed(a + inner / seats / 2, deep / 2 - 0.2, 0, 0.44, -10):
                    box(-inner / seats / 2 + 0.01, -0.09, 0, inner / seats / 2 - 0.01, 0.09, 0.44, stuff, 0.07)
        if back:
            box(-wide / 2, deep / 2 - 0.14, 0.2, wide / 2, deep / 2, 0.74, stuff, 0.05)
        if arms:
            for side in (-1, 1):
                box(side * wide / 2, -deep / 2, 0.2, side * (wide / 2 - 0.18), deep / 2, 0.6, stuff, 0.05)


def tracks(x0, x1, y, z, count, towards, watts=60, angle=55, colour='#fff0dc', length='x'):
    """Gallery lights on a rail."""
    black = m.plain(BLACK, 0.4)
    if length == 'x':
        box(x0, y - 0.018, z - 0.03, x1, y + 0.018, z, black)
    else:
        box(y - 0.018, x0, z - 0.03, y + 0.018, x1, z, black)
    for i in range(count):
        u = x0 + (x1 - x0) * (i + 0.5) / count
        x, yy = (u, y) if length == 'x' else (y, u)
        lathe(x, yy, z - 0.2, [(0.0, 0), (0.04, 0.0), (0.045, 0.02), (0.045, 0.14), (0, 0.15)], black, 14)
        ball(x, yy, z - 0.2, 0.03, m.glow(colour, 12), 10).visible_shadow = False
        if watts:
            spot(x, yy, z - 0.24, watts, towards, colour, angle)


def grass(x0, y0, x1, y1, tall=0.055, colour=('#5d8238', '#86a352'), density=3000):
    """A lawn: one square metre of blades, laid out many times."""
    pick = random.Random(7)
    kinds = []
    for colour_of in colour:
        points, faces = [], []
        for _ in range(density // len(colour)):
            x, y, turn = pick.random(), pick.random(), pick.uniform(0, 6.283)
            high, wide, lean = tall * pick.uniform(0.6, 1.4), 0.004, tall * pick.uniform(0.1, 0.7)
            cx, cy = math.cos(turn), math.sin(turn)
            at = len(points)
            points += [(x - cy * wide, y + cx * wide, 0), (x + cy * wide, y - cx * wide, 0), (x + cx * lean, y + cy * lean, high)]
            faces.append((at, at + 1, at + 2))
        mesh = bpy.data.meshes.new('grass')
        mesh.from_pydata(points, [], faces)
        mesh.materials.append(m.plain(colour_of, 0.6))
        kinds.append(mesh)
    box(x0, y0, -0.1, x1, y1, 0, m.plaster('#41552a', 1.0))
    for i in range(int(x0), math.ceil(x1)):
        for j in range(int(y0), math.ceil(y1)):
            for mesh in kinds:
                thing = link(bpy.data.objects.new('grass', mesh))
                quarter = pick.randrange(4)
                thing.rotation_euler[2] = quarter * math.pi / 2
                thing.location = (i + (quarter in (1, 2)), j + (quarter in (2, 3)), 0)
