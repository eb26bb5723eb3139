import type { Action } from '@reduxjs/toolkit'
import { select } from 'typed-redux-saga'
import { worker } from 'app/services/state/worker'
import { draftOf, forDraft } from './bookingDrafts'

/** A worker for the booking in progress of the listing that it gets. That booking hears of its failure. */
export const draftWorker = <A extends Action>(
  location: string,
  run: (listingId: string, action: A) => Generator,
  onFailure: (message: string) => Action,
) =>
  function* (action: A) {
    const listingId = yield* select(draftOf, action)
    yield* worker<A>(
      location,
      (started) => run(listingId, started),
      (message) => forDraft(listingId, onFailure(message)),
    )(action)
  }
