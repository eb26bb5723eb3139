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
import { findMonthInView, getMonthPlaces } from './monthPlaces'
import { useToday } from './useToday'

export type MonthListHandle = {
  /** Scrolls to the month of a day key. */
  scrollToDay(dayKey: string): void
}

type Props = Omit<MonthProps, 'month' | 'today'> & {
  ref?: Ref<MonthListHandle>
  /** Today's day key where the space is; left out, that of the phone. The list opens on its month. */
  minDate?: string
  futureScrollRange?: number
  /** Stands above the first month and scrolls with it. */
  listHeader?: ReactNode
  /** Another month has come into view. */
  onVisibleMonthsChange?: (months: CalendarDay[]) => void
  contentContainerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** The app's month calendar: months below each other, with the caller's markings per day. */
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
  // Callers make a new handler at each drawing, which must not draw all days again.
  const pressDay = useStableCallback((day: CalendarDay) => onDayPress?.(day))
  const list = useRef<FlatList<CalendarDay>>(null)
  const headerHeight = useRef(0)
  const monthInView = useRef(0)

  // From single props, so that they stay the same from drawing to drawing, and the months are not drawn again.
  const months = getMonths(today, futureScrollRange)
  const places = getMonthPlaces(months, firstDay, showDayNames)

  useImperativeHandle(ref, () => ({
    scrollToDay(dayKey) {
      const index = months.findIndex((month) => dayKey.startsWith(month.dateString.slice(0, 7)))
      const place = places.at(index)
      if (index < 0 || !place) return
      list.current?.scrollToOffset({ offset: headerHeight.current + place.offset, animated: true })
    },
  }))

  const reportMonth = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent
    const scrolled = contentOffset.y - headerHeight.current
    const index = Math.max(findMonthInView(places, scrolled, layoutMeasurement.height), 0)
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
        <View style={{ height: places[index].length }}>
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
      getItemLayout={(_months, index) => places[index]}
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
      // A month has some thirty buttons: more than one would hold up a frame.
      maxToRenderPerBatch={1}
      onScroll={reportMonth}
      scrollEventThrottle={100}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentContainerStyle}
      testID={resolveTestID(testID)}
    />
  )
}
