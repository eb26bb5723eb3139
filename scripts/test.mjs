// Everything: types, lint, unit tests, the three production bundles, the journeys in a browser.
import { findChromium } from './chromium.mjs'
import { installPackages, quiet, run } from './run.mjs'

installPackages()
run('node', ['scripts/check.mjs'])
for (const platform of ['web', 'android', 'ios']) {
  run('npx', ['expo', 'export', '-p', platform, '--output-dir', `dist/${platform}`], quiet)
}
findChromium()
run('npx', ['tsx', '--test', '--test-concurrency=2', 'journeys/*.journey.ts'])
