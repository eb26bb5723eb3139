import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const editListingReducers = {
  editSpaceNickname: emptyReducer,
  editListing: emptyReducer,
}

export const editListingSagas: Watchers = []

export const spaceNicknameSagas: Watchers = []

export const eventFaqSagas: Watchers = []
