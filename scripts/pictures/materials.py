"""Surfaces, all made of noise and patterns, measured in metres through the boxes' own coordinates."""
import bpy

made = {}


def memoised(make):
    def get(*args, **options):
        key = (make.__name__, args, tuple(sorted(options.items())))
        if key not in made:
            made[key] = make(*args, **options)
        return made[key]

    return get


def rgba(colour):
    """Converts a hex colour to linear light, which Cycles uses."""
    parts = [int(colour[i : i + 2], 16) / 255 for i in (1, 3, 5)]
    return tuple(c / 12.92 if c < 0.04045 else ((c + 0.055) / 1.055) ** 2.4 for c in parts) + (1,)


class Nodes:
    def __init__(self, name):
        self.material = bpy.data.materials.new(name)
        self.material.use_nodes = True
        self.tree = self.material.node_tree
        self.shader = self.tree.nodes['Principled BSDF']
        self.output = self.tree.nodes['Material Output']

    def add(self, kind, **inputs):
        node = self.tree.nodes.new('ShaderNode' + kind)
        for name, value in inputs.items():
            self.set(node, name.replace('_', ' '), value)
        return node

    def set(self, node, name, value):
        if isinstance(value, bpy.types.NodeSocket):
            self.tree.links.new(value, node.inputs[name])
        else:
            node.inputs[name].default_value = value

    def metres(self, x=1, y=1, z=1, turn=0):
        place = self.add('Mapping', Vector=self.add('TexCoord').outputs['UV'], Scale=(x, y, z))
        place.inputs['Rotation'].default_value[2] = turn
        return place.outputs[0]

    def noise(self, vector, scale, detail=6, rough=0.6):
        return self.add('TexNoise', Vector=vector, Scale=scale, Detail=detail, Roughness=rough).outputs['Fac']

    def spread(self, value, low, high, start=0.3, end=0.7):
        node = self.add('MapRange', Value=value)
        for i, number in enumerate((start, end, low, high), 1):
            node.inputs[i].default_value = number
        return node.outputs[0]

    def mix(self, factor, first, second, blend='MIX'):
        node = self.tree.nodes.new('ShaderNodeMixRGB')
        node.blend_type = blend
        for name, value in (('Fac', factor), ('Color1', first), ('Color2', second)):
            self.set(node, name, value)
        return node.outputs[0]

    def shade(self, colour, low, high, scale, vector=None, **noise):
        """Makes a colour uneven: darker here, lighter there."""
        return self.mix(1.0, colour, self.spread(self.noise(vector or self.metres(), scale, **noise), low, high), 'MULTIPLY')

    def bump(self, height, strength, distance=0.01):
        node = self.add('Bump', Height=height, Strength=strength, Distance=distance)
        self.set(self.shader, 'Normal', node.outputs[0])

    def finish(self, colour, rough=0.5, **inputs):
        self.set(self.shader, 'Base Color', colour)
        self.set(self.shader, 'Roughness', rough)
        for name, value in inputs.items():
            self.set(self.shader, name.replace('_', ' '), value)
        return self.material


@memoised
def plain(colour, rough=0.5, metal=0.0, sheen=0.0, coat=0.0):
    n = Nodes('plain')
    return n.finish(rgba(colour), rough, Metallic=metal, Sheen=sheen, Clearcoat=coat)


@memoised
def plaster(colour='#eeebe4', bump=0.25):
    n = Nodes('plaster')
    n.bump(n.noise(n.metres(), 18, 8), bump, 0.004)
    return n.finish(n.shade(rgba(colour), 0.93, 1.02, 1.3), 0.75)


@memoised
def brick(first='#8a4a36', second='#b0694c', mortar='#b7aa9c', bump=0.8, worn=1.0):
    n = Nodes('brick')
    at = n.metres()
    wall = n.add('TexBrick', Vector=at, Color1=rgba(first), Color2=rgba(second), Mortar=rgba(mortar), Scale=1)
    for name, value in (('Mortar Size', 0.007), ('Mortar Smooth', 0.4), ('Brick Width', 0.235), ('Row Height', 0.078)):
        wall.inputs[name].default_value = value
    rough = n.noise(at, 40, 8)
    height = n.mix(0.35, n.spread(wall.outputs['Fac'], 1, 0, 0, 1), rough)
    n.bump(height, bump, 0.012)
    uneven = n.shade(wall.outputs['Color'], 1 - 0.25 * worn, 1 + 0.15 * worn, 3.0, at)
    return n.finish(n.shade(uneven, 1 - 0.2 * worn, 1 + 0.1 * worn, 30.0, at), 0.85)


