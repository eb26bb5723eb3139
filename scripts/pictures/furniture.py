"""Furniture of the free model libraries that come with Debian's sweethome3d packages."""
import json
import math

import bpy
from mathutils import Matrix, Vector

import materials as m
from building import link
from folder import FOLDER

catalogue = json.load(open(f'{FOLDER}/cat.json'))
loaded = {}
used = set()


def area_by_material(mesh):
    sizes = [0.0] * max(1, len(mesh.materials))
    for face in mesh.polygons:
        sizes[face.material_index] += face.area
    return sizes


def tame(material):
    """The models have many authors: limits their material settings to a realistic range."""
    if not material or not material.use_nodes:
        return
    shader = next((n for n in material.node_tree.nodes if n.type == 'BSDF_PRINCIPLED'), None)
    if not shader:
        return
    shader.inputs['Metallic'].default_value = 0
    shader.inputs['Specular'].default_value = 0.4
    rough = shader.inputs['Roughness'].default_value
    shader.inputs['Roughness'].default_value = min(0.7, max(0.28, rough))
    for node in [n for n in material.node_tree.nodes if n.type == 'TEX_IMAGE']:
        if not node.image or not node.image.size[0]:
            # A few models refer to textures that are missing in the package.
            material.node_tree.nodes.remove(node)
            shader.inputs['Base Color'].default_value = m.rgba('#3a2417')
    colour = shader.inputs['Base Color']
    colour.default_value = (*[min(0.82, max(0.012, c)) for c in colour.default_value[:3]], 1)
    shader.inputs['Emission Strength'].default_value = 0


def load(number):
    if number in loaded:
        return loaded[number]
    entry = catalogue[number]
    before = set(bpy.data.objects)
    bpy.ops.wm.obj_import(filepath=f'{FOLDER}/{entry["model"]}', forward_axis='NEGATIVE_Z', up_axis='Y')
    parts = [thing for thing in bpy.data.objects if thing not in before and thing.type == 'MESH']
    spin = Matrix.Identity(4)
    if entry['rot']:
        r = [float(v) for v in entry['rot'].split()]
        up = Matrix(((1, 0, 0, 0), (0, 0, -1, 0), (0, 1, 0, 0), (0, 0, 0, 1)))
        turn = Matrix(((r[0], r[1], r[2], 0), (r[3], r[4], r[5], 0), (r[6], r[7], r[8], 0), (0, 0, 0, 1)))
        spin = up @ turn @ up.inverted()
    low, high = Vector((1e9,) * 3), Vector((-1e9,) * 3)
    for part in parts:
        part.data.transform(spin @ part.matrix_world)
        for vertex in part.data.vertices:
            for k in range(3):
                low[k], high[k] = min(low[k], vertex.co[k]), max(high[k], vertex.co[k])
    size = high - low
    grow = Matrix.Diagonal([want / 100 / max(have, 1e-6) for want, have in zip((entry['w'], entry['d'], entry['h']), size)] + [1])
    middle = Matrix.Translation((-(low.x + high.x) / 2, -(low.y + high.y) / 2, -low.z))
    meshes = []
    for part in parts:
        part.data.transform(grow @ middle)
        part.data.validate(clean_customdata=False)
        for face in part.data.polygons:
            # The importer gives faces without a material an index that crashes the renderer.
            if not 0 <= face.material_index < len(part.data.materials):
                face.material_index = 0
        for material in part.data.materials:
            tame(material)
        meshes.append(part.data)
        bpy.data.objects.remove(part)
    loaded[number] = meshes
    used.add(number)
    return meshes


def put(number, x, y, turn=0, z=0.0, scale=1.0, paint=None, paints=None):
    """
    Puts a model on the floor; at turn 0 it faces the camera (-y). `paint` replaces the material of its
    largest surface, `paints` the materials of several, by their index in order of size.
    """
    choices = dict(paints or {})
    if paint:
        choices[0] = paint
    meshes = load(number)
    order = []
    if choices:
        sizes = {}
        for mesh in meshes:
            for material, size in zip(mesh.materials, area_by_material(mesh)):
                if material:
                    sizes[material.name] = sizes.get(material.name, 0) + size
        order = sorted(sizes, key=sizes.get, reverse=True)
    grow = scale if isinstance(scale, tuple) else (scale,) * 3
    for mesh in meshes:
        thing = link(bpy.data.objects.new('model', mesh))
        thing.matrix_world = Matrix.Translation((x, y, z)) @ Matrix.Rotation(math.radians(turn), 4, 'Z') @ Matrix.Diagonal((*grow, 1))
        for slot in thing.material_slots:
            name = slot.material.name if slot.material else None
            if name in order and order.index(name) in choices:
                slot.link = 'OBJECT'
                slot.material = choices[order.index(name)]


def around(number, x, y, count, distance, turn=0, **options):
    """Chairs around a round table."""
    for k in range(count):
        angle = math.radians(turn + 360 * k / count)
        put(number, x + distance * math.sin(angle), y - distance * math.cos(angle), turn + 360 * k / count + 180, **options)
