// Everything: types, lint, unit tests, the journeys on phones, the production bundles, the
// journeys in a browser.
import { findChromium } from './chromium.mjs'
import { installPackages } from './run.mjs'
import { runSteps } from './runSteps.mjs'
import { bundles, checks, journeys, layouts, phoneTests, unitTests } from './steps.mjs'

installPackages()
findChromium()
// What others wait for comes first, and the many small steps fill up the end.
const [web, ...otherBundles] = bundles
await runSteps([web, ...checks, unitTests(), phoneTests, ...otherBundles, ...layouts, ...journeys])
