/*
 * Draws a two-part switch, exposed to screen readers as a list of tabs. The parent holds the
 * current type: a press passes the new one up and records the event, and the highlight moves once
 * the parent renders again with the changed prop.
 */
import { StyleSheet, Text, View } from 'react-native'
import { TrackAvailabilityTypeToggled } from 'app/analytics/searchEvents'
import { CalendarTypeEnum } from 'app/basics/enumerations'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'

type Props = {
  /**
   * Compared with the type of each segment, so a value outside the two below would highlight
   * neither.
   */
  dateSearchType: CalendarTypeEnum
  setDateSearchType: (type: CalendarTypeEnum) => void
}

const ids = testIDs.screens.searchDateTime

/**
 * The order here is the order on screen. `as const` keeps the literal types of `tab` and `label`,
 * which would otherwise widen to plain strings.
 */
const segments = [
  {
    type: CalendarTypeEnum.MULTIPLE,
    tab: 'dates',
    label: 'screens.search_date_time.toggle.dates',
    testID: ids.datesToggleButton,
  },
  {
    type: CalendarTypeEnum.FLEXIBLE,
    tab: 'flexible',
    label: 'screens.search_date_time.toggle.flexible',
    testID: ids.flexibleToggleButton,
  },
] as const

/** Switches between particular days and weekdays with months. */
export function DateSearchTypeToggle({ dateSearchType, setDateSearchType }: Props) {
  return (
    <View role="tablist" style={styles.track}>
      {segments.map(({ type, tab, label, testID }) => (
        <TouchableOpacity
          key={type}
          role="tab"
          aria-selected={type === dateSearchType}
          activeOpacity={opacityTokens.active}
          onPress={() => {
            // There is no check for a change, so pressing the tab that is already shown also calls
            // the setter and records an event.
            setDateSearchType(type)
            TrackAvailabilityTypeToggled(tab)
          }}
          style={[styles.segment, type === dateSearchType && styles.shown]}
          testID={resolveTestID(testID)}
        >
          <Text style={styles.label}>{localized(label)}</Text>
        </TouchableOpacity>
      ))}
    </View>
  )
}

/**
 * Both segments have `flex: 1` and share the width equally, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.gray200,
  },
  segment: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    borderRadius: radiusTokens.roundedCircular,
  },
  shown: { ...shadowStyles.shadowXs, backgroundColor: colorTokens.baseWhite },
  label: typography.body1MLong,
})
