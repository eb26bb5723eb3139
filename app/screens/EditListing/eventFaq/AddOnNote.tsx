/*
 * Shows one fixed FAQ text as a small gray note. It takes no props, and its margins separate it
 * from its neighbors.
 */
import { StyleSheet, Text } from 'react-native'
import { faqText } from 'app/records/listings/eventFaq/faqEntries'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

export const AddOnNote = () => <Text style={styles.note}>{faqText('av.amenities_for_a_fee')}</Text>

const styles = StyleSheet.create({
  note: {
    ...legacyTheme.corvantiaTypography.Small,
    color: colorTokens.gray600,
    marginTop: 8,
    marginBottom: 40,
  },
})
