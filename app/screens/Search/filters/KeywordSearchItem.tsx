import { StyleSheet, Text } from 'react-native'
import { capitalizeWords } from 'app/i18n/labels'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = {
  /** The label in lower case, except in German, where nouns are capitalised. */
  item: string
  /** The typed text in lower case. */
  input: string
  onPress: () => void
}

/** Splits the label at each match. The matches have the odd indices, and keep the label's spelling. */
const splitAtMatch = (label: string, input: string) =>
  label.split(new RegExp(`(${input.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')})`, 'i'))

/** A keyword with the typed text highlighted. */
export function KeywordSearchItem({ item, input, onPress }: Props) {
  const hasCapitals = item !== item.toLowerCase()
  const capitalize = (piece: string) => (hasCapitals ? piece : capitalizeWords(piece))
  const pieces = splitAtMatch(item, input)
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.text}>
        {pieces.map((piece, index) => {
          const isFirst = index === 0 || (index === 1 && !pieces[0])
          return (
            <Text key={index} style={index % 2 === 1 && styles.match}>
              {isFirst ? capitalize(piece) : piece}
            </Text>
          )
        })}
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
