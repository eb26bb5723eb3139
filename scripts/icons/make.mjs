// Writes the path tables of app/icons from the drawings that sources.mjs names.
//   node scripts/icons/make.mjs
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import opentype from 'opentype.js'
import * as companies from 'simple-icons'
import { run } from '../run.mjs'
import { drawings } from './drawings.mjs'
import { outline, place } from './outline.mjs'
import { letterings, namedIcons, sizedIcons, startDrawings } from './sources.mjs'

const packages = path.join(import.meta.dirname, '../../node_modules')
const fluent = path.join(packages, '@fluentui/svg-icons/icons')
const phosphor = path.join(packages, '@phosphor-icons/core/assets/regular')

/**
 * The space before the d keeps attributes such as id="…" from matching.
 */
const readPaths = (file) =>
  [...readFileSync(file, 'utf8').matchAll(/ d="([^"]+)"/g)].map(([, d]) => d)

/**
 * A drawing that already has the right size keeps its text as it is; any other is rewritten by
 * place. From 256 to 24 the factor is 0.09375.
 */
const scaled = (paths, from, to) => (from === to ? paths : paths.map((d) => place(d, to / from)))

/** Fluent has most icons in several sizes. A missing size is scaled, if possible from size 24. */
function readFluent(name, form, size) {
  // The wanted size comes first, so another is taken only if that file is missing: for size 20
  // without a file, the 24 drawing is scaled by 20/24.
  const drawn = [size, 24, 20, 28, 16, 32, 48].find((each) =>
    existsSync(path.join(fluent, `${name}_${each}_${form}.svg`)),
  )
  if (!drawn) throw new Error(`No drawing for ${name}`)
  return scaled(readPaths(path.join(fluent, `${name}_${drawn}_${form}.svg`)), drawn, size)
}

/** Returns the paths of an icon, scaled to a square grid of this size. */
function draw(source, size) {
  // "filled:person" gives the set "filled" and the name "person"; plain "person" gives no set.
  const [, set, name] = source.match(/^(?:(\w+):)?(.+)$/)
  switch (set) {
    case 'own': {
      const { grid, pen, paths } = drawings[name]
      // A drawing whose grid is not a number keeps its own coordinates.
      const scale = typeof grid === 'number' ? size / grid : 1
      return paths.map((parts) => outline(parts, pen, scale))
    }
    case 'line':
      return scaled(readPaths(path.join(phosphor, `${name}.svg`)), 256, size)
    case 'simple':
      return scaled([companies[`si${name}`].path], 24, size)
    case 'slim': {
      // The grid of a slim icon is narrower: it has no empty sides.
      const sides = 4 + 2 * [16, 20, 24, 28, 32, 48].indexOf(size)
      // For size 24 the empty sides are 4 + 2 * 2 = 8 wide together, so the paths move 4 to the
      // left.
      return readFluent(name, 'filled', size).map((d) => place(d, 1, -sides / 2))
    }
    default:
      // The prefix "filled" is itself the form in Fluent's file names. An unknown prefix also ends
      // up here, and fails if no file has such a form.
      return readFluent(name, set ?? 'regular', size)
  }
}

/** Converts a text to outlines that fill the box. */
function drawText([font, text, [left, top, width, height]]) {
  const file = path.join(import.meta.dirname, `../../app/assets/fonts/${font}.ttf`)
  const { buffer, byteOffset, byteLength } = readFileSync(file)
  // A Buffer can be a window on a larger, shared ArrayBuffer, so just the font's own bytes are cut
  // out.
  const face = opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength))
  // Letter by letter: the library can't parse the fonts' ligature rules.
  const outlines = new opentype.Path()
  let x = 0
  for (const letter of text) {
    const glyph = face.charToGlyph(letter)
    outlines.extend(glyph.getPath(x, 0, 100))
    // Moves on by the letter's width at font size 100: 600 of 1000 units are 60. Kerning is not
    // applied.
    x += (glyph.advanceWidth / face.unitsPerEm) * 100
  }
  const { x1, y1, x2, y2 } = outlines.getBoundingBox()
  // Width and height are stretched separately, so the box decides the proportions of the letters.
  const scaleX = width / (x2 - x1)
  const scaleY = height / (y2 - y1)
  // Curves also have control points, which must move along with the end point. A closing command
  // has no coordinates, hence the checks.
  for (const command of outlines.commands) {
    for (const key of ['x', 'x1', 'x2']) {
      if (key in command) command[key] = left + (command[key] - x1) * scaleX
    }
    for (const key of ['y', 'y1', 'y2']) {
      if (key in command) command[key] = top + (command[key] - y1) * scaleY
    }
  }
  // In some fonts a letter consists of overlapping paths, which are merged here.
  return outline([{ kind: 'solid', d: outlines.toPathData(4) }], 0, 1)
}

