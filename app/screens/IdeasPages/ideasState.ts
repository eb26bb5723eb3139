import type { Watchers } from 'app/store/watchers'
import { ideasReducer } from './ideasSlice'

export const ideasReducers = {
  ideas: ideasReducer,
}

export const ideasWatchers: Watchers = []

export const ideasUploadWatchers: Watchers = []
