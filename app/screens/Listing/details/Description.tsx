/*
 * Renders a listing's description either in full or through `ReadMoreText` with a limit of two
 * lines. The size of the text is chosen separately, so each style works with both forms.
 */
import { StyleSheet, Text } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ReadMoreText } from 'app/components/text/ReadMoreText'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

type DescriptionProps = {
  description?: string
  truncate?: boolean
  /** Explains the line above. */
  isSmall?: boolean
}

export function Description({ description, truncate = false, isSmall = false }: DescriptionProps) {
  // A missing or empty text renders nothing, so the top margin of 4 doesn't leave a gap either.
  if (!description) return null
  const testID = resolveTestID(testIDs.components.listing.listingCategoryDescription)
  const style = isSmall ? styles.small : styles.text
  return truncate ? (
    <ReadMoreText lines={2} style={style} buttonStyle={typography.body1M} testID={testID}>
      {description}
    </ReadMoreText>
  ) : (
    <Text style={style} testID={testID}>
      {description}
    </Text>
  )
}

/**
 * Spread after the typography in both styles, so this color and margin win over any set there.
 */
const baseText = { color: colorTokens.gray700, marginTop: 4 }

const styles = StyleSheet.create({
  text: { ...typography.body2Long, ...baseText },
  small: { ...typography.body1Long, ...baseText },
})
