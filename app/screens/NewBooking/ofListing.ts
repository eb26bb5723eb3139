import type { Action, PayloadAction } from '@reduxjs/toolkit'

/** An action about the booking in progress of this listing. */
export type OfListing<Rest = unknown> = PayloadAction<{ listingId: string } & Rest>

type Creator = { match: (action: Action) => boolean }

/** Matches these actions where they are about the booking of this listing. */
export const aboutListing =
  (listingId: string, ...creators: Creator[]) =>
  (action: Action) =>
    creators.some(({ match }) => match(action)) &&
    (action as OfListing).payload.listingId === listingId
