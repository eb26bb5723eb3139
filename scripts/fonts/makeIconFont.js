// Makes the app's icon font: full star, half star, empty star, check mark of a chosen photo.
// node scripts/fonts/makeIconFont.js app/assets/fonts/corvantia-icons-2017.ttf
// Afterwards run makeWebFonts.mjs.
const { Buffer } = require('node:buffer')
const opentype = require('opentype.js')
const fs = require('fs')
const unitsPerEm = 1000
/**
 * With the outer radius of 480 a star reaches from about -8 up to 860, within the descender and
 * ascender below.
 */
const middle = [500, 380]
/**
 * Adds a five-pointed star as a closed contour. Its direction decides whether it fills or, inside
 * a contour of the other direction, cuts a hole.
 */
function star(path, [x, y], outer, inner, clockwise = true, half = false) {
  let points = Array.from({ length: 10 }, (_, i) => {
    // Steps of 36 degrees from the top, counterclockwise because y points up in a font. Point 5 is
    // thus the lower notch, at 270 degrees.
    const angle = Math.PI / 2 + (i * Math.PI) / 5
    const radius = i % 2 ? inner : outer
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
  })
  // The left half lies between the top point and the lower notch.
  if (half) points = points.slice(0, 6)
  if (clockwise) points.reverse()
  points.forEach(([px, py], i) => (i ? path.lineTo(px, py) : path.moveTo(px, py)))
  path.close()
}
const glyph = (name, character, draw) => {
  const path = new opentype.Path()
  draw(path)
  return new opentype.Glyph({ name, unicode: character.charCodeAt(0), advanceWidth: 1000, path })
}
/**
 * The smaller star runs the other way round, so it is a hole and a rim remains.
 */
const outline = (path) => {
  star(path, middle, 480, 205)
  star(path, middle, 385, 150, false)
}
const glyphs = [
  new opentype.Glyph({
    name: '.notdef',
    unicode: 0,
    advanceWidth: 1000,
    path: new opentype.Path(),
  }),
  glyph('space', ' ', () => {}),
  glyph('starFull', '*', (p) => star(p, middle, 480, 205)),
  glyph('starHalf', 'h', (p) => {
    outline(p)
    // Clockwise like the outer star, so it fills the left half of the hole again.
    star(p, middle, 385, 150, true, true)
  }),
  glyph('starEmpty', ')', outline),
  glyph('check', '2', (p) => {
    const points = [
      [150, 400],
      [225, 475],
      [410, 290],
      [775, 655],
      [850, 580],
      [410, 140],
    ]
    points.forEach(([x, y], i) => (i ? p.lineTo(x, y) : p.moveTo(x, y)))
    p.close()
  }),
]
const font = new opentype.Font({
  familyName: 'corvantia-icons-2017',
  styleName: 'Regular',
  unitsPerEm,
  ascender: 900,
  descender: -100,
  glyphs,
})
fs.writeFileSync(process.argv[2], Buffer.from(font.toArrayBuffer()))
