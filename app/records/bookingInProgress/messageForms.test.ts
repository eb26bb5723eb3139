/*
 * Runs the real booking watchers in a test store and checks which drafts of an inquiry survive
 * when the guest leaves a listing. Opening and closing records stands in for screens that mount
 * and unmount, and form actions stand in for typing, submitting and failing. One store serves the
 * whole test, so each block starts from the form state that the block before it left behind.
 */
import { createBookingWatchers } from 'app/screens/NewBooking/checkoutState'
import {
  formClosed,
  formOpened,
  formSaveFailed,
  formSubmitted,
  openFormsInterrupted,
  formEdited,
} from 'app/services/forms/formsSlice'
import { recordClosed, recordOpened } from 'app/services/state/keptById'
import { startTestStore } from 'app/store/startTestStore'
import { getInquiryKey } from './messageForms'

test('leaving a listing discards the messages to its host, unless sending has failed later or a link has closed the form', () => {
  const { dispatch, getState } = startTestStore(createBookingWatchers)
  const [listingId, other] = ['10062', '10063']
  const key = getInquiryKey(listingId)
  const write = () => {
    // Two opens of the listing need two closes before its booking ends. The other listing is
    // opened once, to show that closing it leaves this draft alone.
    for (const id of [listingId, listingId, other]) dispatch(recordOpened({ listingId: id }))
    dispatch(formOpened({ key, visit: 'visit' }))
    dispatch(formEdited({ key, values: { introMessage: 'Hello' } }))
  }
  const leave = (id = listingId) => dispatch(recordClosed({ listingId: id }))
  const unsavedValues = () => getState().forms[key]?.values

  write()
  leave(other)
  leave()
  expect(unsavedValues()).toEqual({ introMessage: 'Hello' })
  // This second close ends the booking, so only now does the worker discard the draft.
  leave()
  expect(unsavedValues()).toEqual({})

  write()
  dispatch(openFormsInterrupted())
  for (const _ of [1, 2]) leave()
  expect(unsavedValues()).toEqual({ introMessage: 'Hello' })

  write()
  const values = { introMessage: 'Hello' }
  const sent = { id: '1', values, initialValues: {} }
  // The save is still pending here, which doesn't protect the draft: both closes discard it.
  dispatch(formSubmitted({ key, sent }))
  for (const _ of [1, 2]) leave()
  // The next visit is about another booking.
  expect(unsavedValues()).toEqual({})
  dispatch(formClosed({ key, visit: 'visit', isKept: true }))
  // The failure arrives after the form has closed and brings the sent values back, so the next
  // leave must keep them.
  dispatch(formSaveFailed({ key, message: 'No', visit: 'visit', sent }))
  const reopen = () => dispatch(recordOpened({ listingId }))
  reopen()
  leave()
  expect(unsavedValues()).toEqual({ introMessage: 'Hello' })
  reopen()
  // Opening the form shows the guest the failed message. Leaving after that discards both the text
  // and the error.
  dispatch(formOpened({ key, visit: 'next' }))
  leave()
  expect(getState().forms[key]).toMatchObject({ values: {}, save: { error: '' } })

  // A failed save does not change a form that has been opened since.
  dispatch(formEdited({ key, values }))
  dispatch(formSubmitted({ key, sent }))
  leave()
  dispatch(formOpened({ key, visit: 'third' }))
  // The failed save belongs to visit "next", but the form is now on visit "third", so "Hello" must
  // not come back.
  dispatch(formSaveFailed({ key, message: 'No', visit: 'next', sent }))
  expect(unsavedValues()).toEqual({})
})
