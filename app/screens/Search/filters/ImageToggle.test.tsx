/*
 * Drives the photo choice screen through the navigator and the store, then checks the check mark,
 * the stored choice and the route. Each test starts with openPhotoFilter, which fills the store
 * and opens the screen, and uses pass to step over the delay before the screen goes back.
 */
import { act, fireEvent, screen } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { getAllFiltersSuccess, postFiltersRequest } from 'app/records/search/searchSlice'
import { renderNavigator } from 'app/store/renderNavigator'

const option = (name: string, display_name: string) => ({ name, display_name })

afterEach(() => void jest.useRealTimers())

async function openPhotoFilter(imageFilters: string[]) {
  const store = await renderNavigator()
  const data = {
    amenities: [option('pool', 'Pool')],
    outdoor_features: [option('outdoor-pool', 'Pool'), option('garden', 'Garden')],
  }
  await act(async () => {
    store.dispatch(getAllFiltersSuccess({ activityId: 'party', data }))
    store.dispatch(postFiltersRequest({ imageFilters }))
    Navigate('FilterScreen')
    Navigate('ImageToggle')
  })
  // Fake timers start once the navigation has settled, but before any choice, so the delay that a
  // choice starts is under the control of pass.
  jest.useFakeTimers()
  return () => store.getState().search.filter.imageFilterSelected
}

const rows = () =>
  screen
    .getAllByRole('radio')
    .filter((row) => !row.closest('[data-testid=attendeesCnt]'))
    .map((row) => (row.getAttribute('aria-checked') === 'true' ? '✓' : '') + row.textContent)
/**
 * 600 ms is just longer than the 500 ms of GO_BACK_DELAY.
 */
const pass = () => act(async () => void jest.advanceTimersByTime(600))
const press = (name: string) =>
  act(async () => void fireEvent.click(screen.getAllByRole('radio', { name })[0]))

test('a choice moves the check mark and then goes back', async () => {
  const selected = await openPhotoFilter(['garden', 'outdoor-pool', 'pool', 'gone'])
  // "gone" is in no filter list, so its row gets the default title and is checked along with the
  // last row.
  expect(rows()).toEqual(['Garden', 'Pool', 'Pool', '✓Default', '✓Default'])
  await press('Garden')
  expect(rows()).toEqual(['✓Garden', 'Pool', 'Pool', 'Default', 'Default'])
  // Of options with the same title the first one counts.
  await press('Pool')
  expect(selected()).toBe('pool')
  expect(CurrentRoute()).toBe('ImageToggle')
  await pass()
  expect(CurrentRoute()).toBe('FilterScreen')
})

test('a guest who goes back by hand is not taken back any further', async () => {
  await openPhotoFilter(['garden'])
  await press('Garden')
  // Leaving blurs the screen and clears its timer. Otherwise pass would trigger a second step
  // back, away from FilterScreen.
  await act(async () => GoBack())
  await pass()
  expect(CurrentRoute()).toBe('FilterScreen')
})
