/*
 * Runs the editing sagas against a test server and checks both the store and what the server
 * received. Each test opens its own store through openListing, dispatches the actions an editor
 * would, waits for the state to settle and stops the store at the end. The server object is shared
 * by all tests, and its control functions delay, fail, hold or rewrite chosen requests to force a
 * particular order or failure.
 */
import { waitFor } from '@testing-library/dom'
import { SUCCESS } from 'app/basics/constants'
import { reports } from 'app/platform/reports/reports'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { selectListing } from 'app/records/listings/listingSelectors'
import { getListing } from 'app/records/listings/listingsSlice'
import { listingsWatchers } from 'app/records/listings/listingsState'
import { setPreferredLangSuccess } from 'app/screens/Account/languageSlice'
import { formClosed, formOpened, formEdited, selectForm } from 'app/services/forms/formsSlice'
import { startTestServer } from 'app/services/startTestServer'
import { recordClosed, recordOpened } from 'app/services/state/keptById'
import { postContextToState } from 'app/session/userSlice'
import { startTestStore } from 'app/store/startTestStore'
import { forAllTests } from 'server/forAllTests'
import type { SelectedAmenity } from './about/amenities'
import { getEditedListing, selectEditedListing } from './editedListingsSlice'
import { editListingSubmit, getEditorKey } from './editListingActions'
import { putSpaceSettings } from './editListingRequests'
import { selectAnswers, selectEventFaq, selectEventFaqStatus } from './editListingSelectors'
import { editListingSagas, eventFaqSagas } from './editListingState'
import {
  getAnsweredListing,
  getAnswersKey,
  getEventFaqRequest,
  putEventFaqRequest,
} from './eventFaq/eventFaqSlice'
import type { FieldKey, FieldValue } from './fields'
import { deleteCalendarRateRequest, selectCalendarRates } from './pricing/calendarPricingSlice'
import { newRate } from './pricing/calendarRateForm'

const listingId = '20013'
/**
 * Gives 'space-20013', which the addresses of the event answers below contain.
 */
const spaceId = `space-${listingId}`

const server = forAllTests(startTestServer)
beforeAll(() => server.signIn('host-2'))

/**
 * Starts a store with the sagas, opens the listing and resolves once it has loaded; if it does not
 * load in time, waitFor rejects and the test fails. The recordOpened here is the counterpart of
 * the recordClosed with which later tests let the host leave.
 */
async function openListing() {
  const store = startTestStore([...editListingSagas, ...eventFaqSagas, ...listingsWatchers])
  store.dispatch(recordOpened({ _id: listingId }))
  store.dispatch(getEditedListing({ _id: listingId }))
  const listing = () => selectEditedListing(store.getState(), listingId)
  // Until the response is in the store, the selected listing does not have this _id.
  await waitFor(() => expect(listing()._id).toBe(listingId))
  // Opening another listing in between changes nothing.
  store.dispatch(getEditedListing({ _id: '10000' }))
  /** Saves an editor, and returns the error message, if any. */
  async function save<Key extends FieldKey>(
    field: Key,
    value: FieldValue<Key>,
    initialValues?: FieldValue<Key>,
  ) {
    const edited = { listingId, spaceId, field }
    const form = getEditorKey(edited)
    // The edit has to come before the submit, because the submit carries no value, only the key of
    // the form that holds it.
    store.dispatch(
      formEdited({ key: form, values: { value }, initialValues: { value: initialValues } }),
    )
    store.dispatch(editListingSubmit({ ...edited, form }))
    const read = () => selectForm(store.getState(), form)
    // This relies on the submit raising pendingSaves before dispatch returns; otherwise the wait
    // would end before the save began. The count also returns to 0 after a failure, so the error
    // is read afterwards.
    await waitFor(() => expect(read().pendingSaves).toBe(0))
    return read().save.error
  }
  // An empty string from save means that no error was stored.
  return { ...store, listing, save, close: store.stop }
}

// Two copies of the same listing are compared: read() gives the one for guests, in the chosen
// language, and listing() the one for the editor.
test('an editor shows the original text of the host, and what it saves is translated for guests', async () => {
  const { dispatch, getState, listing, save, close } = await openListing()
  dispatch(setPreferredLangSuccess('de-DE'))
  dispatch(recordOpened({ _id: listingId }))
  dispatch(getListing({ _id: listingId }))
  const read = () => selectListing(getState(), listingId)
  await waitFor(() => expect(read().rules).toMatch(/^Bitte/))
  expect(listing().rules).toMatch(/^Please/)

  // The field is called house_rules when it is saved, but rules in the loaded listing.
  expect(await save('house_rules', 'No smoking indoors. Shoes off on the white floor.')).toBe('')
  // Both copies have to be loaded again after the save: the guests' copy with a new translation,
  // the editor's with the words as typed.
  await waitFor(() => expect(read().rules).toMatch(/^Drinnen/))
  await waitFor(() => expect(listing().rules).toMatch(/^No smoking/))
  close()
})

