"""Walls, windows, lamps, sky and camera. Lengths are metres; x goes right, y away, z up."""
import math
import random
from contextlib import contextmanager

import bpy
from mathutils import Matrix, Vector

import materials as m
from folder import FOLDER

HDRI = f'{FOLDER}/hdri'


def link(thing):
    bpy.context.scene.collection.objects.link(thing)
    return thing


def box(x0, y0, z0, x1, y1, z1, material, bevel=0.0):
    (x0, x1), (y0, y1), (z0, z1) = sorted((x0, x1)), sorted((y0, y1)), sorted((z0, z1))
    corners = [(x, y, z) for z in (z0, z1) for x, y in ((x0, y0), (x1, y0), (x1, y1), (x0, y1))]
    faces = [(3, 2, 1, 0), (4, 5, 6, 7), (0, 1, 5, 4), (2, 3, 7, 6), (1, 2, 6, 5), (3, 0, 4, 7)]
    flat = ((0, 1), (0, 1), (0, 2), (0, 2), (1, 2), (1, 2))
    mesh = bpy.data.meshes.new('box')
    mesh.from_pydata(corners, [], faces)
    uv = mesh.uv_layers.new()
    for face, (u, v) in zip(mesh.polygons, flat):
        for loop in face.loop_indices:
            corner = corners[mesh.loops[loop].vertex_index]
            uv.data[loop].uv = (corner[u], corner[v])
    mesh.materials.append(material)
    thing = link(bpy.data.objects.new('box', mesh))
    if bevel:
        edge = thing.modifiers.new('bevel', 'BEVEL')
        edge.width = bevel
        edge.segments = 2
        mesh.use_auto_smooth = True
        for face in mesh.polygons:
            face.use_smooth = True
    return thing


@contextmanager
def placed(x, y, turn=0, z=0.0, tilt=0):
    """Objects that are built inside, around the origin, are rotated and moved to their place afterwards."""
    before = set(bpy.data.objects)
    yield
    to = Matrix.Translation((x, y, z)) @ Matrix.Rotation(math.radians(turn), 4, 'Z') @ Matrix.Rotation(math.radians(tilt), 4, 'X')
    for thing in set(bpy.data.objects) - before:
        thing.matrix_basis = to @ thing.matrix_basis


def sheet(x0, y0, x1, y1, z, material):
    """A single face that looks up: water, lawns, far ground."""
    mesh = bpy.data.meshes.new('sheet')
    mesh.from_pydata([(x0, y0, z), (x1, y0, z), (x1, y1, z), (x0, y1, z)], [], [(0, 1, 2, 3)])
    uv = mesh.uv_layers.new()
    for loop, at in zip(uv.data, ((x0, y0), (x1, y0), (x1, y1), (x0, y1))):
        loop.uv = at
    mesh.materials.append(material)
    return link(bpy.data.objects.new('sheet', mesh))


def tube(points, radius, material, closed=False):
    curve = bpy.data.curves.new('tube', 'CURVE')
    curve.dimensions = '3D'
    curve.bevel_depth = radius
    curve.bevel_resolution = 3
    line = curve.splines.new('POLY')
    line.points.add(len(points) - 1)
    for point, at in zip(line.points, points):
        point.co = (*at, 1)
    line.use_cyclic_u = closed
    curve.materials.append(material)
    return link(bpy.data.objects.new('tube', curve))


def lathe(x, y, z, outline, material, segments=32):
    """A round body from (radius, height) pairs: shades, vases, stools, pots."""
    points, faces = [], []
    for radius, height in outline:
        for k in range(segments):
            angle = 2 * math.pi * k / segments
            points.append((radius * math.cos(angle), radius * math.sin(angle), height))
    for ring in range(len(outline) - 1):
        for k in range(segments):
            a, b = ring * segments + k, ring * segments + (k + 1) % segments
            faces.append((a, b, b + segments, a + segments))
    mesh = bpy.data.meshes.new('lathe')
    mesh.from_pydata(points, [], faces)
    uv = mesh.uv_layers.new()
    for loop in mesh.loops:
        ring, k = divmod(loop.vertex_index, segments)
        uv.data[loop.index].uv = (k / segments, outline[ring][1])
    mesh.materials.append(material)
    mesh.use_auto_smooth = True
    mesh.auto_smooth_angle = 0.9
    for face in mesh.polygons:
        face.use_smooth = True
    thing = link(bpy.data.objects.new('lathe', mesh))
    thing.location = (x, y, z)
    return thing


def ball(x, y, z, radius, material, segments=16):
    steps = segments // 2
    outline = [(radius * math.sin(math.pi * i / steps), -radius * math.cos(math.pi * i / steps)) for i in range(steps + 1)]
    return lathe(x, y, z, outline, material, segments)


