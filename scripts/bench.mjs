// Measures the production bundle, one file of scripts/bench after the other: npm run bench
import { readdirSync } from 'node:fs'
import path from 'node:path'
import { findChromium } from './chromium.mjs'
import { installPackages, quiet, root, run } from './run.mjs'

installPackages()
findChromium()
run('npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist/web'], quiet)
for (const file of readdirSync(path.join(root, 'scripts', 'bench')).sort()) {
  run('npx', ['tsx', `scripts/bench/${file}`])
}