test('an editor that is reopened during a save keeps showing the new value', async () => {
  const { dispatch, getState, listing, close } = await openListing()
  const edited = { listingId, spaceId, field: 'description' } as const
  const key = getEditorKey(edited)
  const value = 'Two floors below a roof of glass.'
  // Slows down the reload of the listing, which widens the gap between the end of the PUT and the
  // arrival of the new text.
  server.control.delay(`/v2/spaces-v2/listings/${listingId}`, 100)
  dispatch(formOpened({ key, visit: 'first' }))
  dispatch(formEdited({ key, values: { value } }))
  dispatch(editListingSubmit({ ...edited, form: key }))
  // The same form is closed and opened again under another visit while its save is still pending.
  dispatch(formClosed({ key, visit: 'first' }))
  dispatch(formOpened({ key, visit: 'second' }))
  await waitFor(() => expect(selectForm(getState(), key).values).toEqual({}))
  // Checked without waiting: at the moment the form drops its values, the listing must already
  // hold the new one, or the editor would briefly show the old text.
  expect(listing().description).toBe(value)
  server.control.reset()
  close()
})

test('a guest limit is saved even if the request after it fails', async () => {
  const { listing, save, close } = await openListing()
  server.control.failNext(`GET /v2/spaces-v2/listings/${listingId}`, 400)
  // The editor works with strings, so the current limit is converted for initialValues, and '31'
  // is expected back as the number 31.
  expect(await save('maximum_guests', '31', String(listing().number_guests))).toBe('')
  await waitFor(() => expect(listing().number_guests).toBe(31))
  close()
})

test('a save changes only the edited parts of a value', async () => {
  const { dispatch, close } = await openListing()
  dispatch(postContextToState({ credentials: { ssoId: 'host-2' } }))
  const edited = { listingId, spaceId, field: 'parking' } as const
  const key = getEditorKey(edited)
  // What the editor showed when it opened. The save compares the value with this to find out which
  // parts the host has changed.
  const initialValues = {
    isThere: true,
    types: ['05_valet'],
    description: 'In the yard, behind the high gate, left.',
  }
  // Another device writes a new description while the editor is open.
  const description = 'Two places in the yard, behind the green gate.'
  // Renames isThere to is_available, the name used in the request body, and keeps types and
  // description as they are.
  const toInfo = ({ isThere, ...info }: typeof initialValues) => ({
    is_available: isThere,
    ...info,
  })
  // Goes straight to the server, past the store, so the editor does not learn of the new
  // description.
  await putSpaceSettings(spaceId, { parking_info: toInfo({ ...initialValues, description }) })
  const value = { ...initialValues, types: ['03_free_street'] }
  dispatch(formOpened({ key, visit: 'first' }))
  dispatch(formEdited({ key, values: { value }, initialValues: { value: initialValues } }))
  dispatch(editListingSubmit({ ...edited, form: key }))
  // The direct writes of this test are PUT requests too, so the last one may at first be one of
  // those; the waits below repeat until the save has been sent.
  const sent = () => server.control.requests.filter(({ method }) => method === 'PUT').at(-1)
  // Only types differs from the initial values, so it comes from the editor, while the description
  // comes from the server: types is ['03_free_street'] and the text is the one about the green
  // gate.
  const parking_info = toInfo({ ...value, description })
  await waitFor(() => expect(sent()?.body).toEqual({ parking_info }))

  // The other device then turns parking off, which clears the description: the local value replaces it whole.
  await putSpaceSettings(spaceId, { parking_info: { is_available: false } })
  const later = { ...value, types: ['06_nearby_lot'] }
  // The first save still waits for the spaces.
  const form = `${key}/later` as const
  // A form key of its own keeps the second save's value and pending count apart from those of the
  // first.
  dispatch(formEdited({ key: form, values: { value: later }, initialValues: { value } }))
  dispatch(editListingSubmit({ ...edited, form }))
  // Again only types was edited, yet the body also has the local description with the high gate,
  // as the server has none left to merge with.
  await waitFor(() => expect(sent()?.body).toEqual({ parking_info: toInfo(later) }))
  close()
})

