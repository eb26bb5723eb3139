import type { Middleware } from '@reduxjs/toolkit'
import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const editListingReducers = {
  editSpaceNickname: emptyReducer,
  editListing: emptyReducer,
}

export const editListingSagas: Watchers = []

export const spaceNicknameSagas: Watchers = []

export const eventFaqSagas: Watchers = []

/** They see each action on its way to the store. */
export const editListingListeners: Middleware[] = []
