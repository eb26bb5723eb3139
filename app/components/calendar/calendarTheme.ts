import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** How every month calendar of the app looks. */
export const calendarTheme = StyleSheet.create({
  header: { paddingHorizontal: 10, paddingTop: 24 },
  title: typography.headline1M,
  dayNames: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingTop: 24,
    paddingBottom: 8,
  },
  dayName: { ...typography.body1, flex: 1, textAlign: 'center', color: colorTokens.gray600 },
  month: { paddingHorizontal: 24, paddingBottom: 8 },
  week: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: 4 },
  // Seven of them are wider than the narrowest phones.
  day: {
    flexShrink: 1,
    width: 40,
    height: 40,
    alignItems: 'center',
    paddingTop: 8,
  },
  dayNumber: typography.body2,
  selectedDay: { backgroundColor: colorTokens.gray900, borderRadius: radiusTokens.rounded4 },
  selectedDayNumber: { color: colorTokens.baseWhite },
  todayNumber: { color: colorTokens.purple800 },
  disabledDayNumber: { color: colorTokens.gray500, textDecorationLine: 'line-through' },
  dots: { position: 'absolute', bottom: 3, flexDirection: 'row', gap: 2 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colorTokens.gray900 },
  selectedDot: { backgroundColor: colorTokens.baseWhite },
})
