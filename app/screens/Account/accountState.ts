import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const accountReducers = {
  user: emptyReducer,
  language: emptyReducer,
}

export const profileWatchers: Watchers = []

export const verificationWatchers: Watchers = []

export const languageWatchers: Watchers = []
