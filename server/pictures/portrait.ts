/*
 * Builds a cartoon face as an SVG string and hands it to sharp, which gets it as a buffer. A
 * number picks one of the fixed looks by its position, or, past the end of that list, a look put
 * together from the colour and style lists with a random generator created from the number. Both
 * kinds have the same shape and go through the same drawing function, which layers paths over one
 * another in a 512-unit square. The position also varies eye colour, tilt and placement, so equal
 * looks at different numbers can still differ.
 */
import sharp from 'sharp'
import { createRandom } from '../seed/random'

/**
 * Everything that tells one face from another, apart from what follows from its position. A
 * missing optional feature is simply not drawn, except for the lips, which fall back to a fixed
 * colour. Colours are inserted into the SVG as they are.
 */
type Look = {
  skin: string
  /**
   * The style must be a key of `hair`. It is typed as a plain string, so the compiler doesn't
   * catch a misspelt one, and `draw` would throw on it.
   */
  hair: [style: string, colour: string]
  top: string
  /**
   * The first colour is the centre of a radial gradient at the upper left, the second its outer
   * end.
   */
  wall: [light: string, dark: string]
  lips?: string
  earrings?: string
  glasses?: string
  freckles?: boolean
  stubble?: boolean
  beard?: boolean
  /**
   * Needed only where the beard differs from the hair, because `draw` otherwise uses the hair
   * colour.
   */
  beardColour?: string
}

/**
 * SVG path data for each style. `back` is painted before the neck and face and `front` after them,
 * so both have to fit the fixed head outline in `draw`. The names `scarf` and `bald` are also
 * compared there: a scarf replaces the ears with cloth around the neck, and both styles get
 * eyebrows in a fixed dark colour instead of the hair colour.
 */
const hair: Record<string, { back?: string; front: string }> = {
  short: {
    front:
      'M172 206c-6-70 36-104 88-102 54 2 84 38 76 104-8-18-14-34-20-52-34 8-74 6-104-8-18 12-32 32-40 58z',
  },
  side: {
    front:
      'M170 214c-12-76 34-116 92-114 60 2 90 46 78 114-6-22-16-44-34-62-30 22-84 28-118 14-10 14-16 30-18 48z',
  },
  bob: {
    back: 'M158 216c-6-84 42-126 98-126s106 42 100 126c-2 34 6 66 2 92-28 14-58 10-70-8h-64c-14 18-42 22-70 8-4-26 6-58 4-92z',
    front: 'M168 216c0-72 34-115 88-115 54 0 88 43 88 115-24-12-44-34-54-62-26 32-78 52-120 62z',
  },
  long: {
    back: 'M154 216c-6-86 44-130 102-130s108 44 102 130c-2 66 22 128 14 196-38 20-76 8-88-14h-56c-12 22-50 34-88 14-8-68 16-130 14-196z',
    front:
      'M168 222c-2-78 34-122 88-122s90 44 88 122c-16-24-24-44-28-70-32 10-84 12-112 0-8 26-18 48-36 70z',
  },
  curly: {
    back: 'M256 78c22-14 50-6 60 12 24-2 42 18 40 40 20 12 22 40 8 54 10 22 0 44-20 48-4 24-28 32-46 24H214c-18 8-42 0-46-24-20-4-30-26-20-48-14-14-12-42 8-54-2-22 16-42 40-40 10-18 38-26 60-12z',
    front:
      'M172 200c2-20 8-34 18-44 10 6 22 4 30-6 12 8 26 8 36-2 10 10 24 10 36 2 8 10 20 12 30 6 10 10 16 24 18 44 6-60-30-92-84-92s-90 32-84 92z',
  },
  afro: {
    back: 'M256 62c74 0 122 50 118 116-2 52-36 86-66 92H204c-30-6-64-40-66-92C134 112 182 62 256 62z',
    front:
      'M172 206c0-66 32-105 84-105s84 39 84 105c-12-26-24-42-38-50-28 10-64 10-92 0-14 8-26 24-38 50z',
  },
  bun: {
    back: 'M256 40c28 0 46 20 44 44-2 18-20 30-44 30s-42-12-44-30c-2-24 16-44 44-44z',
    front: 'M170 216c-8-74 32-116 86-116s94 42 86 116c-12-34-36-60-86-66-50 6-74 32-86 66z',
  },
  bald: { front: '' },
  scarf: {
    back: 'M148 222c-6-92 46-138 108-138s114 46 108 138c-2 52 20 96 44 124-52 40-252 40-304 0 24-28 46-72 44-124z',
    front: 'M166 238c-8-84 34-130 90-130s98 46 90 130c-6-56-38-88-90-88s-84 32-90 88z',
  },
}

