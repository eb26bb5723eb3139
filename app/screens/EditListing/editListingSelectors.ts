import type { RootState } from 'app/session/rootState'
import { unreadAnswers } from './faq/eventFaqSlice'

const selectAnswers = (state: RootState, spaceId: string) =>
  state.editListing.eventFaq[spaceId] ?? unreadAnswers

export const selectEventFaq = (state: RootState, spaceId: string) =>
  selectAnswers(state, spaceId).eventFaq
export const selectEventFaqStatus = (state: RootState, spaceId: string) =>
  selectAnswers(state, spaceId).status
export const selectEventFaqIsSubmitting = (state: RootState, spaceId: string) =>
  selectAnswers(state, spaceId).waiting.length > 0
export const selectUnstoredEventFaq = (state: RootState, spaceId: string) =>
  selectAnswers(state, spaceId).unstored
