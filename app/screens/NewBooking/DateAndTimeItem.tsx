/*
 * Turns one chosen day into a row with its date, its time range and, where allowed, a delete
 * button. The index decides on the divider above and on the delete button, and it is handed back
 * to onPress and onEdit, so the parent must find the day by that position. Without onEdit the
 * texts are disabled and have no button role.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { formatTimeUseCountry } from 'app/i18n/dates'
import { localizeCommonDateString } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { minutesFromLabel } from 'app/i18n/timeSlots'
import type { ReviewDates } from 'app/i18n/timeUtils'
import { TrashIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.dateAndTimeItem

type Props = {
  /**
   * The times are labels: they are parsed to compare them, and formatted separately for display.
   */
  scheduled: ReviewDates
  preferredLocale?: string | null
  /** The index of the day in the list. */
  index: number
  /** Removes the day. */
  onPress?: (index: number) => void
  /** The first day can be removed, too. */
  showFirstOnPress?: boolean
  /** Called when the text of the day is tapped, to edit it. */
  onEdit?: (index: number) => void
  /**
   * Applied after the base typography, so it can override it; the same goes for timeStyle.
   */
  dateStyle?: StyleProp<TextStyle>
  timeStyle?: StyleProp<TextStyle>
  iconColor?: string
}

/** "9:00 pm - 12:30 am*": the asterisk marks an end on the following day. */
function getTimes({ startTime, endTime }: ReviewDates, locale?: string | null) {
  // Start and end go through the same formatting, and lower case is applied last, so "9:00 PM"
  // would become "9:00 pm".
  const [start, end] = [startTime, endTime].map((time) =>
    formatTimeUseCountry(locale, time).toLowerCase(),
  )
  // Compares the original labels as minutes of the day, not the formatted texts. From 9:00 pm to
  // 12:30 am, 1260 is not less than 30, so the asterisk is added; from 9:00 am to 5:00 pm, 540 is
  // less than 1020, so it isn't. Equal times count as ending on the following day.
  const isOvernight = minutesFromLabel(startTime) >= minutesFromLabel(endTime)
  return `${start} - ${end}${isOvernight ? '*' : ''}`
}

/** A chosen day with its times, as an item of a list. */
export function DateAndTimeItem(props: Props) {
  // By default the day at index 0 gets no delete button even if onPress is given, while index 1
  // does. So the list can't be emptied from its rows unless the caller sets showFirstOnPress.
  const { scheduled, preferredLocale, index, onPress, onEdit, showFirstOnPress = false } = props
  // Also part of the delete button's label, which lets a screen reader tell the buttons of several
  // days apart.
  const date = localizeCommonDateString(scheduled.date, preferredLocale)
  return (
    <>
      {index > 0 && <Divider variant="extraSmall" />}
      <View style={styles.row} testID={resolveTestID(ids.dateTimeContainer)}>
        <TouchableOpacity
          accessible={!!onEdit}
          role={onEdit && 'button'}
          activeOpacity={opacityTokens.active}
          disabled={!onEdit}
          onPress={() => onEdit?.(index)}
          style={styles.texts}
        >
          <Text style={[typography.body2, props.dateStyle]} testID={resolveTestID(ids.dateLabel)}>
            {date}
          </Text>
          <Text style={[typography.body2, props.timeStyle]} testID={resolveTestID(ids.timeLabel)}>
            {getTimes(scheduled, preferredLocale)}
          </Text>
        </TouchableOpacity>
        {onPress && (index > 0 || showFirstOnPress) && (
          <IconButton
            aria-label={`${localized('common.actions.alerts.delete')} ${date}`}
            hitSlop={10}
            onPress={() => onPress(index)}
            testID={resolveTestID(ids.deleteButton)}
          >
            <TrashIcon color={props.iconColor ?? colorTokens.gray600} />
          </IconButton>
        )}
      </View>
    </>
  )
}

/**
 * The texts fill the free width, which widens the area to tap for editing and keeps the delete
 * button at the end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 8 },
})
