import { createAction } from '@reduxjs/toolkit'
import type { SearchFilter } from './searchFilter'

/** The part of a search that is stored, so that the guest can continue it later. */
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
    | 'calendar'
  >
> & { activityId?: string }

/** A guest has searched for an activity. */
export const searchMade = createAction<MadeSearch>('search/searchMade')
