import { StyleSheet, Text } from 'react-native'
import { BulletList } from 'app/components/text/BulletList'
import { localized } from 'app/i18n/localized'
import { ComplexMessage, type MessagePart } from 'app/screens/EditListing/editor/ComplexMessage'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

export const helpText = (name: string) => localized(`screens.edit_listing.help.${name}`)

/** A part of a sentence that stands out. */
export const strong = (name: string): MessagePart => ({
  text: helpText(name),
  style: corvantiaHeadlines.H6,
})

type BulletsProps = {
  /** Texts by their names, or sentences of several parts. */
  items: (string | MessagePart[])[]
  isShort?: boolean
}

export const Bullets = ({ items, isShort = false }: BulletsProps) =>
  items.map((item, place) => (
    <BulletList
      key={place}
      isLongVariant={!isShort}
      text={typeof item === 'string' ? helpText(item) : <ComplexMessage message={item} />}
    />
  ))

/** A label above its example. */
export const LabelledExample = ({ label, example }: { label: string; example: string }) => (
  <Text style={styles.example}>
    <Text style={corvantiaHeadlines.H6}>{helpText(label)}</Text>
    {`\n${helpText(example)}`}
  </Text>
)

const styles = StyleSheet.create({
  example: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
