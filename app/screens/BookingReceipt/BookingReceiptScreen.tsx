/*
 * Shows a booking's receipt or, with showUpdateRequest, its pending version, and lets the user
 * accept or decline. The route's bookingId feeds several hooks: useBooking fetches the record,
 * useBookingReceipt supplies nearly all amounts, texts and flags, and useManagedBooking tells
 * about the contract snapshot and running actions. A chain of early returns then holds back the
 * receipt until the booking, a needed snapshot and the total are there. Below that, the layout
 * mostly follows the flags in state, which is also spread into the small components at the end.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { convertToSentenceCase } from 'app/i18n/labels'
import { localized, localizedWithArgs, textsUnder } from 'app/i18n/localized'
import { ScreenTitle } from 'app/navigation/ScreenTitle'
import { useBooking } from 'app/records/bookings/useBooking'
import { useListing } from 'app/records/listings/useListing'
import { PriceBlock } from 'app/records/prices/receipt/PriceBlock'
import { AddOnsBottomSheet } from 'app/screens/CustomOffer/AddOnsBottomSheet'
import { SocialEventPolicy } from 'app/screens/CustomOffer/SocialEventPolicy'
import { ActivityDetails } from 'app/screens/ManageBooking/ActivityDetails'
import { BookingFailure } from 'app/screens/ManageBooking/BookingFailure'
import { CreditsRefund } from 'app/screens/ManageBooking/CreditsRefund'
import { getContractSnapshot } from 'app/screens/ManageBooking/manageBookingSlice'
import { PaymentHistory } from 'app/screens/ManageBooking/PaymentHistory'
import { useManagedBooking } from 'app/screens/ManageBooking/useManagedBooking'
import { Terms } from 'app/screens/UpdateBooking/Terms'
import { useAddOnStrings } from 'app/screens/UpdateBooking/useAddOnStrings'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import type { BookingReceiptParams } from './bookingReceiptParams'
import { CustomOfferControls } from './CustomOfferControls'
import { HostRules } from './HostRules'
import { NotesFromHost } from './NotesFromHost'
import { useBookingReceipt } from './useBookingReceipt'

const ids = testIDs.screens.manageBooking
const text = textsUnder('manage_booking.booking_details')

/** The receipt of a booking. A pending request, change or offer is accepted or declined here. */
export function BookingReceiptScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // The parameter is optional, so a missing value means the booking itself. The same flag goes to
  // the receipt, the add-ons and the activity details, which keeps them all on one version of the
  // booking.
  const { bookingId, showUpdateRequest = false } =
    useRoute<RouteProp<BookingReceiptParams, 'BookingDetails'>>().params
  const { booking, hasFailed, load } = useBooking(bookingId)
  // Hooks can't wait for an early return, so this one also runs while the booking is still absent,
  // then with an empty id. It runs again with the real id once the details arrive.
  const { listing, isLoaded } = useListing(booking?.details?.listing?.listing_id ?? '')
  const state = useBookingReceipt(bookingId, showUpdateRequest)
  const addOns = useAddOnStrings(booking, { useUpdateContracts: showUpdateRequest })
  const managed = useManagedBooking(bookingId)
  // This flag replaces the whole receipt with the loader. The progress of accepting is separate:
  // state.isAccepting only puts a spinner on the button.
  const isLoading = managed.bookingActionLoading

  const currency = getCurrencyFromListing(booking?.details?.listing)

  // Taking the title out of state lets the effect depend on the text alone, so it doesn't run
  // again for unrelated changes in state. A layout effect sets the header before the screen is
  // painted, and because it stands above the early returns, the loader and failure views get the
  // title too.
  const { headerTitle } = state
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => (
          <ScreenTitle testID={resolveTestID(ids.guestReceipt.screenHeaderTitle)}>
            {convertToSentenceCase(headerTitle)}
          </ScreenTitle>
        ),
      }),
    [navigation, headerTitle],
  )

  // Without the snapshot some amounts would show 0. After a failed fetch it may belong to an earlier offer.
  const hasSnapshotFailed = managed.contractSnapshotError !== null
  // An error counts as a missing snapshot even if contracts from an earlier fetch are still
  // stored. When the receipt doesn't need a snapshot, neither the error nor the absence holds it
  // back.
  const lacksSnapshot =
    state.needsSnapshot && (hasSnapshotFailed || !managed.contractSnapshot.contracts)
  // The failure view is for having nothing to show: if a booking is already there, a failed fetch
  // leaves the receipt on screen.
  if (!booking && hasFailed) return <BookingFailure onRetry={load} />
  // Here the booking is fine and only the snapshot is retried. While an action is loading, this
  // check is skipped and the loader below shows instead, so an old error doesn't stay up during a
  // new attempt.
  if (lacksSnapshot && hasSnapshotFailed && !isLoading) {
    return <BookingFailure onRetry={() => dispatch(getContractSnapshot({ bookingId }))} />
  }
  // This also narrows booking for TypeScript, so the JSX below can use it without optional
  // chaining.
  if (!booking || isLoading || lacksSnapshot) {
    return <BouncyLoader containerStyle={styles.loader} />
  }
  // This must come after the loader check: before the booking and snapshot are in, an unknown
  // total would be shown as a failure. Retrying loads the booking again, not the snapshot.
  if (!state.isTotalKnown) return <BookingFailure onRetry={load} />

  // What a guest has to fill in comes before the confirm buttons: the offer's questions and
  // payment, the host rules, then the social event policy. The payout difference is a separate
  // PriceBlock without a title, so it reads as an extra line under the summary. The add-ons sheet
  // sits outside the ScrollView so that it doesn't scroll with the receipt.
  return (
    <ScreenContainer edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <Text
            role="heading"
            aria-level={2}
            style={styles.title}
            testID={resolveTestID(ids.guestReceipt.screenTitle)}
          >
            {state.screenTitle}
          </Text>
          {state.showSubtitle && <ReceiptIdentifiers {...state} />}
          {state.showHostUpdatedMessage && !!state.hostMessage && (
            <NotesFromHost hostMessage={state.hostMessage} />
          )}
          <PriceBlock
            currency={currency}
            title={localized('bookings.cancel_booking.space_rental')}
            prices={state.spaceRentalItems}
            totalLabel={state.spaceRentalTotalLabel}
            totalPrice={state.spaceRentalTotal}
            itemContainerTestId={ids.guestReceipt.spaceRental.spaceRentalTotalContainer}
          />
        </View>
        {state.showAddOnsPriceBlock && (
          <Section>
            <PriceBlock
              currency={currency}
              title={text('add_ons')}
              prices={addOns.formattedAddOnsItems}
              totalLabel={text('add_ons_total')}
              totalPrice={state.addOnsTotal}
              itemContainerTestId={ids.guestReceipt.addOns.addOnsTotalContainer}
            />
          </Section>
        )}
        <Section>
          <PriceBlock
            currency={currency}
            title={state.summaryCardTitle}
            prices={state.payoutItems}
            totalLabel={state.summaryCardTotalLabel}
            totalPrice={state.payoutTotal}
            payments={state.paymentItems}
            additionalPaymentInfo={state.additionalPaymentInfo && [state.additionalPaymentInfo]}
            itemContainerTestId={ids.guestReceipt.price.receiptTotalContainer}
          />
          <CreditsRefund bookingId={bookingId} currency={currency} refund={state.refund} />
          {state.showPayoutDiff && (
            <PriceBlock
              currency={currency}
              totalLabel={text('payout_change')}
              totalPrice={state.payoutDiff}
            />
          )}
        </Section>
        {state.showHostUpdatedMessage && (
          <CustomOfferControls
            offerAlcoholConsumed={state.offerAlcoholConsumed}
            onAlcoholPress={state.onAlcoholPress}
            booking={booking}
            total={state.total}
          />
        )}
        {state.showHostRules && (
          <Section>
            {/* If the listing fails to load, the rules come from the booking, and can still be accepted. */}
            <HostRules
              bookingId={bookingId}
              listing={isLoaded ? listing : booking.details?.listing}
            />
          </Section>
        )}
        {state.requireSocialEventPolicyAgreement && (
          <View style={styles.policy}>
            <SocialEventPolicy
              isSelected={state.policyAccepted}
              setSelected={state.setPolicyAccepted}
            />
          </View>
        )}
        {state.showConfirmButtons && <ConfirmButtons {...state} />}
        {state.showPaymentHistory && (
          <Section>
            <PaymentHistory bookingId={bookingId} />
          </Section>
        )}
        <Section>
          <ActivityDetails booking={booking} showUpdateRequest={showUpdateRequest} />
        </Section>
      </ScrollView>
      <AddOnsBottomSheet {...addOns} />
    </ScreenContainer>
  )
}

