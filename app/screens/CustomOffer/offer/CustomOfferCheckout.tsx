/*
 * Shows the priced offer, takes the message to the guest and sends the offer. The quote in the
 * store decides what the price area shows: a placeholder while there is no price, a failure with a
 * retry, or the price blocks. The line items are computed once in the main component and passed to
 * OfferPrices and both bottom sheets, so they all show the same figures. Sending goes through the
 * shared offer context, which adds the message from its own form values.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TextArea } from 'app/components/fields/TextArea'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized, textsUnder } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { PricingGhostState } from 'app/records/prices/PricingGhostState'
import { PriceBlock } from 'app/records/prices/receipt/PriceBlock'
import { AddOnsBottomSheet } from 'app/screens/CustomOffer/AddOnsBottomSheet'
import { isOfferPriced } from 'app/screens/CustomOffer/customOfferSelectors'
import { PriceBreakdownBottomSheeet } from 'app/screens/CustomOffer/PriceBreakdownBottomSheeet'
import { SocialEventPolicy } from 'app/screens/CustomOffer/SocialEventPolicy'
import { useCustomOffer } from 'app/screens/CustomOffer/useCustomOffer'
import { Terms } from 'app/screens/UpdateBooking/Terms'
import { useBookingAttendees } from 'app/screens/UpdateBooking/useBookingAttendees'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { useCustomOfferQuote } from './CustomOfferQuoteContext'
import { OfferedTerms } from './OfferedTerms'
import { useCustomCheckoutLineItems } from './useCustomCheckoutLineItems'

/**
 * Shared by the submit button and the price blocks in OfferPrices.
 */
const ids = testIDs.screens.manageBooking.customOfferCheckout
/**
 * Compared with the length of the message as typed, spaces included: four characters keep the
 * button disabled, five are enough.
 */
const MIN_MESSAGE = 5
/**
 * Keys passed to this helper are relative to the prefix. In the onChange of the message field, a
 * parameter of the same name shadows it and holds the typed string.
 */
const text = textsUnder('manage_booking.custom_offer')
const details = textsUnder('manage_booking.booking_details')

/** The last step: the host's payout, the guest's payment, and a message to the guest. */
export function CustomOfferCheckout() {
  // What remains in actions includes refetchQuote, sendCustomOfferRequest and the currency.
  const { bookingId, booking, isChange, values, updateValues, isSubmitting, ...actions } =
    useCustomOfferQuote()
  // The message lives in the shared form values and not in local state, because
  // sendCustomOfferRequest reads it from there and doesn't get it as an argument.
  const { explanation } = values
  const offer = useCustomOffer(bookingId)
  const { hasQuoteFailed } = offer
  // Together with hasQuoteFailed this picks what is shown. The placeholder appears only if the
  // offer is neither priced nor failed, so it never stands next to the failure.
  const isPriced = isOfferPriced(offer)
  const { numOfGuests, maxAttendeePricing: maxAttendees } = useBookingAttendees(booking, true)
  // With a maximum of 10, 12 guests give the message and 10 give undefined. The text is shown only
  // as the message of a failed quote; having too many guests doesn't disable the button by itself,
  // but a missing price does.
  const attendeesError =
    numOfGuests > maxAttendees
      ? localizedCount('manage_booking.update_booking.attendees.max_error_message', maxAttendees)
      : undefined
  const items = useCustomCheckoutLineItems()
  const { addOns, hostSocialEventPolicyAgreementRequired: hostSEPRequired } = items
  // Local to this screen and false at first, so the host has to accept the policy again whenever
  // the screen is mounted anew. It matters only if the line items require the agreement.
  const [policyAccepted, setPolicyAccepted] = useState(false)
  // Used for both the button and the terms above it, so the terms name the button by the label it
  // really has.
  const sendLabel = localized('screens.add_collaborators.submit_button.send')

  // The button needs a long enough message, a price and, if required, the accepted policy. While a
  // changed offer has no price yet, sending is therefore blocked, even if the message is complete.
  // The loading state follows isSubmitting of the shared form. Both bottom sheets are placed
  // beside the scroll view and not in it, so they aren't part of the scrolled content.
  return (
    <ScreenContainer edges={['bottom']}>
      <KeyboardAvoidingScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.section}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {text('checkout.title')}
          </Text>
          {hasQuoteFailed && (
            <LoadFailure message={attendeesError} onRetry={actions.refetchQuote} />
          )}
          {!isPriced && !hasQuoteFailed && <PricingGhostState hideTitle />}
        </View>
        {/* A stale price is hidden: it belongs to the host's previous input. */}
        {isPriced && <OfferPrices items={items} />}
        <View style={styles.band} />
        <View style={[styles.section, styles.message]}>
          <TextArea
            title={`${text('checkout.textarea.title')}*`}
            placeholder={text('checkout.textarea.placeholder')}
            value={explanation}
            onChange={(text) => updateValues({ explanation: text })}
          />
          <Text style={styles.next}>{text('checkout.whats_next')}</Text>
          <Text style={legacyTheme.corvantiaTypography.Regular}>
            {text(`checkout.whats_next.${isChange ? 'message' : 'invitation'}`)}
          </Text>
        </View>
        {hostSEPRequired && (
          <View style={styles.policy}>
            <SocialEventPolicy isSelected={policyAccepted} setSelected={setPolicyAccepted} />
          </View>
        )}
        <View style={[styles.band, styles.wide]} />
        <View style={styles.section}>
          <OfferedTerms />
        </View>
        <ScreenFooter>
          <Terms buttonTitle={sendLabel} containerStyle={styles.terms} />
          <PrimaryButton
            disabled={
              explanation.length < MIN_MESSAGE || !isPriced || (hostSEPRequired && !policyAccepted)
            }
            loading={isSubmitting}
            onPress={() => actions.sendCustomOfferRequest({ hostSEPRequired, policyAccepted })}
            testID={resolveTestID(ids.submitCustomOfferButton)}
          >
            {sendLabel}
          </PrimaryButton>
        </ScreenFooter>
      </KeyboardAvoidingScrollView>
      <AddOnsBottomSheet {...addOns} />
      <PriceBreakdownBottomSheeet currency={actions.currency} prices={items.bottomSheetPrices} />
    </ScreenContainer>
  )
}

