import type { BoardRecord } from 'app/screens/Boards/boardRecord'
import type { SearchFilter } from 'app/screens/Search/searchFilter'

/** The guest's last real search, as the phone keeps it. */
export type RecentSearch = Partial<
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
> & {
  activityId?: string
  /** Milliseconds since 1970. */
  searchDate?: number
}

type Moment = { timestamp?: string | null }

export type NudgeHost = {
  firstName?: string
  lastName?: string
  avatarId?: string
}

export type NudgeBooking = {
  id?: string
  guestId?: string
  hostId?: string
  objState?: string
  start?: Moment
  end?: Moment
  hasCreatedInvite?: boolean
  tags?: { activity?: string }
}

export type NudgeReview = {
  id?: string
  hostId?: string
  guestId?: string
  booking?: { start?: Moment }
}

export type OwnGuestPhoto = {
  externalId?: string
  activatedAt?: string | null
}

/** The records from which the prompt of the home screen is chosen. */
export type Nudges = {
  search?: RecentSearch
  upcomingBooking?: NudgeBooking
  review?: NudgeReview
  requestedBooking?: NudgeBooking
  board?: BoardRecord
  mic?: OwnGuestPhoto
}
