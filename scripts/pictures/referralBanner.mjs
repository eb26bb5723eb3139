// Draws the gift on the referral banner: node scripts/pictures/referralBanner.mjs
import { Buffer } from 'node:buffer'
import sharp from 'sharp'

const coin = (x, y, size) => `<g transform="translate(${x} ${y}) scale(${size / 100})">
  <circle cx="3" cy="4" r="50" fill="#DE9F3A"/><circle r="50" fill="#FFC453"/>
  <circle r="40" fill="none" stroke="#FFE0A0" stroke-width="3"/>
  <path d="M14-14A20 20 0 1 0 14 14" fill="none" stroke="#886A2F" stroke-width="10"/></g>`

const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 170" width="600">
  <ellipse cx="104" cy="162" rx="76" ry="7" fill="#D1D3DB"/>
  <rect x="46" y="88" width="116" height="74" rx="4" fill="#8559EC"/>
  <rect x="46" y="88" width="116" height="10" fill="#714BD6"/>
  <rect x="38" y="62" width="132" height="30" rx="5" fill="#714BD6"/>
  <rect x="92" y="62" width="24" height="100" fill="#FFB9C6"/>
  <path d="M104 60C84 26 52 28 52 46S84 62 104 60Z" fill="#FFB9C6"/>
  <path d="M104 60C124 26 156 28 156 46S124 62 104 60Z" fill="#FF9FB2"/>
  <circle cx="104" cy="60" r="9" fill="#F58DA2"/>
  ${coin(30, 30, 34)}${coin(96, 16, 26)}${coin(172, 26, 42)}
</svg>`

await sharp(Buffer.from(picture))
  .png({ palette: true, colours: 128 })
  .toFile(new URL('../../app/assets/images/referral_banner.png', import.meta.url).pathname)