test('a retry after a partly failed save neither adds nor deletes amenities twice', async () => {
  const { dispatch, listing, save, close } = await openListing()
  // Reduces the loaded amenities to the two properties that the editor's value has.
  const amenities = () => (listing().amenities ?? []).map(({ _id = '', name }) => ({ _id, name }))
  const initialValues = amenities()
  const [first, ...kept] = initialValues
  // The save has two steps to do: delete the first amenity and add Piano, whose _id is only a
  // placeholder.
  const withPiano: SelectedAmenity[] = [...kept, { _id: 'new', name: 'Piano' }]
  // Makes the deletion fail once, so the first attempt ends with an error and may have done only
  // part of its work.
  server.control.failNext(`/app/listings/amenities/${first._id}`, 400)
  expect(await save('amenities', withPiano, initialValues)).not.toBe('')
  // The retry passes the same value and initial values as before, so the save itself has to find
  // out what is already done.
  expect(await save('amenities', withPiano, initialValues)).toBe('')
  const names = () => listing().amenities?.map(({ name }) => name)
  const expected = [...kept.map(({ name }) => name), 'Piano']
  // The exact comparison would also fail on a second Piano or on a deleted amenity that came back.
  await waitFor(() => expect(names()).toEqual(expected))

  // The server stores the amenity, but its response is lost.
  const previous = amenities()
  const withHarp = [...previous, { _id: 'newer', name: 'Harp' }]
  server.control.rewrite('/app/listings/amenities/batchAdd', () => {
    throw new Error('Lost')
  })
  expect(await save('amenities', withHarp, previous)).not.toBe('')
  // Removes the rewrite, so that the responses to the retry arrive.
  server.control.reset()
  expect(await save('amenities', withHarp, previous)).toBe('')
  await waitFor(() => expect(names()).toEqual([...expected, 'Harp']))

  // The host has left the listing while the save was still queued.
  const unchanged = amenities()
  server.control.reset()
  dispatch(recordClosed({ _id: listingId }))
  // The value equals the initial value, so there is nothing to add or delete and no amenity
  // request is expected, even though the listing is closed.
  expect(await save('amenities', unchanged, unchanged)).toBe('')
  expect(server.control.received('/app/listings/amenities')).toEqual([])
  close()
})

test('a rate is in the list although the response to its save was lost', async () => {
  const { dispatch, getState, save, close } = await openListing()
  const rate = { ...newRate, title: 'Saturdays', hourlyRate: '150', days: [6] }
  let isLost = false
  // Saving and listing rates share this address. Only the first response is lost; later ones pass,
  // so the list can still be loaded.
  server.control.rewrite(`/v2/spaces-v2/listings/${listingId}/calendar-pricing`, (response) => {
    if (isLost) return response
    isLost = true
    throw new Error('Lost')
  })
  expect(await save('calendar_pricing', rate)).toBe('')
  const rates = () => selectCalendarRates(getState(), listingId).pricesByGroup
  // An array in toMatchObject must match in length as well, so a rate stored twice would fail
  // here.
  await waitFor(() => expect(rates()).toMatchObject([{ name: 'Saturdays' }]))

  // A failed deletion is reported with the server's message.
  const [{ group_id: groupId }] = rates()
  server.control.failNext('/v2/spaces-v2/listings/calendar-pricing/group', 400)
  // A deletion has no form whose error could be read, so its failure is looked up in the reports.
  dispatch(deleteCalendarRateRequest({ listingId, groupId }))
  const reported = () => reports.analytics.map(({ properties }) => properties)
  await waitFor(() =>
    expect(reported()).toContainEqual(
      expect.objectContaining({ location: 'deleteCalendarRate', detail: 'Told to fail' }),
    ),
  )

  // The host has left the listing while the save was still queued.
  dispatch(recordClosed({ _id: listingId }))
  // The save must still succeed and send a numeric latitude after the listing has been closed.
  expect(await save('calendar_pricing', { ...rate, title: 'Sundays', days: [7, 1] })).toBe('')
  const received = server.control.received(`/v2/spaces-v2/listings/${listingId}/calendar-pricing`)
  const sent = received.filter(({ method }) => method === 'POST')
  // The title is sent as name and the days as dows, in the order in which they were chosen.
  expect(sent.at(-1)?.body).toMatchObject({
    name: 'Sundays',
    dows: [7, 1],
    latitude: expect.any(Number),
  })
  server.control.reset()
  close()
})

