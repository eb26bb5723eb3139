import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { selectSortedBookings } from 'app/records/bookings/bookingsSelectors'
import { getBookingListsRequest } from 'app/records/bookings/bookingsSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { getAllRSVPsRequest } from 'app/screens/Bookings/rsvpSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** The lists of the tab. */
export const BookingsListTabs = {
  Upcoming: 'upcoming',
  Invite: 'invite',
  Completed: 'completed',
} as const

type BookingsListTab = (typeof BookingsListTabs)[keyof typeof BookingsListTabs]

const PAGE = 20
/** Pages overlap, so that none is missed when the list has moved on meanwhile. */
const OVERLAP = 10
const FIRST_INVITES = 5
const MORE_INVITES = 10

const reportTab = (tab: BookingsListTab) => ScreenAnalytics('Bookings Overview', { tab })

/** The open list: what is known of it at once, and what the server says whenever it is opened. */
export function useBookingLists() {
  const dispatch = useDispatch()
  const [tab, setTab] = useState<BookingsListTab>(BookingsListTabs.Upcoming)
  const type = tab === BookingsListTabs.Completed ? 'past' : 'upcoming'
  const isSignedIn = useAppSelector(selectIsAuthorized)
  const bookings = useAppSelector((state) => selectSortedBookings(state, type))
  const total = useAppSelector((state) => state.bookings.lists[type].totalCount)
  const { isLoading, hasFailed } = useAppSelector((state) => state.bookings.getBookingLists)
  const invites = useAppSelector((state) => state.rsvps.allRsvps)
  // With the last invitation its list goes, too.
  if (tab === BookingsListTabs.Invite && !invites.length) setTab(BookingsListTabs.Upcoming)
  const inviteCount = useRef(FIRST_INVITES)
  /** How many bookings there were when the last page was asked for: one that adds none is the end. */
  const pagedAt = useRef(-1)
  /** How many invitations there were then. Past events are counted, but not listed. */
  const invitesAskedAt = useRef(-1)

  const reload = useCallback(() => {
    if (!isSignedIn) return
    dispatch(getAllRSVPsRequest({ offset: 0, count: inviteCount.current }))
    if (tab === BookingsListTabs.Invite) return
    pagedAt.current = -1
    dispatch(getBookingListsRequest({ upcoming: type === 'upcoming', offset: 0, limit: PAGE }))
  }, [dispatch, isSignedIn, tab, type])

  useFocusEffect(
    useCallback(() => {
      reportTab(tab)
    }, [tab]),
  )
  useOnScreenFocus(reload)

  return {
    tab,
    isSignedIn,
    bookings,
    invites,
    isLoading,
    isMoreLoading: isLoading && bookings.length < total,
    // A list that is there as a whole stays as it is.
    hasFailed: hasFailed && (bookings.length === 0 || bookings.length < total),
    reload,
    navigateScreen(next: BookingsListTab) {
      if (next === tab) return
      setTab(next)
      reportTab(next)
    },
    paginateBookings() {
      if (isLoading || bookings.length >= total || bookings.length === pagedAt.current) return
      pagedAt.current = bookings.length
      const offset = Math.max(0, bookings.length - OVERLAP)
      dispatch(getBookingListsRequest({ upcoming: type === 'upcoming', offset, limit: PAGE }))
    },
    loadMoreRSVP() {
      if (invites.length === invitesAskedAt.current) return
      invitesAskedAt.current = invites.length
      inviteCount.current += MORE_INVITES
      dispatch(getAllRSVPsRequest({ offset: 0, count: inviteCount.current }))
    },
  }
}
