/*
 * Shows the three ways to open a sheet. The generic and the tooltip sheet are opened by plain
 * functions that take the content, while the last one is a BottomSheet rendered here and opened by
 * name through useBottomSheet. The buttons sit in a padded box, with the BottomSheet beside it and
 * not inside.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Input } from 'app/components/fields/Input'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import {
  closeGenericSheet,
  openGenericSheet,
  type GenericSheetOptions,
} from 'app/components/sheets/genericSheet'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { typography } from 'app/theme/typography'
import { Example } from './Example'

/**
 * A key is both the text of a button and its React key, and the options go to openGenericSheet as
 * they are. The last entry turns off closing by a downward pan and by a press on the backdrop,
 * which leaves the "Done" button that is passed as the content.
 */
const genericSheets: Record<string, GenericSheetOptions> = {
  plain: {},
  'with a header': {
    title: 'Message',
    subtitle: 'From the host of the loft',
    showCloseButton: true,
  },
  'whole screen': { title: 'Photos', showCloseButton: true, fullscreen: true, showHandle: false },
  'closed by its button only': {
    roundedTopCorners: true,
    showHandle: false,
    enablePanDownToClose: false,
    backdropPressBehavior: 'none',
  },
}

/**
 * Names explainTaxes, which is declared further down. That works because the name is read when the
 * button is pressed, after the module has loaded; calling explainFee while the module loads would
 * throw.
 */
const explainFee = () =>
  openTooltipSheet(
    <>
      <Text style={typography.body2}>It pays for payments, insurance and help at any hour.</Text>
      <Text role="button" onPress={explainTaxes} style={typography.body2Link}>
        And the taxes?
      </Text>
    </>,
    { title: 'Processing' },
  )
/**
 * Called from inside the sheet that explainFee opened, without closing it first, so the new text
 * and title take the place of the old ones.
 */
const explainTaxes = () =>
  openTooltipSheet(<Text style={typography.body2}>They depend on the city.</Text>, {
    title: 'Taxes',
  })

export function SheetsSection() {
  const { openBottomSheet, closeBottomSheet } = useBottomSheet()
  // Lives in the section and not in the sheet. The input writes to it as the user types, and
  // "Save" does no more than close the sheet.
  const [nickname, setNickname] = useState('')
  // The link between the button, the sheet and "Save". All three must use the same name, or the
  // button would open, or "Save" would close, some other sheet.
  const name = BottomSheetNames.ListingEditNickname
  return (
    <>
      <View style={styles.examples}>
        <Example name="The generic sheet" isRow>
          {Object.entries(genericSheets).map(([text, options]) => (
            <Button
              key={text}
              text={text}
              onPress={() =>
                openGenericSheet(
                  <PrimaryButton onPress={() => closeGenericSheet()}>Done</PrimaryButton>,
                  options,
                )
              }
            />
          ))}
        </Example>
        <Example name="The tooltip sheet, whose content may change in place" isRow>
          <Button text="Processing" onPress={explainFee} />
        </Example>
        <Example name="BottomSheet with a field" isRow>
          <Button text="Nickname" onPress={() => openBottomSheet(name)} />
        </Example>
      </View>
      <BottomSheet name={name} title="Nickname" containerStyle={styles.form}>
        <Input bottomSheetInput value={nickname} onChange={setNickname} lettersLimit={24} />
        <PrimaryButton onPress={() => closeBottomSheet(name)}>Save</PrimaryButton>
      </BottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  examples: { gap: 24, padding: 16 },
  form: { gap: 16 },
})
