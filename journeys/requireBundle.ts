import { existsSync, readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import { root } from '../scripts/run.mjs'
import { toCommandLine } from '../scripts/runSteps.mjs'
import { bundles } from '../scripts/steps.mjs'

/** The sources of the bundles. */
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

/** A source file that was edited after the build of the bundle started. */
function findEdited(folder: string) {
  const begun = Math.min(...readdirSync(folder).map((name) => timeOf(path.join(folder, name))))
  return sources
    .flatMap(filesIn)
    .find((file) => !/\.test\.tsx?$|\.DS_Store$/.test(file) && timeOf(file) > begun)
}

/**
 * Returns the folder of a production bundle. Throws if it is older than the sources, since journeys would then
 * test an old version of the app. The error says how to build a new one.
 */
export function requireBundle(build: string) {
  const name = path.join('dist', build)
  const folder = path.join(root, name)
  const edited = existsSync(folder) ? findEdited(folder) : ''
  if (edited === undefined || (edited && process.env.ANY_BUNDLE)) return folder
  const reason = edited
    ? `is older than ${path.relative(root, edited)} (ANY_BUNDLE=1 uses it as it is)`
    : 'is missing'
  const step = bundles.find((step) => step.name === `bundle ${build}`)
  throw new Error(`${name} ${reason}. To build it: ${step && toCommandLine(step)}`)
}
