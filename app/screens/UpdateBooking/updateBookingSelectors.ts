import { createSelector } from '@reduxjs/toolkit'
import { withPrice } from 'app/records/prices/getAddOnPriceLabel'
import { selectForm } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'
import { initialChange } from './updateBookingSlice'

type Change = typeof initialChange

/** The form values of a change, from all of its steps. */
export type ChangeValues = Partial<
  Pick<Change, 'reviewDates' | 'numOfGuests' | 'attendeeIndex' | 'alcoholConsumed'>
> & {
  /** How many of each add-on, by its id. */
  counts?: Record<string, number>
  /** What the host charges for an add-on in this offer, by its id. */
  prices?: Partial<Record<string, number>>
  wantsCredits?: boolean
}

export const getChangeKey = (bookingId: string) => `bookingChange/${bookingId}` as const

/** The change of a booking: the state in the store, with the unsaved values of the form merged into it. */
export const selectBookingChange = createSelector(
  [
    (state: RootState, bookingId: string) => state.updateBooking[bookingId] ?? initialChange,
    (state: RootState, bookingId: string) => selectForm(state, getChangeKey(bookingId)),
  ],
  (change, { saved, values, pendingSaves }): Change & { applyCredits: boolean } => {
    const merged: ChangeValues = { ...saved, ...values }
    const { counts = {}, prices = {}, wantsCredits = false, ...edits } = merged
    return {
      ...change,
      ...edits,
      selectedAddons: change.selectedAddons.map((addOn) => {
        const { _id = '' } = addOn
        const price = prices[_id]
        const offered = price === undefined ? addOn : withPrice(addOn, price)
        return { ...offered, count: counts[_id] ?? addOn.count }
      }),
      // The steps before the last one show the price without credits.
      applyCredits: wantsCredits && change.isAtCheckout,
      isUpdateProcessing: change.isUpdateProcessing || pendingSaves > 0,
    }
  },
)

/** The selected add-ons for a request. Those that the guest has removed from the booking have the count 0. */
export const getAddOnsToSend = ({ selectedAddons, initialQuoteAddOnsIds }: Change) =>
  selectedAddons
    .filter(({ _id = '', count }) => count > 0 || initialQuoteAddOnsIds.includes(_id))
    .map(({ _id = '', count }) => ({ _id, count }))
