/*
 * Tests what a heart does while the script of the boards sheet is still being fetched. The mocked
 * loadScreen waits for promises that the tests hold, so each test decides when the script arrives
 * or fails. Between press and outcome, a test checks the busy state of the hearts, then whether
 * the sheet is open.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react'
import { Navigate } from 'app/navigation/navigationService'
import { selectBoardsActiveListingId } from 'app/records/boards/boardsSelectors'
import { setIsReturningUser, setRecentlyViewedListings } from 'app/screens/Landing/landingSlice'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { renderNavigator } from 'app/store/renderNavigator'
import { boardsWatchers } from './boardsState'

/** Fetches the later script of a browser, in a test in which it hasn't come yet. */
let mockFetch: (() => Promise<void>) | undefined
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names start with "mock". The variable is read at each call, so a test can change it midway.
jest.mock('app/navigation/lazyScreen', () => {
  const actual = jest.requireActual('app/navigation/lazyScreen')
  const loadScreen = (name: string) =>
    mockFetch ? mockFetch().then(() => actual.loadScreen(name)) : actual.loadScreen(name)
  return { ...actual, loadScreen }
})

const heart = (name: string) => screen.getByRole('button', { name: `Save ${name}`, hidden: true })
const isBusy = (name: string) => heart(name).getAttribute('aria-busy') === 'true'
const press = (name: string) => act(async () => void fireEvent.click(heart(name)))
const isOpen = () => screen.queryByTestId('boardsBottomSheetList') !== null
/**
 * The spinner starts after a short delay, so the busy state has to be awaited.
 */
const untilBusy = (name: string) => waitFor(() => expect(isBusy(name)).toBe(true))

async function renderHome() {
  const fetches: { resolve: () => void; reject: () => void }[] = []
  mockFetch = () => new Promise((resolve, reject) => fetches.push({ resolve, reject }))
  const store = await renderNavigator({ user: 'guest', watchers: boardsWatchers })
  const listings = ['Loft', 'Studio'].map((title) =>
    convertListingItemProps({ _id: title, title } as never),
  )
  await act(async () => {
    store.dispatch(setIsReturningUser(true))
    store.dispatch(setRecentlyViewedListings(listings))
  })
  const end = (outcome: 'resolve' | 'reject') =>
    act(async () => {
      // Cleared first, so that later presses load the real screen instead of adding another open
      // promise.
      mockFetch = undefined
      for (const fetch of fetches) fetch[outcome]()
    })
  return { ...store, fetches, end }
}

test('a heart is busy until its sheet has been fetched, and the last one that was pressed counts', async () => {
  const { getState, fetches, end } = await renderHome()
  await press('Loft')
  await untilBusy('Loft')
  await press('Loft')
  // The second press on the same heart has started no further fetch.
  expect(fetches).toHaveLength(1)

  await press('Studio')
  await untilBusy('Studio')
  // Loft stops being busy although its own fetch is still open.
  expect([isBusy('Loft'), isOpen()]).toEqual([false, false])
  await end('resolve')
  expect([isBusy('Studio'), isOpen()]).toEqual([false, true])
  // Both presses wanted the same sheet, but it opens for Studio, the later one.
  expect(selectBoardsActiveListingId(getState())).toBe('Studio')
})

test.each([
  ['has opened another tab', () => Navigate('Inbox')],
  // The end of a session cancels all workers.
  ['has signed out', ({ stop }: { stop: () => void }) => stop()],
])('the sheet does not open for a user who %s since', async (_case, leave) => {
  const { end, ...store } = await renderHome()
  await press('Loft')
  await untilBusy('Loft')
  await act(async () => leave(store))
  expect(isBusy('Loft')).toBe(false)
  // The script arrives after the user has left, which must not open the sheet.
  await end('resolve')
  expect(isOpen()).toBe(false)
})

test('a sheet that could not be fetched is reported, and the next press fetches it again', async () => {
  const { end } = await renderHome()
  await press('Loft')
  await untilBusy('Loft')
  await end('reject')
  expect(screen.getByText(/went wrong/)).toBeTruthy()
  expect([isBusy('Loft'), isOpen()]).toEqual([false, false])
  // No wait for the busy state here: the mock was cleared when the fetch was rejected.
  await press('Loft')
  expect(isOpen()).toBe(true)
})
