import type { UnknownAction } from '@reduxjs/toolkit'
import { StyleSheet, Text, View } from 'react-native'
import { getCurrencySign } from 'app/basics/getCurrencySign'
import { IconButton } from 'app/components/buttons/IconButton'
import { fieldFrame } from 'app/components/fields/fieldFrame'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { TrashIcon } from 'app/icons/namedIcons'
import { OptionPicker } from 'app/platform/views/optionPicker'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { removePricingTier, setTierMin, setTierPrice } from './attendeePricingSlice'
import {
  toTierRows,
  getPickerValues,
  type TierRow,
  type EditedAttendeePricing,
} from './editedAttendeePricing'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.pricing.attendee_pricing'

type ItemProps = { text: string | number; isValid?: boolean; testID: string }

const AttendeeTierItem = ({ text, isValid = true, testID }: ItemProps) => (
  <View style={[styles.box, !isValid && fieldFrame.error]}>
    <Text style={styles.dimmed} testID={resolveTestID(testID)}>
      {text}
    </Text>
  </View>
)

type Props = {
  pricing: EditedAttendeePricing
  currency: string
  edit: (action: UnknownAction) => void
}

/** A row for each tier, with its range of attendees and its extra charge per hour. */
export const AttendeeTiers = ({ pricing, ...props }: Props) =>
  toTierRows(pricing).map((tier, index) => (
    <View key={index} style={styles.row} testID={resolveTestID(ids.attendeeTiersItemContainer)}>
      {index === 0 ? (
        <>
          <AttendeeTierItem
            text={tier.min}
            isValid={tier.isMinValid}
            testID={ids.attendeeTiersItemMinLabel}
          />
          <Range tier={tier} />
          <View style={styles.price}>
            <AttendeeTierItem
              text={localized(`${texts}.no_extra_charge`)}
              testID={ids.attendeeTiersItemDisabledLabel}
            />
          </View>
        </>
      ) : (
        <PricedTier tier={tier} index={index} pricing={pricing} {...props} />
      )}
    </View>
  ))

const Range = ({ tier }: { tier: TierRow }) => (
  <>
    <Text>{SpecialCharacters.Dash}</Text>
    <AttendeeTierItem text={tier.max} testID={ids.attendeeTiersItemMaxLabel} />
  </>
)

type TierProps = Props & { tier: TierRow; index: number }

function PricedTier({ tier, index, pricing, currency, edit }: TierProps) {
  const { min, max, price, isMinValid, isPriceValid } = tier
  // The current start is shown even if it isn't among the options.
  const starts = [...new Set([...getPickerValues(pricing.maxGuests), String(min)])]
  const range = `${min} ${SpecialCharacters.Dash} ${max}`
  return (
    <>
      <View style={[styles.box, styles.picker, !isMinValid && fieldFrame.error]}>
        <OptionPicker
          aria-label={localized(`${texts}.attendees`)}
          options={starts.map((value) => ({ id: value, name: value }))}
          selectedId={String(min)}
          onSelect={(chosen) => edit(setTierMin({ index, min: Number(starts[chosen]) }))}
          placeholder=""
          testID={resolveTestID(ids.attendeeTiersItemPicker)}
        />
      </View>
      <Range tier={tier} />
      <View style={styles.price}>
        <Text style={styles.sign} testID={resolveTestID(ids.currencySymbol)}>
          {getCurrencySign(currency)}
        </Text>
        <Input
          aria-label={`${localized(`${texts}.extra_charge`)}, ${range}`}
          value={price}
          onChange={(text) => edit(setTierPrice({ index, price: text }))}
          keyboardType="number-pad"
          selectTextOnFocus
          hasError={!isPriceValid}
          style={styles.amount}
          containerStyle={styles.field}
          testID={resolveTestID(ids.attendeeTiersItemPriceInput)}
        />
        <IconButton
          // Takes the focus from it after a removal: a second Enter would remove the next row.
          key={pricing.tiers.length}
          aria-label={localizedWithArgs('spoken.remove', range)}
          hitSlop={10}
          onPress={() => edit(removePricingTier(index))}
        >
          <TrashIcon />
        </IconButton>
      </View>
    </>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  // With a large font size the price wraps onto a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 16 },
  box: {
    ...fieldFrame.normal,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 56,
    minHeight: 48,
    paddingHorizontal: 8,
  },
  picker: { width: 72, alignItems: 'stretch', paddingHorizontal: 0 },
  dimmed: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  price: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  sign: corvantiaTypography.Regular,
  field: { width: 72 },
  amount: { textAlign: 'center' },
})
