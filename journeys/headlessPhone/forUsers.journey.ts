import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { test } from 'node:test'
import { createServer } from 'server/createServer'
import { findDeveloperTraces } from '../findDeveloperTraces'
import { press } from './openScreens'
import { findBundle, startPhone } from './startPhone'
import { allIn, isText, readText } from './view'

const build = 'android-users'

test('users get no test cards, mock accounts, test servers or file names on phones', () => {
  const script = readFileSync(findBundle('android', build), 'utf8')
  assert.deepEqual(findDeveloperTraces([script]), [])
})

test('the app for users starts on a phone', async () => {
  const server = await createServer()
  try {
    const phone = await startPhone({
      ...{ system: 'android', build, locale: 'en-US', serverUrl: server.url },
      size: { width: 390, height: 844, insets: { top: 24, bottom: 24, left: 0, right: 0 } },
    })
    await phone.clock.advance(5000)
    await press(phone, 'continueAsGuestBtn')
    const texts = [...allIn(phone.screen.getViews())].filter(isText).map(readText)
    phone.stop()
    assert.deepEqual(phone.takeErrors(), [])
    assert.ok(texts.includes('What are you planning in Los Angeles?'), texts.join(', '))
  } finally {
    await server.close()
  }
})