test('the refetches of the rates run one after another when two new ones are saved at once', async () => {
  const { dispatch, getState, close } = await openListing()
  const path = `/v2/spaces-v2/listings/${listingId}/calendar-pricing`
  const count = (method: string) =>
    server.control.received(path).filter((request) => request.method === method).length
  // Holds both saves at the server until the returned function is called.
  const releaseSaves = server.control.holdRequests(`POST ${path}`)
  for (const day of [2, 3]) {
    const value = { ...newRate, days: [day] }
    const rate = { ...value, title: `Day ${day}`, hourlyRate: '80' }
    const form = `editor/${listingId}/pricing.calendar_pricing/${day}` as const
    dispatch(formEdited({ key: form, values: { value: rate } }))
    dispatch(editListingSubmit({ listingId, spaceId, field: 'calendar_pricing', form }))
  }
  // Both requests arrive while neither has been answered, so the saves themselves do not wait for
  // each other.
  await waitFor(() => expect(count('POST')).toBe(2))
  // Empties the log, so that the counts below start from zero.
  server.control.requests.length = 0
  // Has to be in place before the saves are released; otherwise the first reload could finish
  // before the second was due, and an overlap would go unnoticed.
  const releaseRates = server.control.holdRequests(`GET ${path}`)
  releaseSaves()
  await waitFor(() => expect(count('GET')).toBe(1))
  // A request that must not come cannot be waited for, so a second reload gets 100 ms in which it
  // would show up.
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(count('GET')).toBe(1)
  releaseRates()
  const names = () =>
    selectCalendarRates(getState(), listingId).pricesByGroup.map(({ name }) => name)
  // The order of the two names is left open, since either save may finish first.
  await waitFor(() => expect(names()).toEqual(expect.arrayContaining(['Day 2', 'Day 3'])))
  await waitFor(() => expect(count('GET')).toBe(2))
  close()
})

// Each row pairs the typed text with the stored number. A fraction is cut off, not rounded: '12.5'
// gives 12. A percent sign may stand on either side, and an empty text gives 0, which is falsy and
// so expects DEACTIVATED.
test('a discount is stored in whole percents, and an empty one is switched off', async () => {
  const { listing, save, close } = await openListing()
  for (const [typed, value] of [
    ['20', 20],
    ['12.5', 12],
    ['15 %', 15],
    ['%25', 25],
    ['', 0],
  ] as const) {
    expect(await save('discounts', typed)).toBe('')
    const obj_state = value ? 'ACTIVATED' : 'DEACTIVATED'
    await waitFor(() => expect(listing().day_rate_discount).toMatchObject({ obj_state, value }))
  }
  server.control.reset()
  close()
})

test('invalid values are rejected before anything is sent', async () => {
  const { save, close } = await openListing()
  // An unknown policy gets the general message, while the price below gets one of its own.
  expect(await save('cancellation_policy', 'no_such_policy')).toBe(
    'Something went wrong. Please try again.',
  )
  const rate = { priceId: '1', currency: 'USD', amount: 'much' }
  expect(await save('hourly_rate', rate)).toBe('Please enter a valid price.')
  // Opening the listing sends requests as well, so only PUT requests are counted.
  expect(server.control.requests.filter(({ method }) => method === 'PUT')).toEqual([])
  close()
})

