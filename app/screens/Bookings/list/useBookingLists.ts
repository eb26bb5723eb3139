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

/** The tabs of `BookingsScreen`. */
export const BookingsListTabs = {
  Upcoming: 'upcoming',
  Invite: 'invite',
  Completed: 'completed',
} as const

type BookingsListTab = (typeof BookingsListTabs)[keyof typeof BookingsListTabs]

const PAGE = 20
/** Pages overlap, so that no booking is missed if the list has changed in the meantime. */
const OVERLAP = 10
const FIRST_INVITES = 5
const MORE_INVITES = 10

const reportTab = (tab: BookingsListTab) => ScreenAnalytics('Bookings Overview', { tab })

/** The list of the open tab: shows what has loaded already, and refetches it whenever the tab is opened. */
export function useBookingLists() {
  const dispatch = useDispatch()
  const [tab, setTab] = useState<BookingsListTab>(BookingsListTabs.Upcoming)
  const type = tab === BookingsListTabs.Completed ? 'past' : 'upcoming'
  const isSignedIn = useAppSelector(selectIsAuthorized)
  const bookings = useAppSelector((state) => selectSortedBookings(state, type))
  const total = useAppSelector((state) => state.bookings.lists[type].totalCount)
  const { isLoading, hasFailed } = useAppSelector((state) => state.bookings.getBookingLists)
  const invites = useAppSelector((state) => state.rsvps.allRsvps)
  // Without invitations their tab is hidden.
  if (tab === BookingsListTabs.Invite && !invites.length) setTab(BookingsListTabs.Upcoming)
  const inviteLimit = useRef(FIRST_INVITES)
  /** The number of bookings at the last request for a page. If it hasn't grown since, that was the last page. */
  const countAtLastPage = useRef(-1)
  /** The same for invitations. Their pages also count past events, which aren't listed. */
  const invitesAtLastRequest = useRef(-1)

  const reload = useCallback(() => {
    if (!isSignedIn) return
    dispatch(getAllRSVPsRequest({ offset: 0, count: inviteLimit.current }))
    if (tab === BookingsListTabs.Invite) return
    countAtLastPage.current = -1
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
    // A list that has loaded completely shows no error.
    hasFailed: hasFailed && (bookings.length === 0 || bookings.length < total),
    reload,
    navigateScreen(next: BookingsListTab) {
      if (next === tab) return
      setTab(next)
      reportTab(next)
    },
    paginateBookings() {
      if (isLoading || bookings.length >= total || bookings.length === countAtLastPage.current)
        return
      countAtLastPage.current = bookings.length
      const offset = Math.max(0, bookings.length - OVERLAP)
      dispatch(getBookingListsRequest({ upcoming: type === 'upcoming', offset, limit: PAGE }))
    },
    loadMoreRSVP() {
      if (invites.length === invitesAtLastRequest.current) return
      invitesAtLastRequest.current = invites.length
      inviteLimit.current += MORE_INVITES
      dispatch(getAllRSVPsRequest({ offset: 0, count: inviteLimit.current }))
    },
  }
}
