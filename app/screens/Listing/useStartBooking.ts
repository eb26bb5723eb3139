import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { localized } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getCalendarParams } from 'app/records/bookings/getCalendarParams'
import { ListingStatusEnum, type ListingDetails } from 'app/records/listings/listingDetails'
import { showTransactProblem as showProblem } from 'app/screens/Account/showTransactabilityProblemModal'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { selectTransactProblem, selectTransactProblemLoader } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Shown at the top: at the bottom the toast would blend in with the page's dark banner. */
const showWarning = (text: string) => NotifyUser(text, 'warning', 2500, 'slide-in', 'top')

const showListingWarning = (key: TextUnder<'screens.listing.warning'>) =>
  showWarning(localized(`screens.listing.warning.${key}`))

/** These listings never go live again. */
const closedStatuses: string[] = [
  ListingStatusEnum.Cancelled,
  ListingStatusEnum.Revoked,
  ListingStatusEnum.HostDeleted,
  ListingStatusEnum.AdminDeleted,
]

/** Says why the user can't do something with a listing that isn't live. */
export const warnNotLive = (
  { status = '' }: ListingDetails,
  key: TextUnder<'screens.listing.warning'>,
) =>
  closedStatuses.includes(status)
    ? showWarning(localized('favorites_screen.error.message'))
    : showListingWarning(key)

/** Hosts can neither book their own space nor message themselves. */
export const useIsOwnListing = ({ ownerId }: ListingDetails) =>
  useAppSelector(ssoIdSelector) === ownerId && ownerId !== ''

/** Starts a booking, or says what prevents it. Also checks whether the user can message the host. */
export function useStartBooking(listing: ListingDetails, from?: string) {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const transactProblem = useAppSelector(selectTransactProblem)
  const transactPending = useAppSelector(selectTransactProblemLoader)
  const hasProblem = !!transactProblem?.length
  const isLive = listing.status === ListingStatusEnum.Active
  const isOwn = useIsOwnListing(listing)
  /** The user has pressed the button while the check was pending. */
  const [isStarting, setIsStarting] = useState(false)

  const showTransactProblem = () =>
    showProblem(transactProblem ?? [], { fromBooking: true, listingId: listing._id })

  function navigateToBookingCalendarScreen() {
    Navigate('BookingCalendarScreen', {
      ...getCalendarParams(listing),
      from,
      // A user who isn't signed in returns to the page with the selected day.
      ...(isAuthorized && {
        editIndex: 0,
        nextRoute: [
          listing.hasOptionalAddOns ? 'AddOnsScreen' : 'BookingDetailsScreen',
          { listingId: listing._id },
        ],
      }),
    })
  }

  function startBooking() {
    if (!isAuthorized) {
      dispatch(changeSource({ origin: originTypes.StartBooking, action: actionTypes.StartBooking }))
      navigateToBookingCalendarScreen()
    } else if (isOwn && isLive) {
      showListingWarning('own_space')
    } else if (transactPending) {
      // The pending check decides whether the user can book.
      setIsStarting(true)
    } else if (!isLive) {
      warnNotLive(listing, 'you_can_start_booking')
    } else if (hasProblem) {
      showTransactProblem()
    } else {
      navigateToBookingCalendarScreen()
    }
  }

  useRunWhileFocused(() => {
    if (!isStarting || transactPending) return
    setIsStarting(false)
    startBooking()
  }, [transactPending])
  // Nothing opens by itself after the user has left the page, not even when they are back.
  useFocusEffect(useCallback(() => () => setIsStarting(false), []))

  function isMessagingHostAllowed() {
    if (!isLive) return false
    if (isAuthorized && isOwn) {
      showListingWarning('own_space_message')
      return false
    }
    if (transactPending || !hasProblem) return true
    showTransactProblem()
    return false
  }

  return { startBooking, isStarting, isMessagingHostAllowed, showTransactProblem }
}
