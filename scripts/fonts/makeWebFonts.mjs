// Compresses the app's fonts for browsers, after one of them has changed: node scripts/fonts/makeWebFonts.mjs
import { execFileSync } from 'node:child_process'
import { readdirSync } from 'node:fs'

const folder = new URL('../../app/assets/fonts/', import.meta.url).pathname
for (const font of readdirSync(folder).filter((name) => name.endsWith('.ttf'))) {
  const compressed = font.replace('.ttf', '.woff2')
  const command = ['--yes', '--package=wawoff2@2.0.1', 'woff2_compress.js', font, compressed]
  execFileSync('npx', command, { cwd: folder, stdio: 'inherit' })
}
