import { createSelector } from '@reduxjs/toolkit'
import { UseType } from 'app/records/listings/useTypes'
import { selectEnvSearchActivities } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { selectFilterKeyword } from './searchSelectors'

export const selectEnteredActivity = createSelector(
  [selectEnvSearchActivities, selectFilterKeyword],
  (activities, keyword) => activities?.find(({ dropdown }) => dropdown === keyword),
)

/** Whether the filters of the entered activity are loaded. Until then they are those of the previous one, or none. */
export const selectHasActivityFilters = (state: RootState) =>
  state.search.allFiltersActivity === selectEnteredActivity(state)?.id

const selectSearchUseType = createSelector(
  [selectEnteredActivity],
  (activity) => activity?.use_type ?? '',
)

export const selectDisplayBadging = createSelector(
  [selectSearchUseType],
  (useType) => useType.toLowerCase() === UseType.Event.toLowerCase(),
)