@memoised
def boards(light='#c79a6b', dark='#9a6b42', width=0.14, length=1.9, turn=0.0, rough=0.35, gap='#2a1a10'):
    n = Nodes('boards')
    at = n.metres(turn=turn)
    floor = n.add('TexBrick', Vector=at, Color1=rgba(light), Color2=rgba(dark), Mortar=rgba(gap), Scale=1)
    for name, value in (('Mortar Size', 0.0018), ('Mortar Smooth', 0.1), ('Brick Width', length), ('Row Height', width)):
        floor.inputs[name].default_value = value
    floor.offset = 0.37
    stretch = n.add('VectorMath', **{})
    stretch.operation = 'MULTIPLY_ADD'
    n.tree.links.new(at, stretch.inputs[0])
    stretch.inputs[1].default_value = (1.6, 26, 1)
    n.tree.links.new(floor.outputs['Color'], stretch.inputs[2])
    grain = n.noise(stretch.outputs[0], 2.2, 10, 0.65)
    wood = n.mix(1.0, floor.outputs['Color'], n.spread(grain, 0.62, 1.18), 'MULTIPLY')
    n.bump(n.mix(0.25, n.spread(floor.outputs['Fac'], 1, 0, 0, 1), grain), 0.3, 0.004)
    return n.finish(wood, n.spread(grain, rough + 0.1, rough - 0.06))


@memoised
def timber(colour='#7a5232', rough=0.5, along='x'):
    """Beams, table tops and counters: grain without joints."""
    n = Nodes('timber')
    at = n.metres(1.3, 22) if along == 'x' else n.metres(22, 1.3)
    grain = n.noise(at, 2.0, 10, 0.65)
    n.bump(grain, 0.2, 0.004)
    return n.finish(n.mix(1.0, rgba(colour), n.spread(grain, 0.55, 1.25), 'MULTIPLY'), rough)


@memoised
def concrete(colour='#a3a09b', rough=0.45, polish=0.0):
    n = Nodes('concrete')
    at = n.metres()
    worn = n.shade(rgba(colour), 0.85, 1.08, 0.7, at, detail=10)
    worn = n.shade(worn, 0.92, 1.05, 9.0, at)
    n.bump(n.noise(at, 30, 8), 0.12, 0.004)
    return n.finish(worn, n.spread(n.noise(at, 1.7, 8), rough + 0.15, rough - 0.12), Clearcoat=polish)


@memoised
def tiles(colour='#e9e6df', joint='#b9b4aa', width=0.6, height=0.6, offset=0.0, rough=0.2, vary=0.06):
    n = Nodes('tiles')
    at = n.metres()
    darker = tuple(c * (1 - vary * 3) for c in rgba(colour)[:3]) + (1,)
    wall = n.add('TexBrick', Vector=at, Color1=rgba(colour), Color2=darker, Mortar=rgba(joint), Scale=1)
    for name, value in (('Mortar Size', 0.003), ('Mortar Smooth', 0.2), ('Brick Width', width), ('Row Height', height)):
        wall.inputs[name].default_value = value
    wall.offset = offset
    n.bump(n.spread(wall.outputs['Fac'], 1, 0, 0, 1), 0.35, 0.003)
    return n.finish(n.shade(wall.outputs['Color'], 0.9, 1.05, 2.0, at), rough)


@memoised
def marble(colour='#eceae6', vein='#8b8781', rough=0.12):
    n = Nodes('marble')
    at = n.metres(1, 0.6, turn=0.6)
    wave = n.add('TexNoise', Vector=at, Scale=1.6, Detail=12, Roughness=0.62, Distortion=1.3).outputs['Fac']
    line = n.spread(wave, 1, 0, 0.485, 0.5)
    back = n.spread(wave, 0, 1, 0.5, 0.53)
    return n.finish(n.mix(n.mix(1.0, line, back, 'ADD'), rgba(vein), rgba(colour)), rough)


@memoised
def cloth(colour, weave=350.0, sheen=0.4):
    n = Nodes('cloth')
    at = n.metres()
    n.bump(n.noise(at, weave, 2), 0.25, 0.002)
    return n.finish(n.shade(rgba(colour), 0.85, 1.08, 6.0, at), 0.9, Sheen=sheen)