/**
 * Draws the rental, the add-ons and the payout as separate blocks from items that are already
 * computed. The caller renders it only for a priced offer, so it has no loading or error state.
 */
function OfferPrices({ items }: { items: ReturnType<typeof useCustomCheckoutLineItems> }) {
  const { currency } = useCustomOfferQuote()
  // The block for the add-ons is left out if there are no formatted items. The last block combines
  // the summary's rows and total with the payout items, which are passed as additional payment
  // info.
  const { addOns, spaceRentalCosts, summaryItems } = items
  return (
    <>
      <View style={styles.section}>
        <PriceBlock
          currency={currency}
          title={text('booking.space_rental_label')}
          prices={spaceRentalCosts.breakdown}
          totalLabel={items.spaceRentalTotalLabel}
          totalPrice={spaceRentalCosts.total}
          itemContainerTestId={ids.spaceRentalTotalContainer}
        />
      </View>
      <View style={styles.band} />
      {addOns.formattedAddOnsItems.length > 0 && (
        <View style={styles.section}>
          <PriceBlock
            currency={currency}
            title={details('add_ons')}
            prices={addOns.formattedAddOnsItems}
            totalLabel={details('add_ons_total')}
            totalPrice={addOns.totalAddOnsPrice}
            itemContainerTestId={ids.addOnsTotalContainer}
          />
        </View>
      )}
      <View style={styles.band} />
      <View style={styles.section}>
        <PriceBlock
          currency={currency}
          title={details('payout')}
          prices={summaryItems.prices}
          totalLabel={details('total')}
          totalPrice={summaryItems.total}
          additionalPaymentInfo={items.payoutItems}
          itemContainerTestId={ids.payoutTotalContainer}
        />
      </View>
    </>
  )
}

/**
 * Has to come before the styles, which spread these fonts when the module loads.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * Some styles are meant to be combined: in [band, wide] the later height wins, so that band is 20
 * high instead of 10, and message only adds a gap to section.
 */
const styles = StyleSheet.create({
  section: { margin: 16 },
  title: { ...corvantiaHeadlines.H3, marginBottom: 24 },
  band: { height: 10, backgroundColor: colorTokens.gray100 },
  wide: { height: 20 },
  message: { gap: 8 },
  next: { ...corvantiaTypography.Medium, marginTop: 8 },
  policy: { marginTop: 8, marginBottom: 16 },
  terms: { marginTop: 12, marginBottom: 12 },
})
