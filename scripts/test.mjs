// Everything: types, lint, unit tests, the journeys on phones, the production bundles, the
// journeys in a browser.
import { readdirSync } from 'node:fs'
import { findChromium } from './chromium.mjs'
import { forUsers, installPackages, quiet, run } from './run.mjs'

installPackages()
run('node', ['scripts/check.mjs'])
// The screens first: what is compiled while the app runs holds it up until its requests give up.
const phones = ['jest', '--config', 'journeys/phones/jest.config.js']
run('npx', [...phones, 'screens'])
run('npx', phones)
for (const platform of ['web', 'android', 'ios']) {
  run('npx', ['expo', 'export', '-p', platform, '--output-dir', `dist/${platform}`], quiet)
}
run('npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist/users'], { ...quiet, ...forUsers })
findChromium()
const journeys = readdirSync(new URL('../journeys', import.meta.url)).filter((name) =>
  name.endsWith('.journey.ts'),
)
const files = journeys.map((name) => `journeys/${name}`)
run('npx', ['tsx', '--test', '--test-concurrency=2', ...files])
