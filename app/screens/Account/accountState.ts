import type { Watchers } from 'app/store/watchers'
import { languageReducer } from './languageSlice'
import { userReducer } from './userSlice'

export const accountReducers = {
  user: userReducer,
  language: languageReducer,
}

export const profileWatchers: Watchers = []

export const verificationWatchers: Watchers = []

export const languageWatchers: Watchers = []
