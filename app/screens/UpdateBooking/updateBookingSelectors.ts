import { createSelector } from '@reduxjs/toolkit'
import { selectForm } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'
import { initialChange } from './updateBookingSlice'

type Change = typeof initialChange

/** What is typed for a change, in all of its steps. */
export type ChangeValues = Partial<
  Pick<Change, 'reviewDates' | 'numOfGuests' | 'attendeeIndex' | 'alcoholConsumed'>
> & {
  /** How many of each add-on, by its id. */
  counts?: Record<string, number>
  wantsCredits?: boolean
}

export const getChangeKey = (bookingId: string) => `bookingChange/${bookingId}` as const

/** What is being changed of a booking. */
export const selectBookingChange = createSelector(
  [
    (state: RootState, bookingId: string) => state.updateBooking[bookingId] ?? initialChange,
    (state: RootState, bookingId: string) => selectForm(state, getChangeKey(bookingId)),
  ],
  (change, { saved, values, pendingSaves }): Change & { applyCredits: boolean } => {
    const { counts = {}, wantsCredits = false, ...typed }: ChangeValues = { ...saved, ...values }
    return {
      ...change,
      ...typed,
      selectedAddons: change.selectedAddons.map((addOn) => ({
        ...addOn,
        count: counts[addOn._id ?? ''] ?? addOn.count,
      })),
      // The steps before the last one tell the price without credits.
      applyCredits: wantsCredits && change.isAtCheckout,
      isUpdateProcessing: change.isUpdateProcessing || pendingSaves > 0,
    }
  },
)

/** The chosen add-ons as they are sent. One that the booking had and that is no longer wanted counts 0. */
export const getAddOnsToSend = ({ selectedAddons, initialQuoteAddOnsIds }: Change) =>
  selectedAddons
    .filter(({ _id = '', count }) => count > 0 || initialQuoteAddOnsIds.includes(_id))
    .map(({ _id = '', count }) => ({ _id, count }))
