import { createSelector } from '@reduxjs/toolkit'
import { UseType } from 'app/records/listings/useTypes'
import { selectEnvSearchActivities } from 'app/session/envSelectors'
import { selectFilterKeyword } from './searchSelectors'

export const selectEnteredActivity = createSelector(
  [selectEnvSearchActivities, selectFilterKeyword],
  (activities, keyword) => activities?.find(({ dropdown }) => dropdown === keyword),
)

const selectSearchUseType = createSelector(
  [selectEnteredActivity],
  (activity) => activity?.use_type ?? '',
)

export const selectDisplayBadging = createSelector(
  [selectSearchUseType],
  (useType) => useType.toLowerCase() === UseType.Event.toLowerCase(),
)
