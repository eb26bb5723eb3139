/*
 * Loads the booking named in the route and shows its status, its menu of actions and its details
 * on one page. `ManageBooking` settles what to show while there is nothing final: a not-found
 * page, a failure page, a loader, or a jump to the web view for states that the app leaves to the
 * web. Once there is a booking to show, it hands over to `Overview`, whose hooks take that booking
 * and so can't run earlier. Next to the booking, the screen requests its outstanding balance and,
 * if a review is pending, the reviews that the user owes.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { NotFound } from 'app/components/text/NotFound'
import { localized } from 'app/i18n/localized'
import { InstantBookingIcon } from 'app/icons/namedIcons'
import { GoBackOrTabs, Replace } from 'app/navigation/navigationService'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import type { BookingBundle } from 'app/records/bookings/bookingBundle'
import { BookingStatus } from 'app/records/bookings/bookingStates'
import { mustUseWeb } from 'app/records/bookings/bookingTexts'
import { useBooking } from 'app/records/bookings/useBooking'
import { useListing } from 'app/records/listings/useListing'
import { getOwedReviews, selectHasPendingReview } from 'app/screens/Account/reviewsSlice'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import { getOutstandingBalance } from 'app/screens/ManageBooking/manageBookingSlice'
import { useManageBookingState } from 'app/screens/ManageBooking/useManageBookingState'
import { useManageBookingStrings } from 'app/screens/ManageBooking/useManageBookingStrings'
import { useLinking } from 'app/services/links/useLinking'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { ManageBookingActions } from './ManageBookingActions'
import { PaymentsDisclaimer } from './PaymentsDisclaimer'

/** The status of a booking, its details and its actions. */
export function ManageBooking() {
  const dispatch = useDispatch()
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'ManageBooking'>>().params
  // The flags don't exclude a booking: after a failed refetch `booking` can still hold what was
  // loaded before. The returns at the end therefore test the two separately.
  const { booking, isLoading, hasFailed, isNotFound, load } = useBooking(bookingId, {
    refetchOnOpen: true,
  })
  // Prefetches the listing for the screens that change the booking or make an offer.
  useListing(booking?.details?.listing?.listing_id ?? '')
  // A screen stays mounted while another one covers it, so being rendered doesn't mean being in
  // front.
  const isFocused = useIsFocused()
  // A payment can fail while the booking is open.
  const isOverdue = booking?.details?.obj_state === BookingStatus.SettleBalanceRequired
  // `isOverdue` isn't read in the effect. It is a dependency so that the balance is requested
  // again when the booking enters or leaves the overdue state, in addition to the request on
  // opening.
  useEffect(() => {
    dispatch(getOutstandingBalance({ bookingId }))
  }, [dispatch, bookingId, isOverdue])

  // Loads together with the booking, so that the page doesn't ask for a review that has been written.
  const hasPendingReview = useAppSelector(selectHasPendingReview)
  // Does nothing unless a review is pending. `useCallback` keeps the function the same between
  // renders until that flag changes, so `useOnScreenFocus` isn't handed a new one on each render.
  const loadReviews = useCallback(() => {
    if (hasPendingReview) dispatch(getOwedReviews())
  }, [dispatch, hasPendingReview])
  useOnScreenFocus(loadReviews)

  // A state counts only after a load that has ended without failure. While a refetch runs, the
  // state may be old, and acting on it could send the user to the web for a booking that the app
  // can show again.
  const isWebOnly = mustUseWeb(booking?.details?.obj_state) && !isLoading && !hasFailed
  // `Replace` is told where to go but not which screen to replace, so the jump waits until this
  // screen is in front. If the state changes while another screen covers this one, the jump
  // happens when the user returns.
  const shouldLeave = booking !== null && isWebOnly && isFocused
  useEffect(() => {
    if (shouldLeave) Replace('RNWebView', { bookingId })
  }, [shouldLeave, bookingId])

  // The order of these returns matters, and they have to stay below the hooks, which React needs
  // in the same order on each render. Not found comes first, so it wins even over a booking that
  // is still held.
  if (isNotFound) {
    return (
      <ScreenContainer edges={['bottom']}>
        <NotFound message={localized('manage_booking.gone')} goBack={GoBackOrTabs} />
      </ScreenContainer>
    )
  }
  // The failure fills the page only if there is nothing else to show. With a booking from an
  // earlier load, `Overview` shows the failure above the actions instead.
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  // `isWebOnly` keeps the loader up until the web view has taken over, so the page doesn't flash
  // up before the jump.
  if (!booking || isLoading || isWebOnly) return <BouncyLoader containerStyle={styles.loader} />
  return <Overview booking={booking} bookingId={bookingId} hasFailed={hasFailed} load={load} />
}

