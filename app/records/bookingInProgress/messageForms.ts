import { put, select } from 'typed-redux-saga'
import { formDiscarded, selectForm } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { recordLeft } from 'app/services/state/keptById'
import type { clearCreateBookingFields } from './clearCreateBookingFields'
import { selectIsBookingOpen } from './ofListing'

/** What a guest writes to the host of a listing in an inquiry. */
export type InquiryValues = { introMessage: string; organization: string; profession: string }

export const getInquiryKey = (listingId: string): FormKey => `inquiry/${listingId}`

/** What goes along with a booking. */
export type HostMessageValues = { message: string }

export const getHostMessageKey = (listingId: string): FormKey => `hostMessage/${listingId}`

type End = ReturnType<typeof clearCreateBookingFields | typeof recordLeft>

/**
 * The words go with the rest of the booking in progress. What was refused when nobody saw it, and what a link
 * has interrupted, waits for the next visit.
 */
export function* forgetHostWordsWorker(action: End) {
  const { listingId } = action.payload
  if (!listingId) return
  if (recordLeft.match(action) && (yield* select(selectIsBookingOpen, listingId))) return
  for (const key of [getInquiryKey(listingId), getHostMessageKey(listingId)]) {
    const { save, isInterrupted, pendingSaves } = yield* select(selectForm, key)
    const isRefusedUnseen = save.outcome === 'failed' && !save.visit
    if (isRefusedUnseen || (isInterrupted && !pendingSaves)) continue
    yield* put(formDiscarded({ key, isNextNew: true }))
  }
}