@memoised
def rug(first='#b8a58c', second='#6d4a3a', third='#2d3a4a'):
    n = Nodes('rug')
    at = n.metres()
    wave = n.add('TexChecker', Vector=n.metres(turn=0.785), Scale=2.6, Color1=rgba(first), Color2=rgba(second)).outputs['Color']
    small = n.add('TexChecker', Vector=n.metres(turn=0.785), Scale=10.4).outputs['Fac']
    n.bump(n.noise(at, 300, 2), 0.5, 0.005)
    return n.finish(n.shade(n.mix(n.spread(small, 0, 0.35, 0, 1), wave, rgba(third)), 0.75, 1.1, 12, at), 0.95, Sheen=0.5)


@memoised
def glow(colour, strength):
    """Shines into the camera only; the light itself comes from lamps, which make less noise."""
    material = bpy.data.materials.new('glow')
    material.use_nodes = True
    tree = material.node_tree
    light = tree.nodes.new('ShaderNodeEmission')
    light.inputs[0].default_value = rgba(colour)
    light.inputs[1].default_value = strength
    tree.links.new(light.outputs[0], tree.nodes['Material Output'].inputs[0])
    material.cycles.sample_as_light = False
    return material


@memoised
def pane(tint='#ffffff', shine=0.04):
    """Window glass that lets the light straight through."""
    n = Nodes('pane')
    clear = n.add('BsdfTransparent', Color=rgba(tint))
    gloss = n.add('BsdfGlossy', Roughness=0.0)
    edge = n.add('LayerWeight', Blend=0.3).outputs['Facing']
    mix = n.add('MixShader', Fac=n.spread(edge, shine, 0.7, 0.1, 1.0))
    n.tree.links.new(clear.outputs[0], mix.inputs[1])
    n.tree.links.new(gloss.outputs[0], mix.inputs[2])
    n.tree.links.new(mix.outputs[0], n.output.inputs[0])
    return n.material


@memoised
def water(tint='#bfeef2'):
    n = Nodes('water')
    clear = n.add('BsdfTransparent', Color=rgba(tint))
    ripple = n.add('Bump', Height=n.noise(n.metres(), 2.2, 3), Strength=0.35, Distance=0.05).outputs[0]
    gloss = n.add('BsdfGlossy', Roughness=0.01, Normal=ripple)
    # True reflection would keep a low sun from the ground of a pool.
    edge = n.add('LayerWeight', Blend=0.4, Normal=ripple).outputs['Facing']
    mix = n.add('MixShader', Fac=n.spread(edge, 0.03, 0.5, 0.4, 1.0))
    n.tree.links.new(clear.outputs[0], mix.inputs[1])
    n.tree.links.new(gloss.outputs[0], mix.inputs[2])
    n.tree.links.new(mix.outputs[0], n.output.inputs[0])
    return n.material


@memoised
def facade(wall='#8d8a86', glass='#2b3540', lit=0.0, storey=3.2, bay=2.4, frame=0.5, warm='#ffb469', power=0.9):
    """A far building: rows of windows, a share of them lit."""
    n = Nodes('facade')
    at = n.metres()
    grid = n.add('TexBrick', Vector=at, Color1=(0, 0, 0, 1), Color2=(1, 1, 1, 1), Mortar=(0, 0, 0, 1), Scale=1)
    for name, value in (('Mortar Size', frame), ('Mortar Smooth', 0), ('Brick Width', bay), ('Row Height', storey)):
        grid.inputs[name].default_value = value
    grid.offset = 0
    masonry = grid.outputs['Fac']
    colour = n.mix(masonry, rgba(glass), rgba(wall))
    if lit:
        shine = n.spread(grid.outputs['Color'], 0, power, 1 - lit, 1 - lit + 0.15)
        n.set(n.shader, 'Emission', rgba(warm))
        n.set(n.shader, 'Emission Strength', shine)
        n.material.cycles.sample_as_light = False
    return n.finish(colour, n.spread(masonry, 0.12, 0.8, 0, 1))


@memoised
def picture(seed, first='#e8dcc8', second='#1f3b4d', third='#c8553d'):
    """An abstract painting for a frame."""
    n = Nodes('picture')
    at = n.metres(1, 1)
    shift = n.add('Mapping', Vector=at, Location=(seed * 7.3, seed * 3.1, seed))
    big = n.add('TexNoise', Vector=shift.outputs[0], Scale=1.6, Detail=1, Distortion=2.5).outputs['Fac']
    small = n.add('TexNoise', Vector=shift.outputs[0], Scale=2.9, Detail=2, Distortion=1.0).outputs['Fac']
    base = n.mix(n.spread(big, 0, 1, 0.47, 0.5), rgba(first), rgba(second))
    return n.finish(n.mix(n.spread(small, 0, 1, 0.58, 0.6), base, rgba(third)), 0.6)
