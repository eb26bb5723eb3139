/*
 * Opens bottom sheets that explain parts of a price, such as a prepaid menu, a gratuity or the
 * processing fee. The openers are plain functions without arguments, so they can serve directly as
 * the `onPress` of a receipt line; they pass an element and a title key to one shared function,
 * which sets the look of the sheet.
 */
import { StyleSheet, Text } from 'react-native'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { useLinking } from 'app/services/links/useLinking'
import { typography } from 'app/theme/typography'

/**
 * The name becomes part of the text key, so a new one needs a text under
 * `components.<name>.description`.
 */
const Explanation = ({
  of,
}: {
  of: 'prepaid_menu_bottom_sheet' | 'gratuity_bottom_sheet' | 'split_payment_bottom_sheet'
}) => <Text style={styles.text}>{localized(`components.${of}.description`)}</Text>

const PrepaidMenuBottomSheet = () => <Explanation of="prepaid_menu_bottom_sheet" />
const GratuityBottomSheet = () => <Explanation of="gratuity_bottom_sheet" />
export const SplitPaymentBottomSheet = () => <Explanation of="split_payment_bottom_sheet" />

export function ProcessingBottomSheetV2() {
  // The link comes from a hook, which has to run while a component renders; the opener therefore
  // passes an element instead of calling this function.
  const { openCorvantiaProcessing } = useLinking()
  return (
    <Text style={styles.text}>
      {localized('components.processing_bottom_sheet_v2.description')}{' '}
      <Text
        role="link"
        onPress={() => void openCorvantiaProcessing()}
        style={typography.body2Link}
        testID={resolveTestID(testIDs.components.processingBottomSheet.learnMoreBtn)}
      >
        {localized('components.learn_more_button')}
      </Text>
    </Text>
  )
}

/** Opens a sheet that explains a line of a price. */
export const openExplainingSheet = (component: React.ReactNode, titleKey: TextKey) =>
  openGenericSheet(component, {
    title: localized(titleKey),
    showCloseButton: true,
    roundedTopCorners: true,
  })

/**
 * The title is translated when the sheet opens, so it follows the language at that moment.
 */
export const openPrepaidMenuSheet = () =>
  openExplainingSheet(<PrepaidMenuBottomSheet />, 'components.prepaid_menu_bottom_sheet.title')

export const openGratuitySheet = () =>
  openExplainingSheet(<GratuityBottomSheet />, 'components.gratuity_bottom_sheet.title')

export const openProcessingFeeSheet = () =>
  openExplainingSheet(<ProcessingBottomSheetV2 />, 'components.space_rental.subtitle.processing')

const styles = StyleSheet.create({ text: { ...typography.body2, marginTop: 6 } })
