import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { Input } from 'app/components/fields/Input'
import { NumberInput, RATE_DECIMALS } from 'app/components/fields/NumberInput'
import { parseNumberInput } from 'app/components/fields/parseNumberInput'
import { RemovalShield } from 'app/components/layout/PressShield'
import { localizedWithArgs, textsUnder } from 'app/i18n/localized'
import type { FeeRow } from 'app/screens/CustomOffer/createAddonPayload'
import type { useCreateAddon } from 'app/screens/CustomOffer/useCreateAddon'
import { type AddonErrors, MAX_FEE } from 'app/screens/CustomOffer/validateAddon'
import { legacyTheme } from 'app/theme/legacyTheme'
import { chargeStyles } from './chargeStyles'
import { signIcons } from './signIcons'

const text = textsUnder('create_addon.fees')

type Props = {
  form: ReturnType<typeof useCreateAddon>
  errors: AddonErrors['fees']
  showErrors: boolean
}

/** "1,250" is 1.25 percent, but 1250 dollars. What can't be a rate, such as "1,250.50", is money with either unit. */
const parseFee = (text: string, isMoney: boolean) =>
  (isMoney ? undefined : parseNumberInput(text, RATE_DECIMALS)) ?? parseNumberInput(text)

/** Parses the typed amount again for the other unit. */
function changeUnit(fee: FeeRow, unit: boolean, typed = '') {
  const isTyped = fee.amount !== '' && parseFee(typed, fee.unit) === fee.amount
  return { ...fee, unit, amount: (isTyped && parseFee(typed, unit)) || fee.amount }
}

/** The fees that come on top of an add-on's price, each an amount or a percentage. */
export function CreateFee({ form, errors, showErrors }: Props) {
  const { fees, onAddFee, onEditFee, currencySymbol } = form
  const [typedAmounts, setTypedAmounts] = useState<Record<number, string>>({})
  return (
    <View>
      <Text style={[chargeStyles.title, styles.title]}>{text('label')}</Text>
      {fees.map((fee, index) => {
        const { name, amount } = errors[index]
        const sign = fee.unit ? currencySymbol : '%'
        return (
          <View key={index}>
            <Input
              value={fee.name}
              onChange={(typed) => onEditFee({ ...fee, name: typed }, index)}
              placeholder={text('name.placeholder')}
              hasError={showErrors && name}
              errorMessage={text('name.error')}
              containerStyle={chargeStyles.field}
            />
            <View style={styles.line}>
              <YesNoControl
                aria-label={`${currencySymbol} / %`}
                value={fee.unit}
                onChange={(unit) => onEditFee(changeUnit(fee, unit, typedAmounts[index]), index)}
                yesLabel={currencySymbol}
                noLabel="%"
                containerStyle={styles.unit}
              />
              <NumberInput
                value={fee.amount}
                onChange={(amount, typed) => {
                  setTypedAmounts({ ...typedAmounts, [index]: typed })
                  onEditFee({ ...fee, amount }, index)
                }}
                decimals={fee.unit ? undefined : RATE_DECIMALS}
                parse={(typed) => parseFee(typed, fee.unit)}
                aria-label={`${text('label')} ${sign}`}
                RightIcon={signIcons[sign]}
                hasError={showErrors && amount}
                errorMessage={localizedWithArgs(
                  'create_addon.fees.amount.error',
                  fee.unit ? MAX_FEE : localizedWithArgs('common.percent', 50),
                )}
                containerStyle={styles.amount}
              />
            </View>
            <LinkButton
              // Takes the focus from it after a removal: a second Enter would remove the next row.
              key={fees.length}
              highlighted={false}
              onPress={() => onEditFee(null, index)}
              containerStyle={chargeStyles.remove}
            >
              {text('remove')}
            </LinkButton>
          </View>
        )
      })}
      <RemovalShield count={fees.length} />
      <LinkButton highlighted={false} onPress={onAddFee} containerStyle={chargeStyles.add}>
        {text('add_label')}
      </LinkButton>
      <Text style={legacyTheme.corvantiaTypography.Regular}>{text('example')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  unit: { width: 160, marginVertical: 4 },
  amount: { flex: 1, marginVertical: 4 },
})
