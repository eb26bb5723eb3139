/*
 * Lays out the content of a bottom sheet that offers the calendar sync: badge, heading,
 * description and one button. The button doesn't call the opener itself but hands it to
 * `closeGenericSheet`, so a press also closes the sheet. Nothing here records that the sheet was
 * seen, so showing it once is up to the code that presents it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'
import { CalendarSyncNewBadge } from './CalendarSyncNewBadge'
import { useOpenCalendarSync } from './useOpenCalendarSync'

/**
 * The tooltip uses the same prefix with the same `desc` and `cta_button` keys, so rewording either
 * changes both.
 */
const texts = 'host_calendar.sync.nux'

/** Introduces the sync with external calendars. Shown once. */
export function CalendarSyncNuxBottomSheet() {
  const openCalendarSync = useOpenCalendarSync()
  return (
    <View style={styles.column}>
      <CalendarSyncNewBadge />
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized(`${texts}.sheet_title`)}
      </Text>
      <Text style={styles.text}>{localized(`${texts}.desc`)}</Text>
      <PrimaryButton
        containerStyle={styles.button}
        onPress={() => closeGenericSheet(openCalendarSync)}
        testID={resolveTestID(testIDs.screens.hostCalendar.tips.syncButton)}
      >
        {localized(`${texts}.cta_button`)}
      </PrimaryButton>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 24, paddingHorizontal: 8 },
  title: { ...typography.headline4B, textAlign: 'center' },
  text: { ...typography.body2, paddingHorizontal: 16, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
})
