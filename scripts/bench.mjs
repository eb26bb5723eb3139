// Runs the benchmarks in scripts/bench on the build for users: npm run bench
// Compares it with another such build, for example one from before a change: npm run bench -- dist/before
import { readdirSync } from 'node:fs'
import path from 'node:path'
import { findBrowserFault } from './chromium.mjs'
import { clearBuildSettings, forUsers, installPackages, quiet, root, run } from './run.mjs'

await installPackages()
clearBuildSettings()
const fault = await findBrowserFault()
if (fault) {
  console.error(fault)
  process.exit(1)
}
const build = ['expo', 'export', '-p', 'web', '--output-dir', 'dist/users']
run('npx', build, { ...quiet, ...forUsers })
console.log('In brackets: how many times longer than a piece of work that never changes.')
const files = readdirSync(path.join(root, 'scripts', 'bench'))
for (const file of files.filter((name) => name.endsWith('.ts')).sort()) {
  console.log(`\nMeasuring ${path.parse(file).name}, which can take some minutes …`)
  run('npx', ['tsx', `scripts/bench/${file}`, ...process.argv.slice(2)])
}
