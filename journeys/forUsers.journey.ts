/*
 * Checks what users receive: the texts of the scripts that a page has loaded, the syntax of the
 * script files in the build, and the refusal to export with a blank address. The first test opens
 * the log-in screen before it collects scripts, because it can inspect only those that the browser
 * has requested by then.
 */
import assert from 'node:assert/strict'
import { spawnSync } from 'node:child_process'
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { test } from 'node:test'
import { parse } from 'acorn'
import { forUsers, quiet } from '../scripts/run.mjs'
import { byId, startApp } from './app'
import { findDeveloperTraces } from './findDeveloperTraces'
import { requireBundle } from './requireBundle'

test('users get no test cards, mock accounts, test servers or file names', async () => {
  const { openPhone } = await startApp('users')
  const page = await openPhone()
  await byId(page, 'logInBtn').click()
  await byId(page, 'logInLogInBtn').waitFor()
  const services = page.getByRole('button', { name: /Apple|Facebook|Google/ })
  assert.equal(await services.count(), 0)

  const files = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => name),
  )
  const scripts = files.filter((name) => name.endsWith('.js'))
  // Without this script, which the page loads separately, the search below would pass while
  // missing a part of the app.
  assert.ok(scripts.some((name) => name.includes('deferredScreens')))
  const texts = await Promise.all(scripts.map(async (name) => (await fetch(name)).text()))
  assert.deepEqual(findDeveloperTraces(texts), [])
})

test('Safari 16.0 can parse every script, including those of packages', () => {
  const folder = path.join(requireBundle('users'), '_expo/static/js/web')
  for (const name of readdirSync(folder).filter((name) => name.endsWith('.js'))) {
    const script = readFileSync(path.join(folder, name), 'utf8')
    // A single piece of unknown syntax keeps a browser from running the whole file.
    assert.doesNotThrow(() => parse(script, { ecmaVersion: 2022 }), name)
    // Of ES2022, Safari 16.0 lacks lookbehinds and static blocks in classes.
    const place = script.search(/\(\?<[=!]|\bstatic\s*\{/)
    // `search` gives -1 when nothing matches, which becomes the empty text. Otherwise the failure
    // shows 80 characters from the match on, which helps to find it in a long line.
    assert.equal(place < 0 ? '' : script.slice(place, place + 80), '', name)
  }
})

test('a build without one of its addresses keeps the previous one', () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'previous-build-'))
  writeFileSync(path.join(folder, 'index.html'), 'the previous build')
  const { stderr } = spawnSync(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '-p', 'web', '--output-dir', folder],
    { env: { ...process.env, ...quiet, ...forUsers, EXPO_PUBLIC_BASE_URL: '' }, encoding: 'utf8' },
  )
  // The blank value comes last in the environment, so it overrides the one in `forUsers`. The
  // untouched index.html then shows that the export stopped before writing there.
  assert.match(stderr, /^A build for users also needs EXPO_PUBLIC_BASE_URL: /)
  assert.equal(readFileSync(path.join(folder, 'index.html'), 'utf8'), 'the previous build')
  rmSync(folder, { recursive: true })
})
