/*
 * Reads the answers about events, which are stored by space, and lays the unsaved changes of one
 * topic's form over them.
 */
import { selectForm } from 'app/services/forms/formsSlice'
import { mergeForm } from 'app/services/forms/merge'
import type { RootState } from 'app/session/rootState'
import { getAnswersKey, initialAnswers, type SpaceTopic } from './eventFaq/eventFaqSlice'

/**
 * A space without stored answers gets the shared initialAnswers object, so repeated calls return
 * the same reference.
 */
const selectStoredAnswers = (state: RootState, spaceId: string) =>
  state.editListing.eventFaq[spaceId] ?? initialAnswers

export const selectEventFaq = (state: RootState, spaceId: string) =>
  selectStoredAnswers(state, spaceId).eventFaq
export const selectEventFaqStatus = (state: RootState, spaceId: string) =>
  selectStoredAnswers(state, spaceId).status

/** The answers as their editor shows them: the stored ones with the unsaved changes. */
export const selectAnswers = (state: RootState, spaceTopic: SpaceTopic) =>
  mergeForm(selectForm(state, getAnswersKey(spaceTopic)), selectEventFaq(state, spaceTopic.spaceId))
