#!/bin/bash
# Downloads and builds what render.py needs: Blender, free furniture models and skies, the denoiser.
set -e
[ -n "$1" ] || { echo "Usage: $0 FOLDER"; exit 1; }
here=$(cd "$(dirname "$0")" && pwd)
apt-get install -y --no-install-recommends blender python3-numpy
mkdir -p "$1/hdri" && cd "$1"

apt-get download sweethome3d sweethome3d-furniture
for package in sweethome3d*.deb; do dpkg-deb -x "$package" packages; done
for library in packages/usr/share/sweethome3d/furniture/*.sh3f; do
  python3 -m zipfile -e "$library" "f/$(basename "$library" .sh3f)"
done
python3 -m zipfile -e packages/usr/share/sweethome3d/sweethome3d.jar jar
python3 "$here/catalogue.py" > cat.json

npm pack @pmndrs/assets
tar xzf pmndrs-assets-*.tgz
node --input-type=module -e "
  import { readdirSync, writeFileSync } from 'node:fs'
  for (const file of readdirSync('package/hdri').filter((name) => name.endsWith('.js'))) {
    const { default: sky } = await import(process.cwd() + '/package/hdri/' + file)
    writeFileSync('hdri/' + file.replace('.js', ''), Buffer.from(sky.split(',')[1], 'base64'))
  }"

gcc -O3 -march=native -ffast-math -fopenmp "$here/denoise.c" -o denoiser -lm
