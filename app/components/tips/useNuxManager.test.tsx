/*
 * Checks when a tip shows, and what is stored afterwards. The configuration comes from
 * `setLocalValues`, and each call of `manager` renders the hook with a Redux store of its own. One
 * showing can therefore affect the next only through the local storage, which is emptied before
 * each test.
 */
import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { LocalStorage } from 'app/services/state/LocalStorage'
import { getStorageKey, nuxKey } from './nuxKey'
import { useNuxManager } from './useNuxManager'

const tip = nuxKey.CalendarSyncSheet
const HOUR = 3_600_000
const inOneHour = () => Date.now() + HOUR

function manager(ssoId = 'u1') {
  const store = configureStore({ reducer: () => ({ user: { credentials: { ssoId } } }) })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  // The store holds just the path that the hook selects, `user.credentials.ssoId`.
  return renderHook(useNuxManager, { wrapper }).result.current
}

/** How often the tip shows when it is requested. */
async function shown(user?: string, perUser?: boolean) {
  const show = jest.fn()
  const { consumeNuxIfAvailable } = manager(user)
  await act(async () => {
    consumeNuxIfAvailable(tip, show, perUser)
    // `consumeNuxIfAvailable` doesn't hand out the promise of its storage read, so the test waits
    // a moment before it counts the calls.
    await new Promise((resolve) => setTimeout(resolve, 10))
  })
  return show.mock.calls.length
}

beforeEach(() => localStorage.clear())

// A missing end defaults to 0, which is in 1970. The end 'soon' becomes NaN, and no time is less
// than that.
test.each([
  ['nothing is set', undefined],
  ['it is off', { enabled: false, expires: inOneHour() }],
  ['it has no end', { enabled: true }],
  ['it has ended', { enabled: true, expires: Date.now() - HOUR }],
  ['its end is no date', { enabled: true, expires: 'soon' }],
])('a tip does not show when %s', async (_case, entry) => {
  setLocalValues({ configs: { nux: { [tip]: entry } } })
  expect(manager().consumeNuxIfAvailable(tip, () => {})).toBe(false)
  expect(await shown()).toBe(0)
  expect(localStorage).toHaveLength(0)
})

test('a tip shows once for each user, or once on the device', async () => {
  const expires = new Date(inOneHour()).toISOString()
  setLocalValues({ configs: { nux: { [tip]: { enabled: true, expires } } } })
  expect([await shown('u1'), await shown('u1'), await shown('u2')]).toEqual([1, 0, 1])
  // Without the user the key is `nux:calendar_sync_sheet`. The showings per user haven't set it,
  // so u1 sees the tip again, and u2 then finds it used.
  expect([await shown('u1', false), await shown('u2', false)]).toEqual([1, 0])
  expect(await manager('u1').hasNuxBeenConsumed(tip)).toBe(true)
  // The inner quotes belong to the stored value: the text is kept as JSON.
  expect(localStorage.getItem('nux:u1:calendar_sync_sheet')).toBe('"true"')

  // Only 'true' counts as shown, so a key with another value doesn't hold the tip back.
  await LocalStorage.setItem(getStorageKey(tip, 'u1'), 'false')
  expect(await shown('u1')).toBe(1)
})
