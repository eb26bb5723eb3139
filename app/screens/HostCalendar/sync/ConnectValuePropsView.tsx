/*
 * Lays out a fixed list of three reasons, each an icon beside a translated text, and takes no
 * props and keeps no state.
 */
import { StyleSheet, Text, View } from 'react-native'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * `text` is the number that ends the translation key, so 1 reads
 * `host_calendar.sync.value_props_item_1`. `icon` is also the React key, so two reasons can't
 * share one.
 */
const reasons = [
  { icon: 'CalendarDates32', text: 1 },
  { icon: 'CircleCheck32', text: 2 },
  { icon: 'Lock32', text: 3 },
] as const

/** Why a calendar is worth connecting. */
export const ConnectValuePropsView = () => (
  <View style={styles.list}>
    {reasons.map(({ icon, text }, index) => (
      <View key={icon} style={[styles.row, index > 0 && styles.ruled]}>
        <Icon name={icon} />
        <Text style={styles.text}>{localized(`host_calendar.sync.value_props_item_${text}`)}</Text>
      </View>
    ))}
  </View>
)

/**
 * `ruled` applies from the second row on, so a line separates the rows but none stands above the
 * first.
 */
const styles = StyleSheet.create({
  list: { marginTop: 16 },
  row: { flexDirection: 'row', gap: 16, paddingBottom: 12 },
  ruled: { paddingTop: 20, borderTopWidth: 1, borderTopColor: colorTokens.gray300 },
  text: { ...typography.body2Long, flex: 1 },
})
