// All checks and tests: types, lint, unit tests, the journeys on phones, the production bundles and the journeys in a
// browser.
import { findBrowserFault } from './chromium.mjs'
import { clearBuildSettings, installPackages } from './run.mjs'
import { runSteps } from './runSteps.mjs'
import {
  bundles,
  checks,
  journeys,
  nativeProjects,
  phoneJourneys,
  phoneTests,
  unitTests,
} from './steps.mjs'

await installPackages()
clearBuildSettings()
const browserFault = await findBrowserFault()
// The bundle that most steps need comes first, and the many small steps last.
const [web, ...otherBundles] = bundles
const steps = [
  web,
  ...checks,
  nativeProjects,
  unitTests(),
  phoneTests,
  ...otherBundles,
  ...phoneJourneys,
]
await runSteps(browserFault ? steps : [...steps, ...journeys])
if (browserFault) {
  console.log(`\nNot run: the ${journeys.length} journeys in a browser.\n${browserFault}`)
  // Otherwise CI, which reads only the exit code, would take them for passed.
  process.exitCode = 1
}
