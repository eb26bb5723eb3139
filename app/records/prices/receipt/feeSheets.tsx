/*
 * Supplies the explanatory texts for cleaning, space rental and two fees. The openers at the end
 * each pass a localized title and a body to the tooltip sheet, and both of those bodies share one
 * layout that ends in a link. The cleaning and rental texts are exported as components and open no
 * sheet themselves.
 */
import { StyleSheet, Text } from 'react-native'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'

const { components, screens } = testIDs
const ids = screens.manageBooking.components

export const CleaningBottomSheet = () => (
  <Text style={styles.grey}>{localized('components.cleaning_bottom_sheet.description')}</Text>
)

export const SpaceRentalInfoSheet = () => (
  <Text style={styles.grey} testID={resolveTestID(components.spaceRental.spaceRentalModalBodyText)}>
    {localized('components.space_rental_bottom_sheet.description')}
  </Text>
)

/** What the host pays. */
const ServiceFeeBottomSheet = () => (
  <Explanation
    textKey="manage_booking.booking_details.service_fee_bottom_sheet.description"
    onLearnMore={useLinking().openServiceFee}
    testID={ids.serviceFeeBottomSheet.linkButton}
  />
)

/** What the guest pays. */
const ProcessingBottomSheet = () => (
  <Explanation
    textKey="bookings.cancel_booking.processing_bottom_sheet.description"
    onLearnMore={useLinking().openCorvantiaProcessing}
    testID={ids.processingBottomSheet.linkButton}
  />
)

/**
 * `testID` is the plain id from the table. Explanation resolves it, so callers pass it unresolved.
 */
type ExplanationProps = { textKey: TextKey; onLearnMore: () => unknown; testID: string }

/**
 * The link is a Text nested in the paragraph, so it wraps along with the sentence. JSX drops the
 * line break before it, hence the explicit space. `void` discards the handler's result, so a
 * returned promise isn't awaited.
 */
const Explanation = ({ textKey, onLearnMore, testID }: ExplanationProps) => (
  <Text style={legacyTheme.corvantiaTypography.Regular}>
    {localized(textKey)}{' '}
    <Text
      role="link"
      onPress={() => void onLearnMore()}
      style={typography.body2Link}
      testID={resolveTestID(testID)}
    >
      {localized('bookings.cancel_booking.learn_more')}
    </Text>
  </Text>
)

/**
 * The title is looked up on each call, not once at import.
 */
export const openServiceFeeSheet = () =>
  openTooltipSheet(<ServiceFeeBottomSheet />, {
    title: localized('manage_booking.booking_details.service_fee_bottom_sheet.title'),
  })

export const openProcessingSheet = () =>
  openTooltipSheet(<ProcessingBottomSheet />, {
    title: localized('bookings.cancel_booking.processing_bottom_sheet.title'),
  })

const styles = StyleSheet.create({
  grey: { ...legacyTheme.corvantiaTypography.Regular, color: colorTokens.gray600 },
})
