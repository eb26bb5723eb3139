import type { Watchers } from 'app/store/watchers'
import { inquiryReducer } from './inquirySlice'
import { messagesReducer } from './messagesSlice'
import { nuxReducer } from './nuxSlice'

export const messagesReducers = {
  messages: messagesReducer,
  inquiry: inquiryReducer,
  nux: nuxReducer,
}

export const inquiryMessageWatchers: Watchers = []

export const messagesWatchers: Watchers = []