/**
 * Draws the grey band above its content, so a section that is left out takes its divider with it.
 * The side padding is on the inner view only, which lets the band run the full width.
 */
const Section = ({ children }: { children: React.ReactNode }) => (
  <>
    <View style={styles.band} />
    <View style={styles.section}>{children}</View>
  </>
)

/**
 * Derived from the hook, so the components below accept a spread state and follow changes to its
 * fields without a second list.
 */
type State = ReturnType<typeof useBookingReceipt>

/**
 * Lists the identifiers that have a value: a booking with a date and an id but no invoice gets two
 * lines. The "as const" keeps the keys as literals, so the text path built from them is checked as
 * one of three known paths instead of any string.
 */
const ReceiptIdentifiers = ({ formattedLastUpdated, invoiceId, bookingId }: State) => (
  <View>
    {(
      [
        ['last_updated', formattedLastUpdated],
        ['receipt', invoiceId],
        ['booking_id', bookingId],
      ] as const
    ).map(
      ([key, value]) =>
        !!value && (
          <Text key={key} style={styles.identifier}>
            {localizedWithArgs(`manage_booking.booking_details.${key}`, value)}
          </Text>
        ),
    )}
  </View>
)

/**
 * Asks for consent in one of two ways. If the social event policy is required, Terms is left out
 * and accepting stays disabled until the policy is ticked; otherwise Terms is shown and
 * policyAccepted has no influence. Declining is possible in both cases. The tick for the host
 * rules plays no part in the disabled state here.
 */
