// The quick checks: types for phones and for browsers, lint, unit tests.
import { clearBuildSettings, installPackages } from './run.mjs'
import { runSteps } from './runSteps.mjs'
import { checks, unitTests } from './steps.mjs'

await installPackages()
clearBuildSettings()
await runSteps([unitTests(...process.argv.slice(2)), ...checks])
