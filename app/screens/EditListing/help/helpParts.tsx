import { StyleSheet, Text } from 'react-native'
import { BulletList } from 'app/components/text/BulletList'
import { textsUnder } from 'app/i18n/localized'
import type { TextUnder } from 'app/i18n/textKeys'
import { ComplexMessage, type MessagePart } from 'app/screens/EditListing/editor/ComplexMessage'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

export const helpText = textsUnder('screens.edit_listing.help')

type HelpName = TextUnder<'screens.edit_listing.help'>

/** An emphasised part of a sentence. */
export const strong = (name: HelpName): MessagePart => ({
  text: helpText(name),
  style: corvantiaHeadlines.H6,
})

type BulletsProps = {
  /** Text keys, or sentences of several parts. */
  items: (HelpName | MessagePart[])[]
  isShort?: boolean
}

export const Bullets = ({ items, isShort = false }: BulletsProps) =>
  items.map((item, index) => (
    <BulletList
      key={index}
      isLongVariant={!isShort}
      text={typeof item === 'string' ? helpText(item) : <ComplexMessage message={item} />}
    />
  ))

/** A label above its example. */
export const LabelledExample = ({ label, example }: { label: HelpName; example: HelpName }) => (
  <Text style={styles.example}>
    <Text style={corvantiaHeadlines.H6}>{helpText(label)}</Text>
    {`\n${helpText(example)}`}
  </Text>
)

const styles = StyleSheet.create({
  example: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
