import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { test } from 'node:test'
import { findDeveloperTraces } from '../findDeveloperTraces'
import { findBundle } from './startPhone'
import { testScreens } from './testScreens'

test('users get no test cards, mock accounts, test servers or file names on phones', () => {
  const script = readFileSync(findBundle('android'), 'utf8')
  assert.deepEqual(findDeveloperTraces([script]), [])
})

testScreens('android')