def wall(side, at, start, end, height, material, openings=(), thick=0.3, base=0.0):
    """A wall along x (side 'x', standing at y = at) or along y. Openings are (from, to, bottom, top)."""

    def piece(a, b, low, high):
        if b - a < 1e-3 or high - low < 1e-3:
            return
        if side == 'x':
            box(a, at, low, b, at + thick, high, material)
        else:
            box(at, a, low, at + thick, b, high, material)

    # The ends run into the next walls, or light would shine through the corners.
    start, end = start - 0.3, end + 0.3
    here = start
    for a, b, low, high in sorted(openings):
        piece(here, a, base, height)
        piece(a, b, base, low)
        piece(a, b, high, height)
        here = b
    piece(here, end, base, height)


def window(side, at, a, b, low, high, columns=3, rows=4, frame='#1d1f21', bar=0.035, portal=1):
    """A frame with bars; panes would only add noise. `portal` (1 or -1) is the side of the room, and guides the light."""
    iron = m.plain(frame, 0.4)

    def put(u0, u1, z0, z1, depth):
        if side == 'x':
            box(u0, at - depth, z0, u1, at + depth, z1, iron)
        else:
            box(at - depth, u0, z0, at + depth, u1, z1, iron)

    for i in range(columns + 1):
        u = a + (b - a) * i / columns
        wide = bar * (1.6 if i in (0, columns) else 0.6)
        put(max(a, u - wide), min(b, u + wide), low, high, 0.035)
    for i in range(rows + 1):
        z = low + (high - low) * i / rows
        wide = bar * (1.6 if i in (0, rows) else 0.6)
        put(a, b, max(low, z - wide), min(high, z + wide), 0.03)
    if portal:
        lamp = bpy.data.lights.new('portal', 'AREA')
        lamp.shape = 'RECTANGLE'
        lamp.size, lamp.size_y = b - a, high - low
        lamp.cycles.is_portal = True
        thing = link(bpy.data.objects.new('portal', lamp))
        middle, up = (a + b) / 2, (low + high) / 2
        inward = 0.06 * portal
        thing.location = (middle, at + inward, up) if side == 'x' else (at + inward, middle, up)
        aim(thing, Vector((0, portal, 0)) if side == 'x' else Vector((portal, 0, 0)))


def aim(thing, direction):
    thing.rotation_euler = Vector(direction).to_track_quat('-Z', 'Y').to_euler()


def area(x, y, z, width, height, watts, colour='#ffffff', towards=(0, 0, -1), seen=False):
    lamp = bpy.data.lights.new('area', 'AREA')
    lamp.shape = 'RECTANGLE'
    lamp.size, lamp.size_y = width, height
    lamp.energy = watts
    lamp.color = m.rgba(colour)[:3]
    thing = link(bpy.data.objects.new('area', lamp))
    thing.location = (x, y, z)
    thing.visible_camera = seen
    thing.visible_glossy = seen
    aim(thing, towards)
    return thing


def bulb(x, y, z, watts, colour='#ffc98f', radius=0.04, seen=True, power=14.0):
    lamp = bpy.data.lights.new('bulb', 'POINT')
    lamp.energy = watts
    lamp.color = m.rgba(colour)[:3]
    lamp.shadow_soft_size = radius
    thing = link(bpy.data.objects.new('bulb', lamp))
    thing.location = (x, y, z)
    thing.visible_glossy = False
    if seen:
        ball(x, y, z, radius, m.glow(colour, power), 12).visible_shadow = False


def spot(x, y, z, watts, towards, colour='#ffe2bd', angle=50, radius=0.04):
    lamp = bpy.data.lights.new('spot', 'SPOT')
    lamp.energy = watts
    lamp.color = m.rgba(colour)[:3]
    lamp.spot_size = math.radians(angle)
    lamp.spot_blend = 0.6
    lamp.shadow_soft_size = radius
    thing = link(bpy.data.objects.new('spot', lamp))
    thing.location = (x, y, z)
    aim(thing, towards)


def sun(turn, up, strength=4.0, colour='#fff0d8', width=0.6):
    """`turn` is the compass angle that the light comes from: 0 is far ahead (+y), 90 the right."""
    lamp = bpy.data.lights.new('sun', 'SUN')
    lamp.energy = strength
    lamp.color = m.rgba(colour)[:3]
    lamp.angle = math.radians(width)
    thing = link(bpy.data.objects.new('sun', lamp))
    turn, up = math.radians(turn), math.radians(up)
    aim(thing, (-math.sin(turn) * math.cos(up), -math.cos(turn) * math.cos(up), -math.sin(up)))


