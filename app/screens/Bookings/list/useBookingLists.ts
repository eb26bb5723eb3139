import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useStore } from 'react-redux'
import { ScreenAnalytics } from 'app/analytics/ScreenAnalytics'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { selectSortedBookings } from 'app/records/bookings/bookingsSelectors'
import { getBookingListsRequest } from 'app/records/bookings/bookingsSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { getAllRSVPsRequest } from 'app/screens/Bookings/rsvpSlice'
import type { RootState } from 'app/session/rootState'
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
  const { dispatch, getState } = useStore<RootState>()
  const [tab, setTab] = useState<BookingsListTab>(BookingsListTabs.Upcoming)
  const type = tab === BookingsListTabs.Completed ? 'past' : 'upcoming'
  const isSignedIn = useAppSelector(selectIsAuthorized)
  const bookings = useAppSelector((state) => selectSortedBookings(state, type))
  const { loadedCount, totalCount } = useAppSelector((state) => state.bookings.lists[type])
  const hasMore = loadedCount < totalCount
  const { isLoading, hasFailed } = useAppSelector((state) => state.bookings.getBookingLists)
  const invites = useAppSelector((state) => state.rsvps.allRsvps)
  const invitesRequest = useAppSelector((state) => state.rsvps.getAllRSVPs)
  // Without invitations their tab is hidden.
  if (tab === BookingsListTabs.Invite && !invites.length) setTab(BookingsListTabs.Upcoming)
  /** `loadedCount` at the last request for a page. If it hasn't grown since, that was the last page. */
  const countAtLastPage = useRef(-1)

  const reload = useCallback(() => {
    if (!isSignedIn) return
    dispatch(getAllRSVPsRequest({ offset: 0, count: FIRST_INVITES }))
    if (tab === BookingsListTabs.Invite) return
    countAtLastPage.current = -1
    const shown = getState().bookings.lists[type]
    // With a new booking, a complete list gets longer, and only then does it call `onEndReached` again.
    const count = shown.loadedCount + (shown.loadedCount < shown.totalCount ? 0 : 1)
    const limit = Math.max(PAGE, count)
    dispatch(getBookingListsRequest({ upcoming: type === 'upcoming', offset: 0, limit }))
  }, [dispatch, getState, isSignedIn, tab, type])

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
    isMoreLoading: isLoading && hasMore,
    // A list that has loaded completely shows no error.
    hasFailed: hasFailed && (bookings.length === 0 || hasMore),
    areMoreInvitesLoading: invitesRequest.isLoading && invitesRequest.hasMore,
    haveInvitesFailed: invitesRequest.hasFailed && invitesRequest.hasMore,
    reload,
    navigateScreen(next: BookingsListTab) {
      if (next === tab) return
      setTab(next)
      reportTab(next)
    },
    paginateBookings() {
      if (isLoading || !hasMore || loadedCount === countAtLastPage.current) return
      countAtLastPage.current = loadedCount
      const offset = Math.max(0, loadedCount - OVERLAP)
      dispatch(getBookingListsRequest({ upcoming: type === 'upcoming', offset, limit: PAGE }))
    },
    loadMoreRSVP() {
      const { loadedCount, hasMore, isLoading, hasFailed } = invitesRequest
      // A failed page is retried by the user, or on reconnect.
      if (isLoading || hasFailed || !hasMore) return
      const count = loadedCount + MORE_INVITES
      dispatch(getAllRSVPsRequest({ offset: 0, count }))
    },
  }
}
