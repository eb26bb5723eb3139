// Everything: types, lint, unit tests, the journeys on phones, the production bundles, the
// journeys in a browser.
import { findBrowserFault } from './chromium.mjs'
import { installPackages } from './run.mjs'
import { runSteps } from './runSteps.mjs'
import { bundles, checks, journeys, layouts, phoneTests, unitTests } from './steps.mjs'

installPackages()
const browserFault = await findBrowserFault()
// What others wait for comes first, and the many small steps fill up the end.
const [web, ...otherBundles] = bundles
const steps = [web, ...checks, unitTests(), phoneTests, ...otherBundles, ...layouts]
await runSteps(browserFault ? steps : [...steps, ...journeys])
if (browserFault) {
  console.log(`\nNot run: the ${journeys.length} journeys in a browser.\n${browserFault}`)
  // What reads nothing but this, as CI does, would take them for passed.
  process.exitCode = 1
}