/** The looks of the seeded people. All others are generated from the same parts. */
const looks: Look[] = [
  {
    skin: '#e8b48c',
    hair: ['side', '#3a2418'],
    top: '#3f5f7d',
    wall: ['#dbe7ee', '#a9c3d2'],
    stubble: true,
  },
  {
    skin: '#8d5a3b',
    hair: ['curly', '#1d1310'],
    top: '#d98b4a',
    wall: ['#f6e3cd', '#e3b98c'],
    lips: '#a84a45',
    earrings: '#d8ab4e',
  },
  {
    skin: '#f2c9a8',
    hair: ['long', '#a5592c'],
    top: '#5f7f6c',
    wall: ['#e6ecdf', '#b6c8ab'],
    lips: '#c7615c',
  },
  {
    skin: '#c98f63',
    hair: ['short', '#16120f'],
    top: '#6c4bb0',
    wall: ['#e8e0f7', '#bda9e4'],
    beard: true,
  },
  {
    skin: '#f0c39d',
    hair: ['bob', '#1c1a1f'],
    top: '#c94f4f',
    wall: ['#f7dfd9', '#e7aea2'],
    lips: '#bf4f55',
    glasses: '#2a2a2e',
  },
  {
    skin: '#6b4128',
    hair: ['bald', ''],
    top: '#e9e3d8',
    wall: ['#d3e3dd', '#8fb5a7'],
    beard: true,
    beardColour: '#1a1210',
    glasses: '#b98a44',
  },
  {
    skin: '#efc2a0',
    hair: ['bun', '#c99a4e'],
    top: '#28384f',
    wall: ['#fbeecb', '#efcd7d'],
    lips: '#c9655f',
    earrings: '#f3f0e8',
  },
  {
    skin: '#d6a075',
    hair: ['scarf', '#7b8fb8'],
    top: '#4d5f88',
    wall: ['#ece6f2', '#c3b6d6'],
    lips: '#b5544f',
  },
  {
    skin: '#eebd97',
    hair: ['short', '#8c8a88'],
    top: '#3c4a3f',
    wall: ['#e4e2dc', '#b7b2a4'],
    glasses: '#3a3a3c',
    beard: true,
    beardColour: '#a3a09d',
  },
  {
    skin: '#7a4a2f',
    hair: ['afro', '#1a1210'],
    top: '#f0c24f',
    wall: ['#d9ecf1', '#93c2cf'],
    lips: '#93403f',
    earrings: '#d8ab4e',
  },
  {
    skin: '#f4d0b3',
    hair: ['side', '#d08a45'],
    top: '#9c3f4f',
    wall: ['#dfe9f5', '#a7bfdf'],
    freckles: true,
  },
  {
    skin: '#b57a50',
    hair: ['long', '#23160f'],
    top: '#2f7d78',
    wall: ['#f5e4e8', '#dfaebb'],
    lips: '#a94850',
  },
]

/**
 * The order matters: `inventLook` combines the first three with `lightHair` and the rest with
 * `darkHair`. A new colour has to go on the right side of that border, or the border has to move.
 */
const skins = ['#f2c9a8', '#e8b48c', '#d6a075', '#c98f63', '#a86f47', '#8d5a3b', '#6b4128']
const darkHair = ['#1a1210', '#2b1a12', '#3a2418']
const lightHair = ['#4a2c1a', '#7a4a24', '#a5592c', '#c99a4e', '#8c8a88']
const tops = [
  '#3f5f7d',
  '#5f7f6c',
  '#c94f4f',
  '#6c4bb0',
  '#d98b4a',
  '#28384f',
  '#2f7d78',
  '#e9e3d8',
]
/**
 * Pairs are picked as a whole, so the two colours of a gradient stay matched.
 */
const walls: Look['wall'][] = [
  ['#dbe7ee', '#a9c3d2'],
  ['#f6e3cd', '#e3b98c'],
  ['#e6ecdf', '#b6c8ab'],
  ['#e8e0f7', '#bda9e4'],
  ['#f7dfd9', '#e7aea2'],
  ['#d3e3dd', '#8fb5a7'],
  ['#fbeecb', '#efcd7d'],
]

