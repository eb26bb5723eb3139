import { Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { getCalendarNames } from 'app/i18n/calendarLocales'
import { FIXED_PLACE_SCALE } from 'app/theme/typography'
import { calendarTheme } from './calendarTheme'

type Props = {
  /** 0 for Sunday, 1 for Monday. */
  firstDay: number
  style: StyleProp<ViewStyle>
}

/** The names above the seven columns of a calendar. */
export function WeekdayNames({ firstDay, style }: Props) {
  const { dayNamesShort } = getCalendarNames()
  return (
    <View style={style}>
      {[...dayNamesShort.slice(firstDay), ...dayNamesShort.slice(0, firstDay)].map((name) => (
        <Text
          key={name}
          numberOfLines={1}
          maxFontSizeMultiplier={FIXED_PLACE_SCALE}
          style={calendarTheme.dayName}
        >
          {name}
        </Text>
      ))}
    </View>
  )
}
