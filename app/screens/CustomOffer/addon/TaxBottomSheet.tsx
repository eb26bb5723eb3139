/*
 * Renders a single paragraph of localized text with a link in its middle that opens the page on
 * reporting sales tax.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { textsUnder } from 'app/i18n/localized'
import { ExternalLinks } from 'app/services/links/externalLinks'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const text = textsUnder('create_addon.taxes.bottom_sheet')

/** Explains to hosts that the marketplace collects the taxes itself in some places. */
export function TaxBottomSheet() {
  // The link is a `Text` nested in another `Text`, so it wraps inline with the words around it.
  // JSX drops the line breaks between the three parts, so any space before or after the link has
  // to come from the localized texts themselves.
  const { openURL } = useLinking()
  return (
    <Text style={styles.text}>
      {text('description_1')}
      <Text
        role="link"
        onPress={() => void openURL(ExternalLinks.SalesTaxReporting)}
        style={styles.link}
        testID={resolveTestID(testIDs.screens.createAddOns.taxesSheetClickHereButton)}
      >
        {text('button.click_here')}
      </Text>
      {text('description_2')}
    </Text>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  text: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
  link: { textDecorationLine: 'underline' },
})
