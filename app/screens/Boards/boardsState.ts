import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const boardsReducers = {
  boards: emptyReducer,
}

export const boardsWatchers: Watchers = []
