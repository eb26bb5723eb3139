/*
 * Builds one small line of text under a listing: a flat-rate phrase, a minimum-duration phrase and
 * a sponsorship label, in that order, with a dot between those present. The phrases are collected
 * as strings and joined, while the label is a nested text with its own style and test ID. The
 * caller passes the currency and language, so nothing here reads app state.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedCurrencyNative } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.listingCard

type Props = {
  isPaidBoost: boolean
  minDurationHours?: number | null
  flatRateNumberHours?: number | null
  flatRateFAndBAmount?: number | null
  currency: string
  preferredLang: string | null
}

/** What the price includes, and whether the listing is sponsored. */
export function ListingCaptionDetails({
  isPaidBoost,
  minDurationHours,
  flatRateNumberHours,
  flatRateFAndBAmount,
  currency,
  preferredLang,
}: Props) {
  // Rounds up to a whole amount, so 49.2 is shown as 50, and a missing amount counts as 0.
  const foodAndDrink = Math.ceil(flatRateFAndBAmount ?? 0)
  // Null, undefined or 0 hours leave a falsy entry, which the filter drops so that join adds no
  // stray separator.
  const details = [
    flatRateNumberHours &&
      localizedWithArgs(
        'list_item.flat_rate.total.details',
        flatRateNumberHours,
        localizedCurrencyNative(foodAndDrink, currency, preferredLang, true),
      ),
    minDurationHours && localizedWithArgs('list_item.total.details', minDurationHours),
  ].filter(Boolean)

  return (
    <Text style={styles.details} testID={resolveTestID(ids.listingCaptionDetails)}>
      {details.join(SEPARATOR)}
      {isPaidBoost && (
        <Text style={styles.gray}>
          {details.length > 0 && SEPARATOR}
          <PaidBoost />
        </Text>
      )}
    </Text>
  )
}

const PaidBoost = () => (
  <Text style={styles.paidBoost} testID={resolveTestID(ids.paidBoostLabel)}>
    {localized('list_item.sponsorship.title')}
  </Text>
)

/**
 * Declared below the component but read only while rendering, when the module has finished
 * loading.
 */
const SEPARATOR = '  ‧  '

const { Tiny } = legacyTheme.corvantiaTypography
const gray = { color: colorTokens.gray600 }

const styles = StyleSheet.create({
  details: { ...Tiny, marginTop: 4 },
  gray,
  paidBoost: { ...Tiny, ...gray },
})