function ConfirmButtons({
  requireSocialEventPolicyAgreement,
  policyAccepted,
  acceptButtonLabel,
  isAccepting,
  onAccept,
  onNavigateToDecline,
}: State) {
  return (
    <View style={styles.confirm}>
      {!requireSocialEventPolicyAgreement && <Terms buttonTitle={acceptButtonLabel} />}
      <PrimaryButton
        onPress={onAccept}
        disabled={requireSocialEventPolicyAgreement && !policyAccepted}
        loading={isAccepting}
        spinnerColor={colorTokens.baseWhite}
        containerStyle={styles.accept}
        testID={resolveTestID(ids.reviewBooking.acceptBookingButton)}
      >
        {acceptButtonLabel}
      </PrimaryButton>
      <LinkButton
        onPress={onNavigateToDecline}
        highlighted={false}
        containerStyle={styles.decline}
        textStyle={styles.declineText}
        testID={resolveTestID(ids.reviewBooking.declineBookingButton)}
      >
        {text('decline')}
      </LinkButton>
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The identifier style spreads the typography first, so that its own colour wins. The band carries
 * its own vertical margin, which is why section has none.
 */
const styles = StyleSheet.create({
  loader: { backgroundColor: colorTokens.baseWhite },
  content: { paddingBottom: 24 },
  top: { gap: 20, paddingTop: 24, paddingHorizontal: 16 },
  title: corvantiaHeadlines.H4,
  identifier: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  band: { height: 10, marginVertical: 24, backgroundColor: colorTokens.gray100 },
  section: { paddingHorizontal: 16 },
  policy: { marginTop: 24 },
  confirm: { gap: 24, marginTop: 32, paddingHorizontal: 16 },
  accept: { backgroundColor: colorTokens.purple600 },
  decline: { alignSelf: 'center' },
  declineText: { textDecorationLine: 'none' },
})
