"""
Renders the pictures of a space: blender -b -t 3 --python render.py -- FOLDER loft-1 [--views 1,3] [--draft]
With --develop it only repeats the exposure of what was rendered before.

Needs Blender, the furniture of Debian's sweethome3d-furniture, the skies of the npm package
@pmndrs/assets and the built denoise.c; see README.md beside this file.
"""
import importlib
import os
import subprocess
import sys
import time

import bpy
import numpy as np

sys.path.insert(0, os.path.dirname(__file__))
import building  # noqa: E402
from folder import FOLDER, arguments  # noqa: E402

WORK = f'{FOLDER}/out'
DENOISE = f'{FOLDER}/denoiser'
draft = '--draft' in arguments
chosen = [int(v) for v in arguments[arguments.index('--views') + 1].split(',')] if '--views' in arguments else None


def option(name, default):
    return int(arguments[arguments.index(name) + 1]) if name in arguments else default


def set_up():
    bpy.ops.wm.read_factory_settings(use_empty=True)
    scene = bpy.context.scene
    scene.render.engine = 'CYCLES'
    scene.render.resolution_x, scene.render.resolution_y = (390, 260) if draft else (1200, 800)
    scene.render.use_persistent_data = True
    cycles = scene.cycles
    cycles.samples = option('--samples', 6 if draft else 8)
    cycles.use_denoising = cycles.use_adaptive_sampling = False
    cycles.max_bounces, cycles.diffuse_bounces, cycles.glossy_bounces = 5, 3, 2
    cycles.transparent_max_bounces = 12
    cycles.caustics_reflective = cycles.caustics_refractive = False
    cycles.sample_clamp_indirect = 4
    cycles.blur_glossy = 1
    layer = scene.view_layers[0]
    layer.use_pass_z = True
    layer.cycles.denoising_store_passes = True
    scene.use_nodes = True
    tree = scene.node_tree
    tree.nodes.clear()
    source = tree.nodes.new('CompositorNodeRLayers')
    files = tree.nodes.new('CompositorNodeOutputFile')
    files.base_path = f'{WORK}/passes'
    files.format.file_format = 'OPEN_EXR'
    files.format.color_depth = '32'
    files.format.exr_codec = 'NONE'
    files.file_slots.clear()
    for name, socket in (('light', 'Image'), ('surface', 'Denoising Albedo'), ('normal', 'Denoising Normal'), ('depth', 'Depth')):
        files.file_slots.new(name)
        tree.links.new(source.outputs[socket], files.inputs[name])
    return scene


def read(name):
    image = bpy.data.images.load(f'{WORK}/passes/{name}0001.exr')
    width, height = image.size
    pixels = np.empty(width * height * 4, np.float32)
    image.pixels.foreach_get(pixels)
    bpy.data.images.remove(image)
    return np.nan_to_num(pixels.reshape(height, width, 4))[:, :, :3]


def soften(light, radius):
    """A wide Gaussian blur, made of three box blurs, for the glow around bright places."""
    for _ in range(3):
        for axis in (0, 1):
            margin = [(0, 0)] * 3
            margin[axis] = (radius + 1, radius)
            sums = np.cumsum(np.pad(light, margin, 'edge'), axis, dtype=np.float64)
            size = light.shape[axis]
            window = np.take(sums, range(2 * radius + 1, 2 * radius + 1 + size), axis) - np.take(sums, range(size), axis)
            light = (window / (2 * radius + 1)).astype(np.float32)
    return light


def take(scene, name):
    """Renders two halves of the samples, denoises them and saves the light without exposure."""
    halves, surfaces, guides = [], [], {}
    for seed in (1, 2):
        scene.cycles.seed = seed
        bpy.ops.render.render()
        halves.append(read('light'))
        surfaces.append(read('surface'))
        for guide in ('normal', 'depth'):
            guides[guide] = guides.get(guide, 0) + read(guide) / 2
    height, width = halves[0].shape[:2]
    depth = np.minimum(guides['depth'][:, :, 0], 500)
    planes = [p[:, :, c] for p in (*halves, *surfaces, guides['normal']) for c in range(3)] + [depth]
    with open(f'{WORK}/in.raw', 'wb') as out:
        np.array([width, height], np.int32).tofile(out)
        for plane in planes:
            np.ascontiguousarray(plane, np.float32).tofile(out)
    subprocess.run([DENOISE, f'{WORK}/in.raw', f'{WORK}/out.raw'], check=True, env={**os.environ, 'OMP_NUM_THREADS': '3'})
    light = np.fromfile(f'{WORK}/out.raw', np.float32).reshape(3, height, width).transpose(1, 2, 0)
    np.save(f'{WORK}/{name}.npy', np.minimum(light, 60000).astype(np.float16))


def develop(scene, name, view):
    """Exposes like a camera, and saves."""
    light = np.load(f'{WORK}/{name}.npy').astype(np.float32)
    height, width = light.shape[:2]
    grey = light @ np.array([0.2126, 0.7152, 0.0722], np.float32)
    key = np.exp(np.mean(np.log(grey + 1e-3 * grey.mean() + 1e-6)))
    exposure = view.get('key', 0.27) / key
    if view.get('balance', 0.3):
        middle = np.clip(light * exposure, 0, 1).mean((0, 1))
        light *= (middle.mean() / middle) ** view.get('balance', 0.3)
    light *= exposure
    bright = np.clip(light - 1.5, 0, 12)
    light += (soften(bright, width // 200) * 0.05 + soften(bright, width // 50) * 0.03) * view.get('bloom', 1.0)

    image = bpy.data.images.new('developed', width, height, float_buffer=True, alpha=False)
    image.colorspace_settings.name = 'Linear'
    full = np.ones((height, width, 4), np.float32)
    full[:, :, :3] = light
    image.pixels.foreach_set(full.ravel())
    scene.view_settings.view_transform = 'Filmic'
    scene.view_settings.look = view.get('look', 'Medium High Contrast')
    scene.render.image_settings.file_format = 'PNG'
    image.save_render(f'{WORK}/{name}.png', scene=scene)
    bpy.data.images.remove(image)


os.makedirs(f'{WORK}/passes', exist_ok=True)
space = arguments[0]
kind, number = space.rsplit('-', 1)
scene = set_up()
began = time.time()
views = getattr(importlib.import_module('spaces.' + kind.replace('-', '_')), f'space_{number}')()
print(f'{space}: built in {time.time() - began:.0f} s', flush=True)
for index, view in enumerate(views, 1):
    if chosen and index not in chosen:
        continue
    began = time.time()
    if '--develop' not in arguments:
        building.camera(*view['eye'], **view.get('camera', {}))
        take(scene, f'{space}-{index}')
    develop(scene, f'{space}-{index}', view)
    print(f'{space}-{index}: {time.time() - began:.0f} s', flush=True)
