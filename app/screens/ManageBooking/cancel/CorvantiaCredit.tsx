/*
 * Lets a guest choose between a refund in credits and a standard refund, then opens
 * GuestCancelBooking. The choice is not passed as a parameter: choose writes it to the store, and
 * an effect that watches the store navigates, so a refund type set from elsewhere has the same
 * result. A ref prevents a second navigation while that type is still stored. If only the standard
 * refund is allowed, a loader stands in for the choice and this screen is replaced, so that going
 * back does not lead to it.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useRef, type ComponentType } from 'react'
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { appImages } from 'app/components/images/appImages'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LinkedText } from 'app/components/text/LinkedText'
import { textsUnder } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { BoltGreenIcon, RefundGreenIcon, SpaceGreenIcon } from 'app/icons/namedIcons'
import { Navigate, Replace } from 'app/navigation/navigationService'
import type { ManageBookingParams } from 'app/screens/ManageBooking/manageBookingParams'
import {
  clearGuestCancelReason,
  guestCancelQuoteRequest,
  setGuestCancelBookingType,
} from 'app/screens/ManageBooking/manageBookingSlice'
import { RefundTypes, type RefundType } from 'app/screens/ManageBooking/refunds'
import { useLeaveWhenInactive } from 'app/screens/ManageBooking/useLeaveWhenInactive'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.screens.manageBooking.corvantiaCredit
const text = textsUnder('bookings.cancel_booking')

/** Offers a refund in credits instead of money. Without that choice the guest goes straight to the next screen. */
export function CorvantiaCredit() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { bookingId } = useRoute<RouteProp<ManageBookingParams, 'CorvantiaCredit'>>().params
  const {
    bookingActionLoading: isLoading,
    guestCancelBookingType: refundType,
    incentiveCreditEligible: isEligible,
    onlyStandardRefundAllowed: isStandardOnly,
  } = useManagedBooking(bookingId)
  const { openCorvantiaCredit } = useLinking()
  useLeaveWhenInactive(bookingId)

  // Another value, or none, counts as undecided and keeps the guest on this screen.
  const isDecided =
    refundType === RefundTypes.CreditRefund || refundType === RefundTypes.StandardRefund
  // Focus is a dependency of the effect below, so a decision that arrives while another screen is
  // in front is acted on when this one regains focus.
  const isFocused = useIsFocused()
  /**
   * The refund type stays in the store until the next screen has unmounted, after its closing animation. The guest
   * must not be sent there again meanwhile.
   */
  const hasNavigated = useRef(false)
  useEffect(() => {
    // On phones this screen, too, stays mounted until its closing animation ends. The quote may arrive meanwhile.
    const shouldNavigate = isDecided && isFocused && !hasNavigated.current
    // This must come after shouldNavigate, which reads the previous flag. Decided and focused
    // gives true and navigates; once focus is lost the flag stays true, so coming back with the
    // type still stored does nothing. When the type is cleared, isDecided is false and resets the
    // flag, and a new choice can navigate again.
    hasNavigated.current = isDecided && (shouldNavigate || hasNavigated.current)
    if (!shouldNavigate) return
    // Replace removes this screen, which had nothing to offer. Navigate keeps it below the next
    // one, so the guest can come back and choose differently.
    if (isStandardOnly) Replace('GuestCancelBooking', { bookingId })
    else Navigate('GuestCancelBooking', { bookingId })
  }, [isDecided, isFocused, isStandardOnly, bookingId])

  // addListener returns its unsubscribe function, which the effect passes on as its cleanup.
  // Opening the next screen with Navigate does not remove this one and so does not fire the event,
  // whereas going back does and clears the choice.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // The screen that replaces this one needs the chosen refund type.
        if (data.action.type !== 'REPLACE') dispatch(clearGuestCancelReason({ bookingId }))
      }),
    [dispatch, navigation, bookingId],
  )

  function choose(type: RefundType) {
    // The quote request carries just the booking id, so the refund type needs its own action, and
    // it is dispatched first.
    dispatch(setGuestCancelBookingType({ bookingId, type }))
    dispatch(guestCancelQuoteRequest({ bookingId }))
  }

  // This return has to stay below the hooks, which must run in the same order on each render.
  // Because the component remains mounted behind the loader, the effects above keep working and
  // can still navigate.
  if (isLoading || isStandardOnly) return <BouncyLoader containerStyle={styles.loader} />

  // The suffix selects the text key: an eligible guest gets corvantia_credit_incentive, others
  // corvantia_credit. A text used with it therefore needs both keys.
  const variant = isEligible ? '_incentive' : ''
  const picture = isEligible ? appImages.creditRefundIncentive : appImages.creditRefund
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {text(`corvantia_credit${variant}`)}
        </Text>
        <LinkedText
          parts={[
            `${text(`refund_in_corvantia_credit${variant}`)} `,
            {
              text: text('learn_more'),
              open: openCorvantiaCredit,
              testID: resolveTestID(ids.linkButton),
            },
          ]}
          style={styles.text}
        />
        <View style={styles.frame}>
          <Image source={picture} resizeMode="contain" style={styles.picture} />
        </View>
        <Divider variant="large" />
        <View style={styles.benefits}>
          <Benefit Icon={RefundGreenIcon} textKey="receive_your_refund" />
          <Benefit Icon={BoltGreenIcon} textKey="instantly_available" />
          <Benefit Icon={SpaceGreenIcon} textKey="easily_use_credit" />
        </View>
        <Divider variant="large" />
        <PrimaryButton
          onPress={() => choose(RefundTypes.CreditRefund)}
          testID={resolveTestID(ids.cancelBookingButton)}
        >
          {text(`cancel_for_corvantia_credit${isEligible ? '_incentive' : ''}`)}
        </PrimaryButton>
        <LinkButton
          onPress={() => choose(RefundTypes.StandardRefund)}
          containerStyle={styles.link}
          textStyle={styles.linkText}
          testID={resolveTestID(ids.noThanksButton)}
        >
          {text('no_thanks')}
        </LinkButton>
      </ScrollView>
    </ScreenContainer>
  )
}

const Benefit = ({
  Icon,
  textKey,
}: {
  /**
   * The capital letter matters: JSX takes a lower-case tag for a built-in element and would not
   * render the component that was passed.
   */
  Icon: ComponentType
  /**
   * The type accepts just the keys below bookings.cancel_booking, the same prefix that text adds,
   * so a misspelled key fails at compile time.
   */
  textKey: TextUnder<'bookings.cancel_booking'>
}) => (
  <View style={styles.benefit}>
    <Icon />
    <Text style={styles.text}>{text(textKey)}</Text>
  </View>
)

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The picture fills a frame whose height follows from its width: at 300 wide it is 200 high. The
 * space is therefore reserved before the image is drawn, and nothing below it moves.
 */
const styles = StyleSheet.create({
  loader: { backgroundColor: colorTokens.baseWhite },
  content: { padding: 16, paddingTop: 24 },
  title: { ...corvantiaHeadlines.H4, marginBottom: 12, textAlign: 'center' },
  text: { ...corvantiaTypography.Regular, textAlign: 'center' },
  // Without an explicit width, phones subtract the margin from it.
  frame: { width: '100%', aspectRatio: 3 / 2, marginTop: 24 },
  picture: { width: '100%', height: '100%' },
  benefits: { gap: 24 },
  benefit: { alignItems: 'center', gap: 12 },
  link: { alignSelf: 'center', marginTop: 24 },
  linkText: { textDecorationLine: 'none' },
})
