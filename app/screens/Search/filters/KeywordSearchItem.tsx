import { StyleSheet, Text } from 'react-native'
import { capitalizeWords } from 'app/i18n/labels'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'

type Props = {
  /** The label in lower case, save in German, whose nouns have capitals. */
  item: string
  /** The typed text in lower case. */
  input: string
  onPress: () => void
}

/** The label cut at the typed text, which stands at every second place as the label writes it. */
const cut = (label: string, typed: string) =>
  label.split(new RegExp(`(${typed.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')})`, 'i'))

/** A keyword with the typed text standing out. */
export function KeywordSearchItem({ item, input, onPress }: Props) {
  const hasCapitals = item !== item.toLowerCase()
  const raise = (piece: string) => (hasCapitals ? piece : capitalizeWords(piece))
  const pieces = cut(item, input)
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
              {isFirst ? raise(piece) : piece}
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
