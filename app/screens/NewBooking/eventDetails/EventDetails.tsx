/*
 * Stacks the parts of a booking summary in one panel: the space, the days, optionally the guest
 * count and the alcohol answer, and the price. The space, days and price sections get the listing
 * id and fetch their own data, whereas the guest count and the alcohol answer are selected here
 * and passed down as values. Nothing in the panel itself writes to the store.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import {
  selectAlcoholConsumed,
  selectNumOfGuests,
} from 'app/records/bookingInProgress/newBookingSelectors'
import { AlcoholConsumed } from 'app/screens/NewBooking/AlcoholConsumed'
import { TotalPricing } from 'app/screens/NewBooking/price/TotalPricing'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { CheckoutSpaceDetails } from './CheckoutSpaceDetails'
import { DateTimeSection } from './DateTimeSection'

type Props = {
  listingId: string
  /**
   * Handed to TotalPricing as it is, and false if left out.
   */
  disableSalesTax?: boolean
  /** Omits the number of guests and the answer about alcohol, which are fields of the same screen. */
  small?: boolean
}

/** The event being booked: where, when, for how many and for how much. */
export function EventDetails({ listingId, disableSalesTax = false, small = false }: Props) {
  // Both values are selected even when small hides them, because hooks may not be conditional. A
  // small panel therefore still renders again when the guest count changes.
  const guests = useAppSelector((state) => selectNumOfGuests(state, listingId))
  const hasAlcohol = useAppSelector((state) => selectAlcoholConsumed(state, listingId))
  // The optional block brings its own two leading dividers. That keeps one divider between
  // neighbours in both forms: four in the full panel, and two in the small one, where the price
  // follows the days directly.
  return (
    <View style={styles.panel}>
      <CheckoutSpaceDetails listingId={listingId} />
      <Divider variant="extraSmall" />
      <DateTimeSection listingId={listingId} />
      {!small && (
        <>
          <Divider variant="extraSmall" />
          <Text style={typography.body2M}>{localized('components.attendees.title')}</Text>
          <Text
            style={styles.value}
            testID={resolveTestID(testIDs.components.attendees.numberOfGuestLabel)}
          >
            {guests}
          </Text>
          <Divider variant="extraSmall" />
          <AlcoholConsumed
            alcoholConsumed={hasAlcohol}
            titleStyle={typography.body2M}
            textStyle={styles.value}
          />
        </>
      )}
      <Divider variant="extraSmall" />
      <TotalPricing listingId={listingId} disableSalesTax={disableSalesTax} />
    </View>
  )
}

/**
 * The guest count and the alcohol answer share the value style, so the two read as one list of
 * titles and answers.
 */
const styles = StyleSheet.create({
  panel: { padding: 16, backgroundColor: colorTokens.gray100 },
  value: { ...typography.body2, color: colorTokens.gray600 },
})