const rows = (table) =>
  table
    .trim()
    .split('\n')
    .map((row) => row.split(' '))

const sized = {}
for (const [name, source, sizes = '24'] of rows(sizedIcons)) {
  // "Check checkmark 16,24" becomes the entries Check16 and Check24.
  for (const size of sizes.split(',').map(Number)) sized[`${name}${size}`] = draw(source, size)
}

const named = {}
for (const [name, source, size] of rows(namedIcons)) named[name] = draw(source, Number(size))
for (const [name, text] of Object.entries(letterings)) named[name] = [drawText(text)]

const quote = (paths) => JSON.stringify(paths)
/**
 * Finds a sized icon by its drawing. Of several equal ones the last wins: CheckCircle24 and
 * CircleCheck24 look the same, so CheckMarkCircleIcon refers to CircleCheck24.
 */
const shared = new Map(Object.entries(sized).map(([name, paths]) => [quote(paths), name]))

/** The entries of a table. A drawing of the sized icons can be taken from them. */
const toEntries = (drawings, canShare = false) =>
  Object.entries(drawings).map(([name, paths]) => {
    const source = canShare && shared.get(quote(paths))
    return `${name}: ${source ? `paths.${source}` : `() => ${quote(paths)}`}`
  })

/**
 * The formatter runs on the written file, so the indentation and missing line breaks of the
 * templates do not matter.
 */
function write(file, text) {
  const target = path.join(import.meta.dirname, '../../app/icons', file)
  writeFileSync(target, `// Written by scripts/icons/make.mjs.\n\n${text}`)
  run('npx', ['oxfmt', target])
}

// An array in a template is joined with commas, which turns the entries into the body of an
// object. The same holds for the tables below.
write(
  'sizedPaths.ts',
  `import type { Drawing } from './drawing'

  /** The drawings of the sized icons, by name and size of their grid. */
  export const paths: Record<string, Drawing> = {${toEntries(sized)}}`,
)
/**
 * ArrowDown becomes ARROW_DOWN, and AppleTV becomes APPLE_T_V, as each capital after the first
 * letter gets an underscore.
 */
const constantName = (name) => name.replace(/(?!^)[A-Z]/g, (letter) => `_${letter}`).toUpperCase()

write(
  'IconNameBase.ts',
  `/** The names of the sized icons; an icon is asked for by its name and a size, "Coffee24". */
  export const IconNameBase = {${rows(sizedIcons).map(([name]) => `${constantName(name)}: '${name}'`)}} as const`,
)
write(
  'namedPaths.ts',
  `import { paths } from './sizedPaths'

  /**
   * The drawings of the named icons, and words drawn as outlines, which follow neither language nor font. Where both
   * sets show the same, they share it.
   */
  export const namedPaths = {${toEntries(named, true)}}`,
)

const pick = (drawings, names) =>
  Object.fromEntries(
    names.split(' ').map((name) => {
      // A misspelt or removed name stops the script here instead of leaving a gap in the start
      // drawings.
      if (!drawings[name]) throw new Error(`No drawing for ${name}`)
      return [name, drawings[name]]
    }),
  )
// The drawings are written out in full, not shared, so that this module does not import the large
// tables.
write(
  'startDrawings.ts',
  `import type { Drawings } from './drawing'

  /** What a browser draws before it has loaded all drawings. */
  export const startDrawings: Drawings = {
    paths: {${toEntries(pick(sized, startDrawings.sized))}},
    namedPaths: {${toEntries(pick(named, startDrawings.named))}},
  }`,
)
