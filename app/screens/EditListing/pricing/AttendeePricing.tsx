import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useSaveGuard } from 'app/screens/EditListing/editor/useSaveGuard'
import { selectActiveListing } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'
import { addPricingTier, initAttendeePricing } from './attendeePricingSlice'
import { AttendeeTiers } from './AttendeeTiers'
import {
  selectActiveListingAttendeeTiers,
  selectAttendeePricing,
  selectAttendeeTierHasError,
} from './pricingSelectors'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.attendee_pricing'
const MOST_TIERS = 10

export function AttendeePricing() {
  const dispatch = useDispatch()
  const listing = useAppSelector(selectActiveListing)
  const stored = useAppSelector(selectActiveListingAttendeeTiers)
  const { tiers, maxGuests } = useAppSelector(selectAttendeePricing)
  useFilledField(
    initAttendeePricing({ maxGuests: String(listing.number_guests || ''), tiers: stored }),
  )
  useSaveGuard(useAppSelector(selectAttendeeTierHasError))

  const editMaximum = () =>
    Navigate('EditListingSettingsSecondaryScreen', {
      sectionVariant: 'pricing',
      subsectionVariant: 'attendee_maximum_guests',
    })
  return (
    <>
      <EditorHeading texts="pricing.attendee_pricing" />
      <View style={styles.row}>
        <Text style={styles.maximum} testID={resolveTestID(ids.editAttendeePricingLabel)}>
          {localizedWithArgs(`${texts}.max_guests`, maxGuests.value)}
        </Text>
        <TouchableOpacity
          role="button"
          activeOpacity={legacyTheme.opacity.active}
          hitSlop={12}
          onPress={editMaximum}
          style={styles.edit}
          testID={resolveTestID(ids.editAttendeePricingEditButton)}
        >
          <Text style={styles.editText}>{localized(`${texts}.button.edit`)}</Text>
          <ForwardArrowIcon width={10} height={18} color={legacyTheme.colors.gray600} />
        </TouchableOpacity>
      </View>
      <Divider variant="extraSmall" />
      <View style={styles.row}>
        <Text style={styles.column}>{localized(`${texts}.attendees`)}</Text>
        <Text style={styles.column}>
          {`${localized(`${texts}.extra_charge`)} / ${localized(`${texts}.hr`)}`}
        </Text>
      </View>
      <AttendeeTiers />
      {tiers.length < MOST_TIERS && (
        <TouchableOpacity
          role="button"
          activeOpacity={legacyTheme.opacity.active}
          hitSlop={12}
          onPress={() => dispatch(addPricingTier())}
          style={styles.add}
          testID={resolveTestID(ids.editAttendeePricingAddPricingTierButton)}
        >
          <Text style={styles.addText}>{localized(`${texts}.button.add_tier`)}</Text>
        </TouchableOpacity>
      )}
    </>
  )
}

const { colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  maximum: corvantiaTypography.Medium,
  edit: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  editText: { ...corvantiaTypography.Regular, color: colors.gray600 },
  column: { ...corvantiaTypography.Small, color: colors.gray600 },
  add: { alignSelf: 'flex-start', marginTop: 24 },
  addText: { ...corvantiaTypography.Medium, color: colors.brandPrimary },
})
