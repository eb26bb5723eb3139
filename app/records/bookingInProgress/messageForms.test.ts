import { createBookingWatchers } from 'app/screens/NewBooking/checkoutState'
import {
  formLeft,
  formOpened,
  formSaveFailed,
  formSubmitted,
  openFormsKept,
  formEdited,
} from 'app/services/forms/formsSlice'
import { recordLeft, recordOpened } from 'app/services/state/keptById'
import { startTestStore } from 'app/store/startTestStore'
import { getInquiryKey } from './messageForms'

test('leaving a listing discards the messages to its host, unless sending has failed later or a link has closed the form', () => {
  const { dispatch, getState } = startTestStore(createBookingWatchers)
  const [listingId, other] = ['10062', '10063']
  const key = getInquiryKey(listingId)
  const write = () => {
    for (const id of [listingId, listingId, other]) dispatch(recordOpened({ listingId: id }))
    dispatch(formOpened({ key, visit: 'visit' }))
    dispatch(formEdited({ key, values: { introMessage: 'Hello' } }))
  }
  const leave = (id = listingId) => dispatch(recordLeft({ listingId: id }))
  const typed = () => getState().forms[key]?.values

  write()
  leave(other)
  leave()
  expect(typed()).toEqual({ introMessage: 'Hello' })
  leave()
  expect(typed()).toEqual({})

  write()
  dispatch(openFormsKept())
  for (const _ of [1, 2]) leave()
  expect(typed()).toEqual({ introMessage: 'Hello' })

  write()
  const values = { introMessage: 'Hello' }
  const sent = { id: '1', values, initialValues: {} }
  dispatch(formSubmitted({ key, sent }))
  for (const _ of [1, 2]) leave()
  // The next ones are about another booking.
  expect(typed()).toEqual({})
  dispatch(formLeft({ key, visit: 'visit', isKept: true }))
  dispatch(formSaveFailed({ key, message: 'No', visit: 'visit', sent }))
  const comeBack = () => dispatch(recordOpened({ listingId }))
  comeBack()
  leave()
  expect(typed()).toEqual({ introMessage: 'Hello' })
  comeBack()
  dispatch(formOpened({ key, visit: 'next' }))
  leave()
  expect(getState().forms[key]).toMatchObject({ values: {}, save: { error: '' } })

  // A form that is open by then is left as it is.
  dispatch(formEdited({ key, values }))
  dispatch(formSubmitted({ key, sent }))
  leave()
  dispatch(formOpened({ key, visit: 'third' }))
  dispatch(formSaveFailed({ key, message: 'No', visit: 'next', sent }))
  expect(typed()).toEqual({})
})
