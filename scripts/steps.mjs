// The steps of `npm run check` and `npm test`; their cores and memory are measured.
import { readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import { forUsers, quiet, root } from './run.mjs'

/** @typedef {import('./runSteps.mjs').Step} Step */

/** @type {Step[]} */
export const checks = [
  { name: 'types for phones', command: ['tsc', '--noEmit', '-p', 'tsconfig.json'] },
  { name: 'types for browsers', command: ['tsc', '--noEmit', '-p', 'tsconfig.web.json'] },
  // The types tell it of promises that nobody awaits.
  { name: 'lint', command: ['oxlint', '--type-aware'] },
  { name: 'unused files and exports', command: ['knip'] },
  { name: 'formatting', command: ['oxfmt', '--check'] },
  { name: 'who imports whom', command: ['eslint', '--max-warnings', '0', 'app'] },
]

/** @returns {Step} */
const jest = (name, hands, single, ...which) => ({
  name,
  command: [...single, ...which, `--maxWorkers=${hands}`],
  cores: hands,
  memory: hands * 1.5,
  single,
})

export const unitTests = (...which) => jest('unit tests', 4, ['jest'], ...which)

const onPhones = ['jest', '--config', 'journeys/nativeCode/jest.config.js']
export const phoneTests = jest('tests on phones', 2, onPhones)

/** @returns {Step} */
const bundle = (folder, platform, env = {}) => ({
  name: `bundle ${folder}`,
  command: [
    ...['expo', 'export', '-p', platform, '--output-dir', `dist/${folder}`],
    // Node runs those of phones, and what runs them compiles them for the phones' engine, too. As in the
    // stores' builds, nothing shortens them before.
    ...(platform === 'web' ? [] : ['--no-bytecode', '--no-minify']),
  ],
  env: { ...quiet, ...env },
  cores: 3,
  memory: 3,
})

export const bundles = [
  bundle('web', 'web'),
  // A second bundle for browsers finds most modules as the first one has left them, and so does one for phones.
  { ...bundle('users', 'web', forUsers), after: ['bundle web'] },
  bundle('android', 'android'),
  { ...bundle('ios', 'ios'), after: ['bundle android'] },
]

/** Every screen as phones lay it out. @type {Step[]} */
export const layouts = ['android', 'ios'].map((system) => ({
  name: `screens laid out by ${system}`,
  command: ['tsx', '--test', `journeys/headlessPhone/${system}.journey.ts`],
  needs: [`bundle ${system}`],
  memory: 2,
}))

/** The forms' journeys are short to read, and walk long tables. */
const size = (file) => (file.includes('formsOf') ? Infinity : statSync(path.join(root, file)).size)

/** The journeys in a browser, the longest first. @type {Step[]} */
export const journeys = readdirSync(path.join(root, 'journeys'))
  .filter((name) => name.endsWith('.journey.ts'))
  .map((name) => `journeys/${name}`)
  .sort((a, b) => (size(a) === size(b) ? 0 : size(b) - size(a)))
  .map((file) => ({
    name: file,
    command: ['tsx', '--test', file],
    needs: ['bundle web', ...(file.includes('forUsers') ? ['bundle users'] : [])],
    cores: 1.1,
  }))
