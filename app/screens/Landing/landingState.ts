import type { Watchers } from 'app/store/watchers'
import { landingReducer } from './landingSlice'

export const landingReducers = {
  landing: landingReducer,
}

export const landingWatchers: Watchers = []

export const popularListingsWatchers: Watchers = []

export const nudgesWatchers: Watchers = []
