import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const ideasReducers = {
  ideas: emptyReducer,
}

export const ideasWatchers: Watchers = []

export const ideasUploadWatchers: Watchers = []
