import type { Action, PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'

/** An action about the booking in progress of this listing. */
export type ListingAction<Rest = unknown> = PayloadAction<{ listingId: string } & Rest>

type Creator = { match: (action: Action) => boolean }

/** Matches these actions if they are about the booking of this listing. */
export const aboutListing =
  (listingId: string, ...creators: Creator[]) =>
  (action: Action) =>
    creators.some(({ match }) => match(action)) &&
    (action as ListingAction).payload.listingId === listingId

/** Whether the listing's page, or a step of its booking, is open. */
export const selectIsBookingOpen = ({ createBooking }: RootState, listingId: string) =>
  listingId in createBooking