test('answers about events are saved in order, and one that failed stays until it is saved', async () => {
  const { dispatch, getState, close } = await openListing()
  const address = `/app/spaces/${spaceId}/faqs/event`
  const spaceTopic = { spaceId, topic: 'event_faq_furniture' } as const
  const key = getAnswersKey(spaceTopic)
  const untilSaved = () => waitFor(() => expect(selectForm(getState(), key).pendingSaves).toBe(0))
  // The save request names only the space and the topic; the answer itself is taken from the form,
  // so the edit is dispatched first.
  const answer = (values: EventFaqRecord) => {
    dispatch(formEdited({ key, values }))
    dispatch(putEventFaqRequest(spaceTopic))
  }
  // Reads the server's own state, independent of what the store believes.
  const stored = () => server.state.eventAnswers.get(spaceId)
  dispatch(getEventFaqRequest(spaceId))
  // The answers of another space are opened in between.
  dispatch(getEventFaqRequest('space-10000'))
  // With 50 ms per response, the three answers below overlap, and the last one, 3, must still win.
  server.control.delay(address, 50)
  for (const quantity of [1, 2, 3]) answer({ tables: { quantity } })
  await untilSaved()
  expect(stored()).toMatchObject({ tables: { quantity: 3 } })

  // While an answer is being saved, it changes back to the value of a previous save.
  const countSaves = () =>
    server.control.received(address).filter(({ method }) => method === 'PUT').length
  const previous = countSaves()
  answer({ tables: { quantity: 4 } })
  for (const quantity of [1, 2]) answer({ chairs: { quantity } })
  // After two more saves have gone out, the chairs return to 1, a value submitted before. The
  // change must not be dropped as already known: the server has to end with 1.
  await waitFor(() => expect(countSaves()).toBe(previous + 2))
  answer({ chairs: { quantity: 1 } })
  await untilSaved()
  expect(stored()).toMatchObject({ chairs: { quantity: 1 } })

  // Fails twice in a row, so a single repeated attempt would not hide the failure.
  server.control.failNext(address, 500, 2)
  answer({ chairs: { quantity: 4 } })
  await untilSaved()
  expect(stored()).not.toMatchObject({ chairs: { quantity: 4 } })
  dispatch(getEventFaqRequest(spaceId))
  await waitFor(() => expect(selectEventFaqStatus(getState(), spaceId)).toBe(SUCCESS))
  // The stored answers are fresh from the server and lack the 4, so it can only come from the
  // form, which has kept the failed change.
  expect(selectAnswers(getState(), spaceTopic)).toMatchObject({ chairs: { quantity: 4 } })
  // The failed answer goes out with the next one.
  answer({ tables: { quantity: 5 } })
  await untilSaved()
  expect(stored()).toMatchObject({ tables: { quantity: 5 }, chairs: { quantity: 4 } })
  // This selector leaves the form out, so the 4 is now among the stored answers too.
  expect(selectEventFaq(getState(), spaceId)).toMatchObject({ chairs: { quantity: 4 } })

  // The listing is refetched only after the pending answer is saved.
  let storedAtRefetch: unknown
  // Serves as a probe: it passes the listing on unchanged and notes which answers the server holds
  // at the moment of the reload.
  server.control.rewrite(`/v2/spaces-v2/listings/${listingId}`, (listing) => {
    storedAtRefetch = stored()
    return listing
  })
  answer({ tables: { quantity: 6 } })
  // Dispatched while the answer with quantity 6 is still being saved. A reload that did not wait
  // would note 5 instead.
  dispatch(getAnsweredListing({ listingId, spaceId }))
  await waitFor(() => expect(storedAtRefetch).toMatchObject({ tables: { quantity: 6 } }))
  close()
})

// Each row gives the field, its first answer, the value that means off, and what another device
// writes. Off looks different for each: an empty text, a deleted flag or a fixed word.
test.each([
  ['other_event_rules', 'No candles', '', 'No glitter'],
  ['chairs', { quantity: 4 }, { deleted: true }, { quantity: 6, description: 'New' }],
  ['food_beverage_rules', 'Only cake', 'licensed_food_beverage', 'Only fruit'],
] as const)(
  'the answer "%s", switched on again, has its previous words, unless another device has written new ones',
  async (field, previous, off, newer) => {
    const { dispatch, getState, close } = await openListing()
    const spaceTopic = { spaceId, topic: 'event_faq_event_rules' } as const
    const key = getAnswersKey(spaceTopic)
    async function answer(value: unknown, restored?: typeof field) {
      // Read anew for each answer, so the edit is compared with what the store holds at that
      // moment, not with the start of the test.
      const initialValues = selectEventFaq(getState(), spaceId)
      dispatch(formEdited({ key, values: { [field]: value }, initialValues }))
      // The restored field is set only when an answer is switched on again; it marks the value as
      // old words brought back, not newly typed ones.
      dispatch(putEventFaqRequest({ ...spaceTopic, restored }))
      await waitFor(() => expect(selectForm(getState(), key).pendingSaves).toBe(0))
      return selectAnswers(getState(), spaceTopic)[field]
    }
    await answer(previous)
    await answer(off)
    expect(await answer(previous, field)).toEqual(previous)
    // From here the responses to saves are lost, and switching off and on again must still bring
    // the previous words back.
    server.control.dropResponses(`PUT /app/spaces/${spaceId}/faqs/event`)
    await answer(off)
    expect(await answer(previous, field)).toEqual(previous)
    await answer(off)
    // Written directly into the server's state, so the store still takes the answer to be off.
    server.state.eventAnswers.set(spaceId, { [field]: newer })
    // The editor submits the previous words, but the newer ones win, both in what it shows and on
    // the server.
    expect(await answer(previous, field)).toEqual(newer)
    expect(server.state.eventAnswers.get(spaceId)).toMatchObject({ [field]: newer })
    close()
  },
)
