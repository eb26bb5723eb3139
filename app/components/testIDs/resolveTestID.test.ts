import { Platform } from 'react-native'
import { device } from 'app/platform/device/device'
import { preprocessTestIDs, resolveTestID } from './resolveTestID'

const prefixed = `${device.bundleId}:id/saveBtn`

afterEach(() => jest.restoreAllMocks())

test.each([
  ['android', 'saveBtn', prefixed],
  ['android', prefixed, prefixed],
  ['android', 'other.app:id/saveBtn', `${device.bundleId}:id/other.app:id/saveBtn`],
  ['ios', 'saveBtn', 'saveBtn'],
  ['ios', prefixed, 'saveBtn'],
  ['ios', `x${prefixed}`, `x${prefixed}`],
  ['web', 'saveBtn', 'saveBtn'],
  ['android', '', undefined],
  ['ios', undefined, undefined],
] as const)('on %s %p becomes %p', (os, id, expected) => {
  jest.replaceProperty(Platform, 'OS', os)
  expect(resolveTestID(id)).toBe(expected)
})

test('a table keeps its nesting and stays as it was', () => {
  const table = { save: prefixed, row: { title: 'title', none: '' } }
  expect(preprocessTestIDs(table)).toEqual({
    save: 'saveBtn',
    row: { title: 'title', none: undefined },
  })
  expect(table.save).toBe(prefixed)
})
