import { useRoute, type RouteProp } from '@react-navigation/native'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { joinNames } from 'app/i18n/labels'
import { Navigate } from 'app/navigation/navigationService'
import { BookingIdentifiers, BookingObjectStates } from 'app/records/bookings/bookingStates'
import { mustUseWeb } from 'app/records/bookings/bookingTexts'
import { useBooking } from 'app/records/bookings/useBooking'
import { showTransactProblem } from 'app/screens/Account/showTransactabilityProblemModal'
import { selectTransactProblem } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ActionsSheet } from './ActionsSheet'

type Params = { MessageChatStreamScreen: { bookingId: string } }

/** In these states a host may answer even if the account is incomplete. */
const statesWithoutCheck: string[] = [
  BookingObjectStates.HostUpdateSubmitted,
  BookingObjectStates.OfferSubmitted,
]

/** The header of a conversation: the other party's name, the booking, and links to booking, listing and profile. */
export function useMessageChatHeader() {
  const { bookingId } = useRoute<RouteProp<Params>>().params
  const { booking, isLoading, hasFailed, load } = useBooking(bookingId, { refetchOnOpen: true })
  const problems = useAppSelector(selectTransactProblem)

  const details = booking?.details ?? {}
  const { obj_state: bookingState = '', host, guest, listing } = details
  const viewAsGuest = (details.view_as ?? BookingIdentifiers.GUEST) === BookingIdentifiers.GUEST
  const them = viewAsGuest ? host : guest
  const name = host?.name ?? guest?.name
  const fixPendingProblem =
    (problems?.length ?? 0) > 0 && !statesWithoutCheck.includes(bookingState)

  function onViewBookingPress() {
    if (!viewAsGuest && fixPendingProblem) {
      showTransactProblem(problems ?? [], { fromBooking: true }, { from: 'messages', bookingState })
    } else Navigate(mustUseWeb(bookingState) ? 'RNWebView' : 'ManageBooking', { bookingId })
  }

  function onMenuPress() {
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
    booking,
    bookingId,
    bookingState,
    fullName: joinNames(name?.first, name?.last),
    isBookingLoading: isLoading || (!booking && !hasFailed),
    hasBookingLoadFailed: !booking && hasFailed,
    reloadBooking: load,
    viewAsGuest,
    onMenuPress,
    onViewBookingPress,
  }
}

export type MessageChatHeaderState = ReturnType<typeof useMessageChatHeader>
