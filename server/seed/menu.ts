/*
 * Draws a fixed four-course menu under a given title as SVG text and has sharp turn it into a PNG
 * buffer. Each text line moves a shared `y` down before it is drawn, so the lines must be made in
 * reading order.
 */
import sharp from 'sharp'

const courses = [
  ['To start', 'Burrata with grilled peach', 'Tomato soup, basil oil'],
  ['Mains', 'Sea bass, fennel and lemon', 'Mushroom risotto', 'Roast chicken for two'],
  ['Dessert', 'Olive oil cake', 'Chocolate mousse'],
  ['Drinks', 'House wine', 'Local beer', 'Garden lemonade'],
]

/**
 * Keeps a title such as "Fish & Co" valid inside the SVG: "&" becomes "&#38;" and "<" becomes
 * "&#60;".
 */
const escape = (text: string) =>
  text.replace(/[&<]/g, (character) => `&#${character.charCodeAt(0)};`)

/** A long title has a smaller font, so that it fits into the frame. */
const titleSize = (title: string) => Math.min(30, Math.floor(1150 / title.length))

/** A venue's menu as a picture of 800 by 1100 points. */
export function drawMenu(title: string) {
  let y = 110
  // With the title at 110, four headings (90 each) and ten dishes (44 each) end at 910, inside the
  // frame that ends at 1070.
  const line = (text: string, size: number, gap: number, weight = 'normal') => {
    y += gap
    return `<text x="400" y="${y}" font-size="${size}" font-weight="${weight}">${escape(text)}</text>`
  }
  const texts = [
    line(title, titleSize(title), 0, 'bold'),
    ...courses.flatMap(([course, ...dishes]) => [
      line(course, 26, 90, 'bold'),
      ...dishes.map((dish) => line(dish, 24, 44)),
    ]),
  ]
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="1100">
    <rect width="800" height="1100" fill="#faf6ee"/>
    <rect x="30" y="30" width="740" height="1040" fill="none" stroke="#b9a98a" stroke-width="2"/>
    <g text-anchor="middle" fill="#3b3226" font-family="serif">${texts.join('')}</g>
  </svg>`
  return sharp(Buffer.from(svg)).png().toBuffer()
}
