import assert from 'node:assert/strict'
import { test } from 'node:test'
import { forUsers } from '../scripts/run.mjs'
import { byId, startApp } from './app'

/** What only developers may meet. */
const traces = [
  'priya@example.com',
  '4242424242424242',
  forUsers.EXPO_PUBLIC_ALPHA_URL,
  forUsers.EXPO_PUBLIC_CLOUDFLARE_CLIENT_SECRET,
  'app/screens/',
]

test('users get no test cards, played accounts, test servers or names of files', async () => {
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
  assert.ok(scripts.some((name) => name.includes('laterScreens')))
  const texts = await Promise.all(scripts.map(async (name) => (await fetch(name)).text()))
  const found = traces.filter((trace) => texts.some((text) => text.includes(trace)))
  assert.deepEqual(found, [])
})