type Props = { booking: BookingBundle; bookingId: string; hasFailed: boolean; load: () => void }

/**
 * Expects a booking that has loaded at least once. `hasFailed` here means that the last refetch
 * failed, so what is shown may be out of date.
 */
function Overview({ booking, bookingId, hasFailed, load }: Props) {
  const strings = useManageBookingStrings(booking)
  const { bookingStrings, isGuest, isInstantBooking } = strings
  // Both texts get a trailing space below, which separates the title from the expiry badge and the
  // subtitle from the link. Without a subtitle, the link isn't shown either, as it is nested in
  // the same text.
  const { title, subtitle } = bookingStrings
  const { showExpiration, showLearnMore } = useManageBookingState(booking)
  const { openHostCancelsSupport, openHostCancelsInstantSupport } = useLinking()
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView>
        <View style={styles.top}>
          <Text
            role="heading"
            aria-level={1}
            style={[styles.title, !subtitle && styles.lastTitle]}
            testID={resolveTestID(testIDs.screens.manageBooking.manageBookingTitle)}
          >
            {strings.showLightningBolt && (
              <View style={styles.bolt}>
                <InstantBookingIcon color={colorTokens.yellow600} />
              </View>
            )}
            <Text>{`${title} `}</Text>
            {showExpiration && (
              <View style={styles.badge}>
                <Text style={styles.expiry}>{strings.expiresIn}</Text>
              </View>
            )}
          </Text>
          {!!subtitle && (
            <Text style={styles.subtitle}>
              <Text>{`${subtitle} `}</Text>
              {showLearnMore && (
                <Text
                  role="link"
                  onPress={
                    isInstantBooking ? openHostCancelsInstantSupport : openHostCancelsSupport
                  }
                  style={styles.link}
                >
                  {localized('manage_booking.host_status.cancelled_host_content_2')}
                </Text>
              )}
            </Text>
          )}
          {hasFailed && <LoadFailure onRetry={load} />}
          <ManageBookingActions {...{ booking, bookingId, isGuest, isInstantBooking }} />
        </View>
        <View style={styles.band} />
        <View style={styles.section}>
          <ActivityDetails booking={booking} />
        </View>
        <View style={styles.band} />
        <PaymentsDisclaimer />
      </ScrollView>
    </ScreenContainer>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * `lastTitle` makes up for a missing subtitle: that text would bring a margin of 16 above the
 * actions, so the title takes over the same 16.
 */
const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, backgroundColor: colorTokens.baseWhite },
  top: { paddingTop: 24, paddingHorizontal: 16 },
  title: corvantiaHeadlines.H4,
  lastTitle: { marginBottom: 16 },
  bolt: { marginRight: 4 },
  badge: {
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray300,
  },
  expiry: { ...corvantiaTypography.SmallBold, color: colorTokens.red900 },
  subtitle: { ...corvantiaTypography.Regular, marginVertical: 16 },
  link: { textDecorationLine: 'underline' },
  section: { paddingHorizontal: 16 },
  band: { height: 10, marginVertical: 20, backgroundColor: colorTokens.gray100 },
})
