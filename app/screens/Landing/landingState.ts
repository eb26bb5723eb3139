import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const landingReducers = {
  landing: emptyReducer,
}

export const landingWatchers: Watchers = []

export const popularListingsWatchers: Watchers = []

export const nudgesWatchers: Watchers = []
