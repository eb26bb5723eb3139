import { put, select } from 'typed-redux-saga'
import { formDiscarded, selectForm } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { recordClosed } from 'app/services/state/keptById'
import { selectIsBookingOpen } from './aboutListing'
import type { clearCreateBookingFields } from './clearCreateBookingFields'

/** What a guest writes to the host of a listing in an inquiry. */
export type InquiryValues = { introMessage: string; organization: string; profession: string }

export const getInquiryKey = (listingId: string): FormKey => `inquiry/${listingId}`

/** The message to the host that is sent with a booking. */
export type HostMessageValues = { message: string }

export const getHostMessageKey = (listingId: string): FormKey => `hostMessage/${listingId}`

type End = ReturnType<typeof clearCreateBookingFields | typeof recordClosed>

/**
 * Discards the messages to the host together with the rest of the booking in progress. A message is kept for the next
 * visit if sending it has failed after the form had unmounted, or if a link has closed the form.
 */
export function* discardHostMessagesWorker(action: End) {
  const { listingId } = action.payload
  if (!listingId) return
  if (recordClosed.match(action) && (yield* select(selectIsBookingOpen, listingId))) return
  for (const key of [getInquiryKey(listingId), getHostMessageKey(listingId)]) {
    const { save, isInterrupted, pendingSaves } = yield* select(selectForm, key)
    const hasFailedAfterUnmount = save.outcome === 'failed' && !save.visit
    if (hasFailedAfterUnmount || (isInterrupted && !pendingSaves)) continue
    yield* put(formDiscarded({ key, isNextNew: true }))
  }
}
