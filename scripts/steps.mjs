// The steps of `npm run check` and `npm test`. Their `cores` and `memory` are measured values.
import { readdirSync, statSync } from 'node:fs'
import path from 'node:path'
import { forUsers, quiet, root } from './run.mjs'

/** @typedef {import('./runSteps.mjs').Step} Step */

/** @type {Step[]} */
export const checks = [
  { name: 'types for phones', command: ['tsc', '--noEmit', '-p', 'tsconfig.json'] },
  { name: 'types for browsers', command: ['tsc', '--noEmit', '-p', 'tsconfig.web.json'] },
  // The rule for promises that are not awaited needs the types.
  { name: 'lint', command: ['oxlint', '--type-aware'] },
  { name: 'unused files and exports', command: ['knip'] },
  { name: 'formatting', command: ['oxfmt', '--check'] },
  { name: 'who imports whom', command: ['eslint', '--max-warnings', '0', 'app', 'scripts'] },
]

/** @returns {Step} */
const jest = (name, workers, single, ...which) => ({
  name,
  command: [...single, ...which, `--maxWorkers=${workers}`],
  cores: workers,
  memory: workers * 1.5,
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
    // The bundles for phones run in node, so they must not be bytecode. A test compiles them with Hermes, too.
    // Like the builds for the stores, they are not minified.
    ...(platform === 'web' ? [] : ['--no-bytecode', '--no-minify']),
  ],
  env: { ...quiet, ...env },
  cores: 3,
  memory: 3,
})

export const bundles = [
  bundle('web', 'web'),
  // The second bundle for browsers, and the second one for phones, find most modules in the cache of the first.
  { ...bundle('users', 'web', forUsers), after: ['bundle web'] },
  // Android has the build for users, iPhones the one for developers, with the mock services.
  bundle('android', 'android', forUsers),
  { ...bundle('ios', 'ios'), after: ['bundle android'] },
]

/** The journeys on a headless phone check the layout of every screen. @type {Step[]} */
export const phoneJourneys = ['android', 'ios'].map((system) => ({
  name: `screens laid out by ${system}`,
  command: ['tsx', '--test', `journeys/headlessPhone/${system}.journey.ts`],
  needs: [`bundle ${system}`],
  memory: 2,
}))

/** @type {Step} */
export const nativeProjects = {
  name: 'native projects',
  command: ['tsx', '--test', 'scripts/native/checkProjects.ts'],
}

/** A file's size stands for its running time. Those that walk through all forms and screens are short, but slow. */
const size = (file) =>
  /formsOf|screens/.test(file) ? Infinity : statSync(path.join(root, file)).size

/** The journeys in a browser, the longest first. @type {Step[]} */
export const journeys = readdirSync(path.join(root, 'journeys'))
  .filter((name) => name.endsWith('.journey.ts'))
  .map((name) => `journeys/${name}`)
  .sort((a, b) => (size(a) === size(b) ? 0 : size(b) - size(a)))
  .map((file) => ({
    name: file,
    command: ['tsx', '--test', file],
    needs: ['bundle web', ...(/forUsers|screens/.test(file) ? ['bundle users'] : [])],
    cores: 1.5,
  }))
