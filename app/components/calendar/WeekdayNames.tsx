import { Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { MAX_FONT_SCALE } from 'app/theme/typography'
import { calendarTheme } from './calendarTheme'

type Props = {
  /** Sunday first. */
  names: string[]
  /** 0 for Sunday, 1 for Monday. */
  firstDay: number
  style: StyleProp<ViewStyle>
}

/** The names above the seven columns of a calendar. */
export function WeekdayNames({ names, firstDay, style }: Props) {
  return (
    <View style={style}>
      {[...names.slice(firstDay), ...names.slice(0, firstDay)].map((name, column) => (
        <Text
          key={column}
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={calendarTheme.dayName}
        >
          {name}
        </Text>
      ))}
    </View>
  )
}
