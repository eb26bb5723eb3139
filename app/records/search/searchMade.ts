import { createAction } from '@reduxjs/toolkit'
import type { SearchFilter } from './searchFilter'

/** What is remembered of a search, to take it up again later. */
export type MadeSearch = Partial<
  Pick<
    SearchFilter,
    | 'dates'
    | 'dows'
    | 'months'
    | 'startTime'
    | 'endTime'
    | 'startIndex'
    | 'endIndex'
    | 'calendarType'
  >
> & { activityId?: string }

/** A guest has searched for an activity. */
export const searchMade = createAction<MadeSearch>('search/searchMade')
