import { Fragment } from 'react'
import { capitalizeWords } from 'app/i18n/labels'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props = {
  /** The row's label and the typed text, both in lower case. */
  item: string
  input: string
  onPress: () => void
}

/** A keyword with the typed text standing out. */
export function KeywordSearchItem({ item, input, onPress }: Props) {
  const pieces = item.split(input)
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={legacyTheme.opacity.active}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.text}>
        {pieces.map((piece, index) => (
          <Fragment key={index}>
            {index === 0 ? capitalizeWords(piece) : piece}
            {index < pieces.length - 1 && (
              <Text style={styles.match}>
                {index === 0 && !piece ? capitalizeWords(input) : input}
              </Text>
            )}
          </Fragment>
        ))}
      </Text>
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { padding: 8 },
  text: corvantiaTypography.Regular,
  match: corvantiaTypography.Medium,
})
