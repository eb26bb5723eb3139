/*
 * Shows what an inquiry costs so far, with an error above it when sending has failed. The total
 * comes from the store once a quote exists; before that the listing's own price or its estimate
 * stands in. While a price is being fetched or a form change is still to be saved, a spinner takes
 * the place of the price. The breakdown opens in a sheet, which works out its lines from the same
 * listing.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { AlertText } from 'app/components/text/AlertText'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { selectInquiry } from 'app/records/bookingInProgress/inquirySlice'
import { getInquiryKey } from 'app/records/bookingInProgress/messageForms'
import { selectBookingTotalPrice } from 'app/records/bookingInProgress/quoteSelectors'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { selectPriceEstimate } from 'app/records/listings/listingSelectors'
import { FooterPricing } from 'app/screens/Listing/FooterPricing'
import { FooterPricingWithDetails } from 'app/screens/Listing/FooterPricingWithDetails'
import { useFormValues } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { InquiryPriceBreakdownBottomSheet } from './InquiryPriceBreakdownBottomSheet'

const ids = testIDs.screens.messageHost

/**
 * The sheet gets the listing as a prop when it is opened; what it takes from the store it reads by
 * itself.
 */
function showBreakdown(listing: ListingDetails) {
  openGenericSheet(<InquiryPriceBreakdownBottomSheet listing={listing} />, {
    title: localized('screens.message_host.price_breakdown.title'),
    roundedTopCorners: true,
    showCloseButton: true,
    testID: resolveTestID(ids.priceBreakdownBottomSheet.title),
  })
}

const SpaceBusy = ({ inquiryErrorMessage }: { inquiryErrorMessage: string }) => (
  <AlertText style={styles.error}>{inquiryErrorMessage}</AlertText>
)

type Props = {
  listing: ListingDetails
  /**
   * Merely allows the text: it is still left out once there is a quote, and for a listing with
   * full service.
   */
  showMinDuration?: boolean
  /**
   * This flag alone makes the error appear; an `inquiryErrorMessage` without it is not shown.
   */
  showInquiryFailedMessage?: boolean
  /** Why the server has refused the inquiry, if it is known. */
  inquiryErrorMessage?: string
}

/** The price of the inquiry. */
export function InquiryFooter({
  listing,
  showMinDuration = true,
  showInquiryFailedMessage = false,
  inquiryErrorMessage,
}: Props) {
  const listingId = listing._id
  const { isPricing } = useAppSelector((state) => selectInquiry(state, listingId))
  const { hasPendingSave } = useFormValues(getInquiryKey(listingId), {})
  // A pending save counts as well, because the price on screen may not yet reflect what the guest
  // has just entered.
  const isSubmitting = isPricing || hasPendingSave
  const totalPrice = useAppSelector((state) => selectBookingTotalPrice(state, listingId))
  const priceEstimate = useAppSelector((state) => selectPriceEstimate(state, listingId))
  const { full_service, minimum_duration = 0 } = listing
  const isInstantBookActive = listing.is_instant_book_active ?? false
  const isFSV = full_service?.active ?? false
  // Zero stands for "no quote yet" throughout this component, so a total of 0 is never labelled as
  // an estimated total.
  const isQuoted = totalPrice !== 0

  // The variant with details needs three things: full service, an estimate and no quote. As soon
  // as a total arrives, such a listing uses the same plain price as the others. The element is
  // created even while the spinner is shown, but it is mounted only when it is placed in the row.
  const price =
    isFSV && priceEstimate && !isQuoted ? (
      <FooterPricingWithDetails
        listing={listing}
        expanded={false}
        isInstantBookActive={isInstantBookActive}
        priceEstimate={priceEstimate}
        datesSelected={false}
        hidePriceDetailsBtn
      />
    ) : (
      <FooterPricing listing={listing} isInstantBookActive={isInstantBookActive} />
    )

  // An example for a listing without full service and a minimum of 2 hours: before a quote the row
  // has the price and the minimum duration; with a total of 300 the minimum goes, and the label
  // and the breakdown link appear. During repricing the label stays, while the link is hidden
  // until the spinner ends. With full service the link is there in each of these states. The error
  // uses `||`, so an empty message also falls back to the general text.
  return (
    <View style={styles.footer}>
      {showInquiryFailedMessage && (
        <SpaceBusy
          inquiryErrorMessage={
            inquiryErrorMessage ||
            localized('form_placeholders.response_messages.message_sending_error')
          }
        />
      )}
      {isQuoted && (
        <Text
          style={typography.body1Long}
          testID={resolveTestID(ids.inquiryFooter.estimatedTotalLabel)}
        >
          {localized('components.space_rental.subtitle.estimated_total')}
        </Text>
      )}
      <View style={styles.row}>
        {isSubmitting ? <Spinner style={styles.spinner} /> : price}
        {showMinDuration && !isQuoted && !isFSV && (
          <Text style={typography.body1Long}>
            {localizedWithArgs('common.minimum_hour_long', minimum_duration)}
          </Text>
        )}
        {(isFSV || (isQuoted && !isSubmitting)) && (
          <Text
            role="button"
            onPress={() => showBreakdown(listing)}
            style={styles.link}
            testID={resolveTestID(ids.inquiryFooter.viewPriceBreakdownButton)}
          >
            {localized('screens.message_host.footer.view_price_breakdown')}
          </Text>
        )}
      </View>
    </View>
  )
}

/**
 * The row may wrap, so a long price and the link next to it move onto two lines on a narrow phone
 * instead of being squeezed.
 */
const styles = StyleSheet.create({
  footer: { gap: 2 },
  error: { ...typography.body2, color: colorTokens.gray600, maxWidth: '80%' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
  },
  spinner: { height: 28 },
  link: { ...typography.body1Link, paddingVertical: 6 },
})
