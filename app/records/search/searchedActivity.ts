import { createSelector } from '@reduxjs/toolkit'
import { UseType } from 'app/records/listings/useTypes'
import { selectEnvSearchActivities } from 'app/session/envSelectors'
import type { RootState } from 'app/session/rootState'
import { selectFilterKeyword } from './searchSelectors'

export const selectEnteredActivity = createSelector(
  [selectEnvSearchActivities, selectFilterKeyword],
  (activities, keyword) => activities?.find(({ dropdown }) => dropdown === keyword),
)

/** Until they are loaded, the filters are those of a former activity, or none. */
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