def sky(name='city', strength=1.0, turn=0.0, colourful=0.55):
    world = bpy.context.scene.world or bpy.data.worlds.new('world')
    bpy.context.scene.world = world
    world.use_nodes = True
    tree = world.node_tree
    tree.nodes.clear()
    shine = tree.nodes.new('ShaderNodeBackground')
    end = tree.nodes.new('ShaderNodeOutputWorld')
    tree.links.new(shine.outputs[0], end.inputs[0])
    shine.inputs[1].default_value = strength
    world.cycles.sampling_method = 'AUTOMATIC'
    if name.startswith('#'):
        shine.inputs[0].default_value = m.rgba(name)
        return
    image = tree.nodes.new('ShaderNodeTexEnvironment')
    image.image = bpy.data.images.load(f'{HDRI}/{name}.exr', check_existing=True)
    image.interpolation = 'Cubic'
    place = tree.nodes.new('ShaderNodeMapping')
    place.inputs['Rotation'].default_value[2] = math.radians(turn)
    coordinates = tree.nodes.new('ShaderNodeTexCoord')
    tree.links.new(coordinates.outputs['Generated'], place.inputs[0])
    tree.links.new(place.outputs[0], image.inputs[0])
    # A camera set for daylight takes most of the blue out of it.
    calm = tree.nodes.new('ShaderNodeHueSaturation')
    calm.inputs['Saturation'].default_value = colourful
    tree.links.new(image.outputs[0], calm.inputs['Color'])
    tree.links.new(calm.outputs[0], shine.inputs[0])


def gradient(stops, strength=1.0):
    """A clear sky from (height 0..1, colour) pairs, the horizon first."""
    sky('#000000', strength)
    tree = bpy.context.scene.world.node_tree
    shine = next(node for node in tree.nodes if node.type == 'BACKGROUND')
    coordinates = tree.nodes.new('ShaderNodeTexCoord')
    split = tree.nodes.new('ShaderNodeSeparateXYZ')
    ramp = tree.nodes.new('ShaderNodeValToRGB')
    while len(ramp.color_ramp.elements) < len(stops):
        ramp.color_ramp.elements.new(0.5)
    for element, (height, colour) in zip(ramp.color_ramp.elements, stops):
        element.position = height
        element.color = m.rgba(colour)
    tree.links.new(coordinates.outputs['Generated'], split.inputs[0])
    tree.links.new(split.outputs['Z'], ramp.inputs[0])
    tree.links.new(ramp.outputs[0], shine.inputs[0])


def skyline(seed, near=60, far=240, ground=-30, lit=0.0, arc=(-75, 75), tallest=70, count=70, centre=(0, 0)):
    """Far buildings ahead of `centre`, the point from which the camera looks."""
    pick = random.Random(seed)
    walls = ('#8e8780', '#a79a8b', '#6f7479', '#7d5f50', '#b3aea6', '#55606b')
    for _ in range(count):
        turn = math.radians(pick.uniform(*arc))
        away = pick.uniform(near, far)
        wide, deep = pick.uniform(12, 28), pick.uniform(12, 28)
        high = pick.uniform(0.25, 1) ** 2 * tallest * (0.5 + away / far)
        x, y = centre[0] + math.sin(turn) * away, centre[1] + math.cos(turn) * away
        material = m.facade(pick.choice(walls), lit=lit, storey=pick.choice((3.2, 3.6)), bay=pick.choice((1.8, 2.4, 3.0)), frame=pick.choice((0.4, 0.55)))
        box(x - wide / 2, y - deep / 2, ground, x + wide / 2, y + deep / 2, ground + high, material)


def festoon(points, sag=0.35, every=0.55, colour='#ffb766', power=16.0, watts=14.0, wire='#15130f'):
    """Bulbs on a wire from point to point. One soft lamp in the middle of a stretch gives their light."""
    for (x0, y0, z0), (x1, y1, z1) in zip(points, points[1:]):
        steps = max(4, int(math.dist((x0, y0, z0), (x1, y1, z1)) / every))
        line = []
        for i in range(steps + 1):
            t = i / steps
            line.append((x0 + (x1 - x0) * t, y0 + (y1 - y0) * t, z0 + (z1 - z0) * t - sag * 4 * t * (1 - t)))
        tube(line, 0.006, m.plain(wire, 0.7))
        for x, y, z in line[1:-1]:
            ball(x, y, z - 0.06, 0.038, m.glow(colour, power), 10).visible_shadow = False
        if watts:
            x, y, z = line[steps // 2]
            bulb(x, y, z - 0.15, watts, colour, 0.35, seen=False)


def camera(place, target, lens=22, focus=None, stop=0.0, level=True):
    """The camera stays level, so that walls stay vertical; the frame is shifted instead."""
    scene = bpy.context.scene
    eye = bpy.data.cameras.new('eye')
    eye.lens = lens
    eye.clip_end = 3000
    thing = link(bpy.data.objects.new('eye', eye))
    thing.location = place
    away = Vector(target) - Vector(place)
    if level:
        eye.shift_y = away.z / math.hypot(away.x, away.y) * lens / 36
        away.z = 0
    aim(thing, away)
    if stop:
        eye.dof.use_dof = True
        eye.dof.focus_distance = focus or away.length
        eye.dof.aperture_fstop = stop
    scene.camera = thing
