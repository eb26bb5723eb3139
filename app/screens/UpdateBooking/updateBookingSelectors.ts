import type { RootState } from 'app/session/rootState'
import { noChange } from './updateBookingSlice'

/** What is being changed of a booking. */
export const selectBookingChange = (state: RootState, bookingId: string) =>
  state.updateBooking[bookingId] ?? noChange

type Change = typeof noChange

/** The chosen add-ons as they are sent. One that the booking had and that is no longer wanted counts 0. */
export const getAddOnsToSend = ({ selectedAddons, initialQuoteAddOnsIds }: Change) =>
  selectedAddons
    .filter(({ _id = '', count }) => count > 0 || initialQuoteAddOnsIds.includes(_id))
    .map(({ _id = '', count }) => ({ _id, count }))
