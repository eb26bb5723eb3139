import type { Watchers } from 'app/store/watchers'
import { emptyReducer } from 'app/services/emptyReducer'

export const messagesReducers = {
  messages: emptyReducer,
  inquiry: emptyReducer,
  nux: emptyReducer,
}

export const inquiryMessageWatchers: Watchers = []

export const messagesWatchers: Watchers = []
