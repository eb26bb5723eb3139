import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import {
  FlatList,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useStableCallback } from 'app/basics/useStableCallback'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { calendarArrowKeys } from 'app/platform/views/calendarArrowKeys'
import { Month, type MonthProps } from './Month'
import { getMonths, type CalendarDay } from './monthDays'
import { findMonthInView, getMonthLayouts } from './monthLayouts'
import { useToday } from './useToday'

export type MonthListHandle = {
  /** Scrolls to the month of a day key. */
  scrollToDay(dayKey: string): void
}

type Props = Omit<MonthProps, 'month' | 'today'> & {
  ref?: Ref<MonthListHandle>
  /** Today's day key in the space's time zone, by default the device's. The list starts with its month. */
  minDate?: string
  futureScrollRange?: number
  /** Rendered above the first month. Scrolls with it. */
  listHeader?: ReactNode
  /** Called when another month has scrolled into view. */
  onVisibleMonthsChange?: (months: CalendarDay[]) => void
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** The app's month calendar: a vertical list of months, with the caller's markings per day. */
export function MonthList({
  ref,
  minDate,
  futureScrollRange = 12,
  firstDay,
  showDayNames = true,
  listHeader,
  onVisibleMonthsChange,
  onDayPress,
  contentContainerStyle,
  testID,
  ...monthProps
}: Props) {
  const phoneToday = useToday()
  const today = minDate || phoneToday
  // Callers pass a new handler on each render, which must not re-render all days.
  const pressDay = useStableCallback((day: CalendarDay) => onDayPress?.(day))
  const list = useRef<FlatList<CalendarDay>>(null)
  const headerHeight = useRef(0)
  const monthInView = useRef(0)

  // Computed from individual props, so that they stay memoised and the months don't re-render.
  const months = getMonths(today, futureScrollRange)
  const layouts = getMonthLayouts(months, firstDay, showDayNames)

  useImperativeHandle(ref, () => ({
    scrollToDay(dayKey) {
      const index = months.findIndex((month) => dayKey.startsWith(month.dateString.slice(0, 7)))
      const layout = layouts.at(index)
      if (index < 0 || !layout) return
      list.current?.scrollToOffset({ offset: headerHeight.current + layout.offset, animated: true })
    },
  }))

  const reportMonth = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent
    const scrolled = contentOffset.y - headerHeight.current
    const index = Math.max(findMonthInView(layouts, scrolled, layoutMeasurement.height), 0)
    if (index === monthInView.current) return
    monthInView.current = index
    onVisibleMonthsChange?.([months[index]])
  }

  return (
    <FlatList
      {...calendarArrowKeys}
      ref={list}
      data={months}
      keyExtractor={(month) => month.dateString}
      renderItem={({ item, index }) => (
        <View style={{ height: layouts[index].length }}>
          <Month
            {...monthProps}
            month={item}
            today={today}
            minDate={minDate}
            firstDay={firstDay}
            showDayNames={showDayNames}
            onDayPress={pressDay}
          />
        </View>
      )}
      getItemLayout={(_months, index) => layouts[index]}
      ListHeaderComponent={
        listHeader ? (
          <View
            onLayout={({ nativeEvent }) => {
              headerHeight.current = nativeEvent.layout.height
            }}
          >
            {listHeader}
          </View>
        ) : null
      }
      initialNumToRender={3}
      windowSize={5}
      // A month has about thirty buttons: more than one month per batch would drop frames.
      maxToRenderPerBatch={1}
      onScroll={reportMonth}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentContainerStyle}
      testID={resolveTestID(testID)}
    />
  )
}
