import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ReadMoreText } from 'app/components/text/ReadMoreText'
import { legacyTheme } from 'app/theme/legacyTheme'
import { typography } from 'app/theme/typography'

type DescriptionProperties = { description?: string; truncate?: boolean }

export function Description({ description, truncate = false }: DescriptionProperties) {
  if (!description) return null
  const testID = resolveTestID(testIDs.components.listing.listingCategoryDescription)
  return truncate ? (
    <ReadMoreText lines={2} style={styles.text} buttonStyle={typography.body1M} testID={testID}>
      {description}
    </ReadMoreText>
  ) : (
    <Text style={styles.text} testID={testID}>
      {description}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { ...typography.body2Long, color: legacyTheme.colors.gray700, marginTop: 4 },
})
