// The fast part of the tests: types for phones and for browsers, lint, unit tests.
import { installPackages, run } from './run.mjs'

installPackages()
run('npx', ['tsc', '--noEmit', '-p', 'tsconfig.json'])
run('npx', ['tsc', '--noEmit', '-p', 'tsconfig.web.json'])
run('npx', ['oxlint'])
run('npx', ['eslint', '--concurrency', 'auto', '--max-warnings', '0', '.'])
run('npx', ['jest', ...process.argv.slice(2)])