/** Women have even numbers. */
function inventLook(number: number): Look {
  // All choices below draw from this one generator, one after the other. Adding, removing or
  // reordering a draw changes which value the later features get, and with it the faces of
  // invented people.
  const random = createRandom(number)
  // Expects a value from 0 up to but not including 1. For example, 0.5 with the seven skins gives
  // 3.5, rounded down to index 3. A longer or shorter list can therefore change the result for the
  // same value.
  const pick = <T>(list: T[]) => list[Math.floor(random.next() * list.length)]
  // This holds for invented looks only. The fixed list doesn't alternate: its third entry has long
  // hair and lips, its fourth a beard.
  const isWoman = number % 2 === 0
  const styles = isWoman ? ['long', 'bob', 'bun', 'curly', 'afro'] : ['short', 'side', 'bald']
  const skin = pick(skins)
  // Index 3 from the example above, '#c98f63', is not below 3, so it gets one of the dark colours.
  const colour = pick(skins.indexOf(skin) < 3 ? lightHair : darkHair)
  const look = { skin, top: pick(tops), wall: pick(walls) }
  const glasses = random.chance(0.25) ? '#2a2a2e' : undefined
  // Beard and stubble are drawn independently, so a man can have both; the stubble is then a
  // blurred shadow over the beard. His beard colour is the hair colour even if the style is bald.
  return {
    ...look,
    hair: [pick(styles), colour],
    glasses,
    ...(isWoman
      ? { lips: '#b5544f', earrings: random.chance(0.4) ? '#d8ab4e' : undefined }
      : { beard: random.chance(0.4), beardColour: colour, stubble: random.chance(0.3) }),
  }
}

/**
 * `index` starts at 0, one less than the number in the picture id. The optional features stay
 * together in `look`.
 */
