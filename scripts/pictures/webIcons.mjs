// Makes the icons of the web build from the app's icon: node scripts/pictures/webIcons.mjs
import { Buffer } from 'node:buffer'
import sharp from 'sharp'

const fileIn = (folder, name) => new URL(`../../${folder}/${name}`, import.meta.url).pathname
const appIcon = fileIn('app/assets/images', 'app-icon.png')
const png = { palette: true, colours: 64 }

// iPhones round the corners of the icon themselves.
await sharp(appIcon).resize(180).png(png).toFile(fileIn('public', 'apple-touch-icon.png'))

// A browser's tab shows the icon with 16 pixels: a larger letter stays legible, with corners for any colour behind it.
const side = 724
const corners = `<svg width="${side}" height="${side}"><rect width="100%" height="100%" rx="22%"/></svg>`
const letter = await sharp(appIcon)
  .extract({ left: 128, top: 150, width: side, height: side })
  .composite([{ input: Buffer.from(corners), blend: 'dest-in' }])
  .png()
  .toBuffer()
await sharp(letter).resize(48).png(png).toFile(fileIn('public', 'favicon.png'))
