import { existsSync, readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import { root } from '../scripts/run.mjs'
import { toTyped } from '../scripts/runSteps.mjs'
import { bundles } from '../scripts/steps.mjs'

/** What the bundles are made of. */
const sources = [
  'app',
  'public',
  'scripts/bundles',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
]

const timeOf = (file: string) => statSync(file).mtimeMs

function filesIn(source: string) {
  const place = path.join(root, source)
  if (!statSync(place).isDirectory()) return [place]
  const entries = readdirSync(place, { recursive: true, withFileTypes: true })
  return entries
    .filter((entry) => entry.isFile())
    .map(({ parentPath, name }) => path.join(parentPath, name))
}

/** A file that was edited since the making of the bundle began. */
function findEdited(folder: string) {
  const begun = Math.min(...readdirSync(folder).map((name) => timeOf(path.join(folder, name))))
  return sources
    .flatMap(filesIn)
    .find((file) => !/\.test\.tsx?$/.test(file) && timeOf(file) > begun)
}

/**
 * The folder of a production bundle. An outdated one would prove nothing of the app as it is: the journey
 * ends, and says how to make a new one.
 */
export function requireBundle(build: string) {
  const name = path.join('dist', build)
  const folder = path.join(root, name)
  const edited = existsSync(folder) ? findEdited(folder) : ''
  if (edited === undefined || (edited && process.env.ANY_BUNDLE)) return folder
  const reason = edited ? `is older than ${path.relative(root, edited)}` : 'is missing'
  const step = bundles.find((step) => step.name === `bundle ${build}`)
  throw new Error(
    `${name} ${reason}. To make it anew: ${step && toTyped(step)}\nANY_BUNDLE=1 takes it as it is.`,
  )
}
