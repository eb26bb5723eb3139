// Converts the pictures of render.py to the server's photos and the app's artwork:
// node scripts/pictures/publish.mjs FOLDER
import { Buffer } from 'node:buffer'
import { existsSync, readdirSync } from 'node:fs'
import sharp from 'sharp'

const [folder] = process.argv.slice(2)
if (!folder) {
  console.error('Name the folder in which render.py has worked: publish.mjs FOLDER')
  process.exit(1)
}
const rendered = `${folder}/out`
const root = new URL('../../', import.meta.url).pathname
const images = `${root}app/assets/images/`
const jpeg = { quality: 78, mozjpeg: true }

for (const file of readdirSync(rendered).filter((name) => /^[a-z-]+-\d+-\d+\.png$/.test(name))) {
  if (file.startsWith('food-')) continue
  const name = file.replace('.png', '').replace(/^(event-\d+)-1$/, '$1')
  await sharp(`${rendered}/${file}`).jpeg(jpeg).toFile(`${root}server/pictures/${name}.jpg`)
}

const artwork = {
  'home-banner-1': ['rooftop-1-1', 1080, 540],
  'home-banner-2': ['photo-studio-1-1', 1080, 540],
  'home-banner-3': ['garden-1-3', 1080, 540],
  'home-banner-4': ['meeting-room-1-1', 1080, 540],
  'hero-1': ['house-1-2', 1080, 800],
  'hero-2': ['rooftop-2-1', 1080, 800],
  'hero-3': ['rooftop-1-2', 1080, 800],
}
for (const [name, [source, width, height]] of Object.entries(artwork)) {
  const file = `${rendered}/${source}.png`
  if (!existsSync(file)) continue
  await sharp(file)
    .resize(width, height)
    .jpeg({ quality: 76, mozjpeg: true })
    .toFile(`${images}${name}.jpg`)
}

const letter = `<path d="M343 175A116 116 0 1 0 343 337" transform="translate(-4 0)" fill="none" stroke="#fff" stroke-width="62"/>`
const purple = `<defs><linearGradient id="a" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#9A70F8"/><stop offset="1" stop-color="#6C30D1"/></linearGradient></defs>`
const icon = (corner, margin = 0, content = letter) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-margin} 0 ${512 + 2 * margin} 512" height="1024">${purple}<rect x="${-margin}" width="${512 + 2 * margin}" height="512" rx="${corner}" fill="url(#a)"/>${content}</svg>`,
  )
// Phones round the icon's corners themselves. The stores reject transparent corners.
await sharp(icon(0)).flatten().png({ palette: true, colours: 128 }).toFile(`${images}app-icon.png`)
// Android's adaptive icon: the letter and its background are separate layers, of which the inner two thirds show.
await sharp(icon(0, 0, ''))
  .flatten()
  .png({ palette: true, colours: 128 })
  .toFile(`${images}icon-ground.png`)
await sharp(
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-128 -128 768 768" height="1024">${letter}</svg>`,
  ),
)
  .png({ palette: true, colours: 16 })
  .toFile(`${images}icon-letter.png`)
// The icon of notifications. Android shows only its shape, and fills it with one colour.
await sharp(
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="80 80 352 352" height="96">${letter}</svg>`,
  ),
)
  .png()
  .toFile(`${images}icon-notification.png`)
await sharp(icon(116))
  .resize(600)
  .png({ palette: true, colours: 128 })
  .toFile(`${images}splash.png`)
await sharp(icon(0, 128))
  .resize(1200, 800)
  .jpeg(jpeg)
  .toFile(`${root}server/pictures/corvantia.jpg`)
