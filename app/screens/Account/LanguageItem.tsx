/*
 * Draws one row of the language list as a radio button, with the language above its country and a
 * check mark when it is the active one. It holds no state: a press reports the code to the parent,
 * which passes the new active language back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { separateLanguageTitle } from './languageOptions'

type Props = {
  item: { title: string; code: string }
  onLanguageSelect: (code: string) => void
  activeLanguage: string | null
}

export function LanguageItem({ item, onLanguageSelect, activeLanguage }: Props) {
  const { primaryTitle, secondaryTitle } = separateLanguageTitle(item.title)
  // With null as the active language, no row is checked.
  const isActive = item.code === activeLanguage
  // The label is the undivided title, so a screen reader announces language and country together.
  return (
    <Pressable
      role="radio"
      aria-checked={isActive}
      aria-label={item.title}
      onPress={() => onLanguageSelect(item.code)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={styles.language}>{primaryTitle}</Text>
        <Text style={styles.country}>{secondaryTitle}</Text>
      </View>
      {isActive && <DoneCheckMarkIcon />}
    </Pressable>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  texts: { flex: 1 },
  language: corvantiaHeadlines.H6,
  country: { ...corvantiaTypography.Regular, color: colorTokens.gray700 },
})
