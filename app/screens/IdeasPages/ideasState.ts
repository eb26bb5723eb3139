import type { Watchers } from 'app/session/watchers'
import { ideasReducer } from './ideasSlice'

export const ideasReducers = {
  ideas: ideasReducer,
}

export const ideasWatchers: Watchers = []

export const ideasUploadWatchers: Watchers = []
