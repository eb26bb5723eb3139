import type { UnknownAction } from '@reduxjs/toolkit'
import { StyleSheet, Text, View } from 'react-native'
import { useSubject } from 'app/basics/useSubject'
import { Divider } from 'app/components/layout/Divider'
import { RemovalShield } from 'app/components/layout/PressShield'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getCurrencyFromListing } from 'app/i18n/currency'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import {
  addPricingTier,
  attendeePricingReducer,
  MaximumGuestsSubject$,
  setMaxGuestsValue,
} from './attendeePricingSlice'
import { AttendeeTiers } from './AttendeeTiers'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.attendee_pricing'
const MAX_TIERS = 10

export function AttendeePricing({ listing }: EditorProps) {
  const { _id: listingId, parentSpaceId: spaceId } = listing
  const { value: pricing, change } = useEditedField('attendee_pricing', listing)
  const edit = (action: UnknownAction) => change(attendeePricingReducer(pricing, action))
  useSubject(MaximumGuestsSubject$, (limit) => {
    if (limit.listingId === listingId) edit(setMaxGuestsValue(limit.maxGuests))
  })

  const editMaximum = () =>
    Navigate('EditListingSettingsSecondaryScreen', {
      listingId,
      spaceId,
      sectionVariant: 'pricing',
      subsectionVariant: 'attendee_maximum_guests',
      maxGuests: pricing.maxGuests,
    })
  return (
    <>
      <EditorHeading texts="pricing.attendee_pricing" useType={listing.use_type} />
      <View style={styles.row}>
        <Text style={styles.maximum} testID={resolveTestID(ids.editAttendeePricingLabel)}>
          {localizedWithArgs(`${texts}.max_guests`, pricing.maxGuests)}
        </Text>
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          hitSlop={12}
          onPress={editMaximum}
          style={styles.edit}
          testID={resolveTestID(ids.editAttendeePricingEditButton)}
        >
          <Text style={styles.editText}>{localized(`${texts}.button.edit`)}</Text>
          <ForwardArrowIcon width={10} height={18} color={colorTokens.gray600} />
        </TouchableOpacity>
      </View>
      <Divider variant="extraSmall" />
      <View style={styles.row}>
        <Text style={styles.column}>{localized(`${texts}.attendees`)}</Text>
        <Text style={styles.column}>
          {`${localized(`${texts}.extra_charge`)} / ${localized(`${texts}.hr`)}`}
        </Text>
      </View>
      <View>
        <AttendeeTiers pricing={pricing} currency={getCurrencyFromListing(listing)} edit={edit} />
        <RemovalShield count={pricing.tiers.length} />
      </View>
      {pricing.tiers.length < MAX_TIERS && (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          hitSlop={12}
          onPress={() => edit(addPricingTier())}
          style={styles.add}
          testID={resolveTestID(ids.editAttendeePricingAddPricingTierButton)}
        >
          <Text style={styles.addText}>{localized(`${texts}.button.add_tier`)}</Text>
        </TouchableOpacity>
      )}
    </>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  maximum: corvantiaTypography.Medium,
  edit: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  editText: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  column: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
  add: { alignSelf: 'flex-start', marginTop: 24 },
  addText: { ...corvantiaTypography.Medium, color: colorTokens.purple600 },
})
