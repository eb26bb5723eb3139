// Writes the path tables of app/icons from the drawings that sources.mjs names.
//   node scripts/icons/make.mjs
/* eslint-disable import/namespace, import/no-named-as-default-member -- the drawings are looked up by their names */
import * as mdi from '@mdi/js'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import path from 'node:path'
import opentype from 'opentype.js'
import * as simple from 'simple-icons'
import { letterings, namedIcons, sizedIcons } from './sources.mjs'

const folder = path.join(
  path.dirname(createRequire(import.meta.url).resolve('@fluentui/svg-icons/package.json')),
  'icons',
)
const sizes = [16, 20, 24, 28, 32, 48]
const lines = (table) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split(' '))
const missing = []

const argumentCounts = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 }

/** Scales a path, then moves it. */
function place(d, scale, dx = 0, dy = 0) {
  const out = []
  const write = (value) => String(Math.round(value * 100) / 100)
  let command = ''
  let isFirst = true
  // The flags of an arc may stand without blanks, so numbers are taken from the text itself.
  const numbers = /\s*,?\s*([-+]?(?:\d*\.\d+|\d+\.?)(?:e[-+]?\d+)?)/y
  const flag = /\s*,?\s*([01])/y
  const letter = /\s*,?\s*([a-zA-Z])/y
  let at = 0
  const read = (pattern) => {
    pattern.lastIndex = at
    const match = pattern.exec(d)
    if (match) at = pattern.lastIndex
    return match?.[1]
  }
  while (at < d.length) {
    const next = read(letter)
    if (next) command = next
    else if (/^\s*$/.test(d.slice(at))) break
    const kind = command.toUpperCase()
    const isAbsolute = command === kind || isFirst
    const values = []
    for (let index = 0; index < argumentCounts[kind]; index++) {
      const isFlag = kind === 'A' && (index === 3 || index === 4)
      const value = Number(read(isFlag ? flag : numbers))
      const isLength = !(kind === 'A' && index >= 2 && index <= 4)
      const isPoint = kind !== 'A' || index > 4
      const isY = kind === 'V' || (kind === 'A' ? index === 6 : kind !== 'H' && index % 2 === 1)
      const move = isAbsolute && isPoint ? (isY ? dy : dx) : 0
      values.push(isLength ? write(value * scale + move) : String(value))
    }
    out.push((isFirst ? 'M' : command) + values.join(' '))
    isFirst = false
    if (command === 'M') command = 'L'
    if (command === 'm') command = 'l'
  }
  return out.join('')
}

const readPaths = (file) =>
  existsSync(file)
    ? [...readFileSync(file, 'utf8').matchAll(/ d="([^"]+)"/g)].map(([, d]) => d)
    : undefined

/** The paths of a subject by the size of their grid. */
function drawings(source) {
  const [, set = '', name] = source.match(/^(?:(\w+):)?(.+)$/)
  if (set === 'mdi') return { 24: mdi[`mdi${name}`] && [mdi[`mdi${name}`]] }
  if (set === 'simple') return { 24: simple[`si${name}`] && [simple[`si${name}`].path] }
  const form = set ? 'filled' : 'regular'
  return Object.fromEntries(
    sizes
      .map((size) => [size, readPaths(path.join(folder, `${name}_${size}_${form}.svg`))])
      .filter(([, paths]) => paths),
  )
}

/** The app asks for few icons at the larger sizes; elsewhere the drawing for 24 is scaled. */
const large = ['Account', 'AccountFilled', 'CalendarDates', 'CircleCheck', 'Lock']
const isKept = (base, size, found) =>
  Number(size) <= 24 || large.includes(base) || found.every(([other]) => Number(other) > 24)

const sized = {}
for (const [base, source] of lines(sizedIcons)) {
  const found = Object.entries(drawings(source)).filter(([, paths]) => paths)
  if (!found.length) missing.push(`${base} ${source}`)
  for (const [size, paths] of found) {
    if (!isKept(base, size, found)) continue
    // The slim drawing loses the empty sides of its grid.
    const slimmer = source.startsWith('slim:') ? -(4 + 2 * sizes.indexOf(Number(size))) / 2 : 0
    sized[`${base}${size}`] = slimmer ? paths.map((d) => place(d, 1, slimmer)) : paths
  }
}

const named = {}
for (const [name, grid, source] of lines(namedIcons)) {
  const found = drawings(source)
  const paths = found[grid] ?? found[24] ?? found[20] ?? Object.values(found)[0]
  if (!paths) {
    missing.push(`${name} ${source}`)
    continue
  }
  const drawn = Number(Object.keys(found).find((size) => found[size] === paths))
  named[name] = drawn === Number(grid) ? paths : paths.map((d) => place(d, grid / drawn))
}

/** Draws a text so that it fills the box. */
function drawText([font, text, [left, top, width, height]]) {
  const file = path.join(import.meta.dirname, `../../app/assets/fonts/${font}.ttf`)
  const { buffer, byteOffset, byteLength } = readFileSync(file)
  const face = opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength))
  // Letter by letter: the library cannot read the fonts' rules for joining letters.
  const outline = new opentype.Path()
  let x = 0
  for (const letter of text) {
    const glyph = face.charToGlyph(letter)
    outline.extend(glyph.getPath(x, 0, 100))
    x += (glyph.advanceWidth / face.unitsPerEm) * 100
  }
  const { x1, y1, x2, y2 } = outline.getBoundingBox()
  const scaleX = width / (x2 - x1)
  const scaleY = height / (y2 - y1)
  for (const command of outline.commands) {
    for (const key of ['x', 'x1', 'x2']) {
      if (key in command) command[key] = left + (command[key] - x1) * scaleX
    }
    for (const key of ['y', 'y1', 'y2']) {
      if (key in command) command[key] = top + (command[key] - y1) * scaleY
    }
  }
  return outline.toPathData(2)
}
const drawnLetterings = Object.fromEntries(
  Object.entries(letterings).map(([name, lettering]) => [name, drawText(lettering)]),
)

const write = (file, comment, constant, table) =>
  writeFileSync(
    path.join(import.meta.dirname, '../../app/icons', file),
    `// Written by scripts/icons/make.mjs.\n\n${comment}\nexport const ${constant} = ${JSON.stringify(table, null, 1)}\n`,
  )
write(
  'sizedPaths.ts',
  '/** The drawings of the sized icons, by base name and size of their grid. */',
  'paths: Record<string, string[]>',
  sized,
)
write('namedPaths.ts', '/** The drawings of the named icons. */', 'namedPaths', named)
write(
  'letterings.ts',
  '/** Words drawn as outlines: they follow neither language nor font. */',
  'letterings',
  drawnLetterings,
)
if (missing.length) console.error(`No drawing for:\n${missing.join('\n')}`)
