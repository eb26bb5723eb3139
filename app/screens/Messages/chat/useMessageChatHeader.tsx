import { useRoute, type RouteProp } from '@react-navigation/native'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { joinNames } from 'app/i18n/labels'
import { isReviewTransactProblem } from 'app/i18n/serverValues'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import {
  showTransactabilityProblemModal,
  transactabilityProblemModalTypes,
} from 'app/screens/Account/showTransactabilityProblemModal'
import { selectActiveBooking, selectAskedBookingId } from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { BookingIdentifiers, BookingObjectStates } from 'app/records/bookings/bookingStates'
import { useManageBookingStrings } from 'app/screens/Bookings/useManageBookingStrings'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { selectTransactProblem } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ActionsSheet } from './ActionsSheet'

type Params = { MessageChatStreamScreen: { bookingId?: string } | undefined }

/** A host may answer these even while something is missing in the account. */
const statesWithoutCheck: string[] = [
  BookingObjectStates.HostUpdateSubmitted,
  BookingObjectStates.OfferSubmitted,
]

/** Whom a conversation is with, and where its booking, listing and person are shown. */
export function useMessageChatHeader() {
  const dispatch = useDispatch()
  const bookingId = useRoute<RouteProp<Params>>().params?.bookingId ?? ''
  const { useWebviewBooking, loading } = useManageBookingStrings(bookingId)
  const openBooking = useAppSelector(selectActiveBooking)
  const askedId = useAppSelector(selectAskedBookingId)
  const problems = useAppSelector(selectTransactProblem)

  // The booking that was opened before stays in the store until this one has come.
  const isOther = openBooking?.details?.booking_id !== bookingId
  const activeBooking = isOther ? null : openBooking
  const details = activeBooking?.details ?? {}
  const { obj_state: bookingState = '', host, guest, listing } = details
  const viewAsGuest = (details.view_as ?? BookingIdentifiers.GUEST) === BookingIdentifiers.GUEST
  const them = viewAsGuest ? host : guest
  const name = host?.name ?? guest?.name
  const hasBookingFailed = !activeBooking && !loading
  const reloadBooking = () => void dispatch(getActiveBookingRequest({ bookingId }))
  useRetryOnReconnect(hasBookingFailed, reloadBooking)
  // A screen above the conversation may have opened another booking.
  useRunWhileFocused(() => {
    if (askedId !== bookingId) reloadBooking()
  }, [askedId ?? ''])
  const fixPendingProblem =
    (problems?.length ?? 0) > 0 && !statesWithoutCheck.includes(bookingState)
  const bookingRoute = useWebviewBooking ? 'RNWebView' : 'ManageBooking'

  function showTransactModal() {
    const types = transactabilityProblemModalTypes
    showTransactabilityProblemModal(
      isReviewTransactProblem(problems?.[0] ?? '')
        ? types.REVIEW_PENDING
        : types.PROFILE_INCOMPLETE,
      () =>
        Navigate('CreateReviewScreen', {
          from: 'messages',
          bookingState,
          transactabilityBlocker: true,
        }),
      () => Navigate('AccountEditScreen'),
      problems ?? [],
    )
  }

  function onViewBookingPress() {
    if (!viewAsGuest && fixPendingProblem) showTransactModal()
    else Navigate(bookingRoute, { bookingId })
  }

  function onMenuPress() {
    Keyboard.dismiss()
    openGenericSheet(
      <ActionsSheet
        firstName={name?.first ?? ''}
        onPressViewBooking={onViewBookingPress}
        showListingByID={() =>
          Navigate('ListingScreenMessages', { _id: listing?.listing_id ?? '', from: 'messages' })
        }
        viewProfileTapped={() =>
          Navigate('ViewProfileDetailsScreen', { profileId: them?.sso_id ?? '' })
        }
      />,
      { roundedTopCorners: true, containerStyle: { paddingHorizontal: 16, minHeight: 150 } },
    )
  }

  return {
    activeBooking,
    bookingId,
    bookingState,
    fullName: joinNames(name?.first, name?.last),
    isBookingLoading: loading,
    hasBookingFailed,
    reloadBooking,
    viewAsGuest,
    onMenuPress,
    onViewBookingPress,
  }
}

export type MessageChatHeaderState = ReturnType<typeof useMessageChatHeader>
