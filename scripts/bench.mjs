// Measures the search in the production bundle: npm run bench
import { findChromium } from './chromium.mjs'
import { installPackages, quiet, run } from './run.mjs'

installPackages()
findChromium()
run('npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist/web'], quiet)
run('npx', ['tsx', 'scripts/searchBench.ts'])
