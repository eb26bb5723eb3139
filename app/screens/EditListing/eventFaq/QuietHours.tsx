/*
 * Asks whether the space has quiet hours and, if so, by when loud music has to end. The time is
 * stored as hours and minutes, but the picker works with positions in `endTimes`. `slotOf` turns a
 * stored time into such a position, and `onSelect` turns the chosen position back into a time.
 */
import { StyleSheet, View } from 'react-native'
import { fieldFrame } from 'app/components/fields/fieldFrame'
import { Divider } from 'app/components/layout/Divider'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { convertHMtoTimeString } from 'app/i18n/timeUtils'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { OptionPicker } from 'app/platform/views/optionPicker'
import { faqText } from 'app/records/listings/eventFaq/faqEntries'
import { PolicyNote } from 'app/records/listings/eventFaq/PolicyNote'
import { getQuietHoursItems } from 'app/records/listings/eventFaq/rulesFaq'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useEventFaq } from './useEventFaq'

/**
 * Both directions count from this hour. Slot 0 is 17:00, slot 14 is 0:00, as 17 + 7 wraps around
 * at 24, and slot 22 is 4:00.
 */
const FIRST_HOUR = 17
/** Every half hour from 17:00 to 4:00. */
const endTimes = Array.from({ length: 23 }, (_, slot) => ({
  h: (FIRST_HOUR + Math.floor(slot / 2)) % 24,
  m: (slot % 2) * 30,
}))

/**
 * The inverse of `endTimes`. Adding 24 keeps the hours after midnight from going negative: 0:30
 * gives 7 * 2 + 1 = 15. Minutes between two slots are rounded, so 22:10 gives 10, which is 22:00.
 * A time outside the range, such as 16:30 with 47, matches no option.
 */
const slotOf = ({ h, m }: { h: number; m: number }) =>
  Math.round(((h + 24 - FIRST_HOUR) % 24) * 2 + m / 30)

/** The time by which loud music has to end. */
export function QuietHours() {
  const { eventFaq, updateParameters } = useEventFaq()
  const language = useUserLocale()
  // A stored time is shown even if quiet hours are off. Without either, the picker shows the first
  // slot, 17:00, but is disabled.
  const { has_quiet_hours: hasQuietHours, loud_music_ends_by: end } = eventFaq
  // With quiet hours but no stored time, no option is selected: one would look as if it were stored.
  const slot = end ? slotOf(end) : hasQuietHours ? -1 : 0
  // An undefined answer selects neither radio button, so an open question doesn't look like a
  // "no". Choosing one updates only `has_quiet_hours` and leaves the time as it is.
  return (
    <>
      <SettingsScreenSection
        title={getRequiredFieldLabel(faqText('rules.quiet_hours.title'))}
        testID={resolveTestID(testIDs.screens.eventRules.quietHoursContainer)}
      >
        <RadioButtonList
          items={getQuietHoursItems().map(({ value, label = '' }) => ({
            key: value,
            value,
            label,
          }))}
          value={
            hasQuietHours === undefined
              ? undefined
              : hasQuietHours
                ? 'has_quiet_hours'
                : 'no_quiet_hours'
          }
          onChange={(value) => updateParameters({ has_quiet_hours: value === 'has_quiet_hours' })}
        />
        <View style={styles.picker}>
          <OptionPicker
            aria-label={faqText('rules.quiet_hours.loud_music_ends_by')}
            options={endTimes.map((time, index) => ({
              id: String(index),
              name: convertHMtoTimeString(time, language),
            }))}
            selectedId={String(slot)}
            onSelect={(index) => updateParameters({ loud_music_ends_by: endTimes[index] })}
            placeholder={SpecialCharacters.Dash}
            disabled={!hasQuietHours}
            testID={resolveTestID(testIDs.components.singularTimePicker.android.picker)}
          />
        </View>
      </SettingsScreenSection>
      <Divider variant="extraSmall" />
      <PolicyNote hasStar name="quiet_hours.residential_note_body" />
    </>
  )
}

const styles = StyleSheet.create({
  picker: { ...fieldFrame.normal, marginTop: 16 },
})
