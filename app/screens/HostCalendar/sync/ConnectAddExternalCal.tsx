/*
 * Renders the step in which the host picks a space and one of two ways to connect a calendar. The
 * dropdown takes care of the space, and the two ways come from `options` as radio buttons. The
 * choice isn't local state: a press dispatches the type to the slice, and the selector brings it
 * back to set the border, the check mark and `aria-checked`. Other components can therefore read
 * it without props.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectCalSyncType } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { setCalendarSyncType } from 'app/screens/HostCalendar/connectCalendarSlice'
import { CalendarSyncType } from 'app/screens/HostCalendar/syncedCalendar'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { SpaceSelectDropdown } from './SpaceSelectDropdown'

const ids = testIDs.screens.hostCalendar.connectCal
const texts = 'host_calendar.sync.add_external'

/**
 * Listed in the order of display. `text` is a part of the translation keys: 'ical' leads to
 * `host_calendar.sync.add_external.ical_option_title` and
 * `host_calendar.sync.add_external.ical_option_desc`, so a further entry needs both texts.
 */
const options = [
  { type: CalendarSyncType.SYNC, text: 'sync', testID: ids.externalSyncCalBtn, hasBadge: true },
  {
    type: CalendarSyncType.I_CAL,
    text: 'ical',
    testID: ids.externalImportIcalBtn,
    hasBadge: false,
  },
] as const

/** Asks which space to connect, and in which of the two ways. */
export function ConnectAddExternalCal() {
  const dispatch = useDispatch()
  // If this equals neither type, no option is checked. Pressing the checked option doesn't clear
  // it but dispatches the same type again.
  const chosen = useAppSelector(selectCalSyncType)
  return (
    <View>
      <SpaceSelectDropdown />
      <Text style={styles.label}>{localized(`${texts}.select_type_title`)}</Text>
      <View role="radiogroup" style={styles.options}>
        {options.map(({ type, text, testID, hasBadge }) => (
          <TouchableOpacity
            key={type}
            role="radio"
            aria-checked={type === chosen}
            activeOpacity={opacityTokens.active}
            onPress={() => dispatch(setCalendarSyncType(type))}
            style={[styles.option, type === chosen && styles.chosen]}
            testID={resolveTestID(testID)}
          >
            <View style={[styles.box, type === chosen && styles.checked]}>
              {type === chosen && <Icon name="Check16" color={colorTokens.baseWhite} />}
            </View>
            <View style={styles.texts}>
              <View style={styles.titleRow}>
                <Text style={typography.body2M}>{localized(`${texts}.${text}_option_title`)}</Text>
                {hasBadge && (
                  <Text style={styles.badge}>{localized(`${texts}.sync_option_badge`)}</Text>
                )}
              </View>
              <Text style={styles.text}>{localized(`${texts}.${text}_option_desc`)}</Text>
            </View>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  )
}

/**
 * `option` and `box` have a border of width 1 in both states. `chosen` and `checked` come later in
 * the style arrays and override colors only, so nothing moves when the choice changes. `flex: 1`
 * on `texts` makes a long description wrap beside the box, and `overflow` on `badge` clips the
 * background to the rounded corners on iOS.
 */
const styles = StyleSheet.create({
  label: { ...typography.body2M, marginTop: 24, marginBottom: 8 },
  options: { gap: 8 },
  option: {
    flexDirection: 'row',
    gap: 12,
    minHeight: 48,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  chosen: { borderColor: colorTokens.gray900 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded2,
  },
  checked: { borderColor: colorTokens.gray900, backgroundColor: colorTokens.gray900 },
  texts: { flex: 1, gap: 4 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  badge: {
    ...typography.caption2M,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: radiusTokens.rounded9,
    backgroundColor: colorTokens.purple600,
    color: colorTokens.baseWhite,
    overflow: 'hidden',
  },
  text: { ...typography.body1Long, color: colorTokens.gray600 },
})
