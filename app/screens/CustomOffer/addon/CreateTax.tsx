import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { Input } from 'app/components/fields/Input'
import { NumberInput, RATE_DECIMALS } from 'app/components/fields/NumberInput'
import { RemovalShield } from 'app/components/layout/PressShield'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { TooltipIcon } from 'app/icons/namedIcons'
import type { useCreateAddon } from 'app/screens/CustomOffer/useCreateAddon'
import type { AddonErrors } from 'app/screens/CustomOffer/validateAddon'
import { chargeStyles } from './chargeStyles'
import { signIcons } from './signIcons'
import { TaxBottomSheet } from './TaxBottomSheet'

const ids = testIDs.screens.createAddOns
const text = textsUnder('create_addon.taxes')

type Props = {
  form: ReturnType<typeof useCreateAddon>
  errors: AddonErrors['taxes']
  showErrors: boolean
  /** The server rejects taxes for this space. */
  nexusState: boolean
}

/** The taxes that come on top of an add-on's price. */
export function CreateTax({ form, errors, showErrors, nexusState }: Props) {
  const { taxes, onAddTax, onEditTax } = form
  const rateLabel = `${text('label')} %`
  return (
    <View>
      <View style={styles.titleLine}>
        <Text style={chargeStyles.title}>{text('label')}</Text>
        <IconButton
          aria-label={text('bottom_sheet.title')}
          onPress={() =>
            openTooltipSheet(<TaxBottomSheet />, {
              title: text('bottom_sheet.title'),
              testID: resolveTestID(ids.taxesSheetTitle),
            })
          }
          testID={resolveTestID(ids.taxesTooltip)}
        >
          <TooltipIcon />
        </IconButton>
      </View>
      {taxes.map((tax, index) => {
        const { name, percent } = errors[index]
        return (
          <View key={index}>
            <Input
              value={tax.name}
              onChange={(typed) => onEditTax({ ...tax, name: typed }, index)}
              placeholder={text('name.placeholder')}
              hasError={showErrors && (name || nexusState)}
              errorMessage={nexusState ? null : text('name.error')}
              containerStyle={chargeStyles.field}
            />
            <NumberInput
              value={tax.percent}
              onChange={(percent) => onEditTax({ ...tax, percent }, index)}
              decimals={RATE_DECIMALS}
              aria-label={rateLabel}
              RightIcon={signIcons['%']}
              hasError={showErrors && (percent || nexusState)}
              errorMessage={nexusState ? null : text('amount.error')}
              containerStyle={chargeStyles.field}
            />
            {nexusState && <ErrorMessage>{text('nexus_state.error')}</ErrorMessage>}
            <LinkButton
              // Takes the focus from it after a removal: a second Enter would remove the next row.
              key={taxes.length}
              highlighted={false}
              onPress={() => onEditTax(null, index)}
              containerStyle={chargeStyles.remove}
            >
              {text('remove')}
            </LinkButton>
          </View>
        )
      })}
      <RemovalShield count={taxes.length} />
      <LinkButton highlighted={false} onPress={onAddTax} containerStyle={chargeStyles.add}>
        {text('add_label')}
      </LinkButton>
    </View>
  )
}

const styles = StyleSheet.create({
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 8 },
})
