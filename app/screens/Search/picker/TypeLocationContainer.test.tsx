/*
 * Drives the activity and place picker through the navigator and checks both what it shows and
 * what it leaves in the store. Each test opens the screen with `openPicker`, which seeds the
 * environment and search state, then types, presses and searches with the small helpers. A search
 * counts as started once the route is `SearchScreen`; until then a dialog names the choice that is
 * still needed.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { CurrentRoute, GoBack, Navigate } from 'app/navigation/navigationService'
import { DialogHost } from 'app/platform/views/dialog'
import { searchReducer } from 'app/records/search/searchSlice'
import { getPlacesSuccess } from 'app/screens/Search/placesSlice'
import type { SavedLocation } from 'app/services/places/savedLocation'
import { envReducer } from 'app/session/envSlice'
import { renderNavigator } from 'app/store/renderNavigator'

/**
 * An action of type '' matches no case, so the reducer returns its initial state.
 */
const env = envReducer(undefined, { type: '' })
/**
 * The ids are derived from the names: "Dog party" becomes "dog-party". "Party bus" stands before
 * "Party", so a match on the beginning of a name would find the wrong one first.
 */
const keywords = ['Party bus', 'Party', 'Dog party', 'Meeting'].map((dropdown) => ({
  id: dropdown.toLowerCase().replace(' ', '-'),
  dropdown,
}))
const oakland = { title: 'Oakland, CA', city: 'Oakland', placeId: 'oak' }

/**
 * The async `act` also lets promises and effects started by the click settle before the test goes
 * on.
 */
const press = (text: string) => act(async () => void fireEvent.click(screen.getByText(text)))
const type = (id: string, text: string) =>
  act(async () => {
    // Focus comes first because the focused field decides whose suggestions are listed.
    fireEvent.focus(screen.getByTestId(id))
    fireEvent.change(screen.getByTestId(id), { target: { value: text } })
  })

async function openPicker(place: SavedLocation = {}) {
  const store = await renderNavigator({
    state: {
      env: { ...env, env: { metros: [oakland] }, searchActivities: keywords },
      search: { ...searchReducer(undefined, { type: '' }), place },
    },
  })
  // The dialogs are drawn by their own host, so without it neither the messages nor their OK
  // button could be found.
  render(<DialogHost />)
  await act(async () => Navigate('TypeLocationScreen'))
  return store
}

const search = () => act(async () => void fireEvent.click(screen.getByTestId('searchBtn')))

test('the second of the two choices starts the search', async () => {
  const store = await openPicker()
  // With both fields empty, the message about the activity is the one shown.
  await search()
  await press('OK')
  expect(screen.queryByText('Please select an activity from the list.')).toBeNull()

  await type('enterActivityTxt', 'par')
  await press('Dog party')
  // The place is still open, so choosing an activity must not leave the picker.
  expect(CurrentRoute()).toBe('TypeLocationScreen')
  await search()
  expect(screen.getByText('Please select a location from the list.')).toBeTruthy()
  await press('OK')

  await type('yourLocationTxt', 'San')
  // No `structured_formatting` here, so the row's city falls back to the whole description.
  const predictions = [{ description: 'San Jose, CA, US', place_id: 'sj' }]
  const data = { predictions } as never
  // Puts the predictions straight into the state, as an answer to the typed text would.
  await act(async () => void store.dispatch(getPlacesSuccess({ data, message: '' })))
  await press('San Jose, CA, US')
  await waitFor(() => expect(CurrentRoute()).toBe('SearchScreen'))
  const { filter, place } = store.getState().search
  const { keyword, location, mapViewport } = filter
  expect([keyword, location, mapViewport]).toEqual(['Dog party', 'San Jose, CA, US', null])
  expect(place).toMatchObject({ title: 'San Jose, CA, US', placeId: 'sj' })
})

test('an activity typed in full counts as chosen; a place typed over does not', async () => {
  const store = await openPicker({ city: 'Oakland', placeId: 'oak' })
  await waitFor(() => expect(screen.getByDisplayValue('Oakland')).toBeTruthy())
  // Differs from "Party" in case and by a trailing space, yet must give the keyword "Party".
  await type('enterActivityTxt', 'PARTY ')
  // Typing replaces the prefilled Oakland, so its `placeId` no longer counts as a choice.
  await type('yourLocationTxt', 'O')
  await search()
  expect(screen.getByText('Please select a location from the list.')).toBeTruthy()
  await press('OK')

  // There are no predictions in this test, so this row comes from the metros in the environment.
  await press('Oakland, CA')
  await waitFor(() => expect(CurrentRoute()).toBe('SearchScreen'))
  expect(store.getState().search.filter).toMatchObject({
    keyword: 'Party',
    location: 'Oakland, CA',
  })
})

test('the next visit begins with the activities, even if the place was half typed', async () => {
  await openPicker()
  await type('yourLocationTxt', 'O')
  expect(screen.getByText('Oakland, CA')).toBeTruthy()
  await act(async () => GoBack())
  // The focus is reset on unmount, so the screen must be gone before it is opened again.
  await waitFor(() => expect(screen.queryByTestId('yourLocationTxt')).toBeNull())
  await act(async () => Navigate('TypeLocationScreen'))
  expect(screen.getByTestId('yourLocationTxt')).toBeTruthy()
  expect(screen.queryByText('Oakland, CA')).toBeNull()
})