function draw({ skin, hair: [style, hairColour], top, wall, ...look }: Look, index: number) {
  // Styles without a `back` get an empty path, which paints nothing, so the template needs no
  // condition for them.
  const { back: behind = '', front } = hair[style]
  // Returns two attributes to put inside a tag: `shade(0.22)` gives the default dark brown at an
  // opacity of 0.22.
  const shade = (amount: number, colour = '#2a0f08') => `fill="${colour}" opacity="${amount}"`
  const beard = look.beardColour ?? hairColour
  // Later elements cover earlier ones, so the order is back hair, neck, clothes, ears or scarf,
  // face, features, front hair, and glasses and earrings last. Beard, stubble and cheek colour are
  // clipped to the face outline because their shapes reach beyond it. The remainders of `index`
  // repeat at different intervals: index 6 is even, so it is shifted by -52, has tilt 0 (6 % 4 =
  // 2) and the first eye colour (6 % 6 = 0).
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512" width="640" height="640">
  <defs>
    <radialGradient id="wall" cx=".3" cy=".2" r="1"><stop offset="0" stop-color="${wall[0]}"/><stop offset="1" stop-color="${wall[1]}"/></radialGradient>
    <linearGradient id="light" x1="0" x2="1"><stop offset="0" stop-color="#fff" stop-opacity=".22"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#1a0d14" stop-opacity=".2"/></linearGradient>
    <filter id="soft"><feGaussianBlur stdDeviation="9"/></filter>
    <clipPath id="face"><path d="M174 200c0-60 34-92 82-92s82 32 82 92c0 76-34 136-82 136s-82-60-82-136z"/></clipPath>
  </defs>
  <rect width="512" height="512" fill="url(#wall)"/>
  <g transform="translate(${index % 2 ? -60 : -52} -18) scale(1.22) rotate(${[-2, 1.5, 0, 2][index % 4]} 256 300)">
    <path d="${behind}" fill="${hairColour}"/><path d="${behind}" fill="url(#light)"/>
    <path d="M216 290h80v104c0 30-80 30-80 0z" fill="${skin}"/>
    <path d="M216 318c24 26 56 26 80 0v30c-24 18-56 18-80 0z" ${shade(0.22)} filter="url(#soft)"/>
    <path d="M40 540c0-104 62-142 172-162 22 34 66 34 88 0 110 20 172 58 172 162z" fill="${top}"/>
    <path d="M40 540c0-104 62-142 172-162 22 34 66 34 88 0 110 20 172 58 172 162z" fill="url(#light)"/>
    <path d="M206 379c20 42 80 42 100 0l12 3c-24 58-100 58-124 0z" ${shade(0.25, '#000')}/>
    ${style === 'scarf' ? `<path d="M164 300c10 60 174 60 184 0 40 50 20 100-92 104-112-4-132-54-92-104z" fill="${hairColour}"/>` : `<ellipse cx="173" cy="222" rx="13" ry="21" fill="${skin}"/><ellipse cx="339" cy="222" rx="13" ry="21" fill="${skin}"/><ellipse cx="339" cy="222" rx="13" ry="21" ${shade(0.15)}/>`}
    <path d="M174 200c0-60 34-92 82-92s82 32 82 92c0 76-34 136-82 136s-82-60-82-136z" fill="${skin}"/>
    <g clip-path="url(#face)">
      <ellipse cx="350" cy="230" rx="52" ry="120" ${shade(0.2)} filter="url(#soft)"/>
      <ellipse cx="212" cy="256" rx="20" ry="13" fill="#e0604c" opacity=".2" filter="url(#soft)"/>
      <ellipse cx="300" cy="256" rx="20" ry="13" fill="#e0604c" opacity=".2" filter="url(#soft)"/>
      ${look.beard ? `<path d="M166 226c14 20 22 34 34 38 30-12 82-12 112 0 12-4 20-18 34-38v130H166z" fill="${beard}" opacity=".92"/><path d="M226 282c18-10 42-10 60 0-4 22-56 22-60 0z" fill="${skin}"/>` : ''}
      ${look.stubble ? `<path d="M170 240c20 24 30 30 42 32 30-8 58-8 88 0 12-2 22-8 42-32v110H170z" ${shade(0.16, '#20140e')} filter="url(#soft)"/>` : ''}
    </g>
    ${[222, 290].map((x) => `<path d="M${x - 15} 215c8-11 22-11 30 0-8 8-22 8-30 0z" fill="#fdfaf6"/><circle cx="${x}" cy="213" r="7.4" fill="${['#3b2516', '#2c1a10', '#4f6b57', '#3b2516', '#241610', '#2c1a10'][index % 6]}"/><circle cx="${x}" cy="213" r="3.6" fill="#0c0806"/><circle cx="${x + 2.5}" cy="210" r="2" fill="#fff"/><path d="M${x - 16} 214c8-13 24-13 32 0" fill="none" stroke="#1d110c" stroke-width="3.4" stroke-linecap="round"/>`).join('')}
    <path d="M203 194c10-8 26-9 37-3M272 191c11-6 27-5 37 3" fill="none" stroke="${style === 'bald' || style === 'scarf' ? '#1f1511' : hairColour}" stroke-width="6.5" stroke-linecap="round"/>
    <path d="M258 214c2 16 8 26 8 34-2 8-16 8-20 3" fill="none" stroke="#4a1d10" stroke-opacity=".45" stroke-width="4" stroke-linecap="round"/>
    <path d="M230 280c16 8 36 8 52 0-6 22-46 22-52 0z" fill="${look.lips ?? '#a85c50'}"/><path d="M235 282c14 5 28 5 42 0-4 8-38 8-42 0z" fill="#fff" opacity=".92"/>
    ${
      look.freckles
        ? [
            [206, 244],
            [216, 250],
            [226, 243],
            [290, 244],
            [300, 250],
            [310, 243],
            [250, 236],
          ]
            .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="2.2" fill="#b8683d" opacity=".6"/>`)
            .join('')
        : ''
    }
    <path d="${front}" fill="${hairColour}"/><path d="${front}" fill="url(#light)"/>
    ${look.glasses ? `<g fill="#fff" fill-opacity=".12" stroke="${look.glasses}" stroke-width="5"><rect x="196" y="194" width="52" height="42" rx="17"/><rect x="264" y="194" width="52" height="42" rx="17"/><path d="M248 210c5-5 11-5 16 0M196 208l-20-5M316 208l20-5" fill="none"/></g>` : ''}
    ${look.earrings ? `<circle cx="171" cy="250" r="6" fill="${look.earrings}"/><circle cx="341" cy="250" r="6" fill="${look.earrings}"/>` : ''}
  </g>
</svg>`
}

/** The face of "portrait-7", and of any other number. */
export const drawPortrait = (number: number) =>
  sharp(Buffer.from(draw(looks[number - 1] ?? inventLook(number), number - 1)))
