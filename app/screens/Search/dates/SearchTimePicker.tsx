/*
 * Shows two time wheels in a bottom sheet, with one button that skips the time and one that
 * applies it. It holds no state of its own: the slots, the positions and the setters come from the
 * screen, and a turned wheel goes back there through handleChange. The screen opens the sheet by
 * the name SearchDateTime, so the name given here must stay the same as the one used there.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { TimeWheels, type TimeSide } from 'app/components/calendar/TimeWheels'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { selectDefaultTimesLoaded } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { windowWidth } from 'app/theme/window'

type Props = {
  pickerTitle: string
  /** False if the guest skips the time. */
  onSubmitDateAndTime: (timeSelected: boolean) => void
  /**
   * Slots that are still on offer. Late in the evening, with only today selected, both lists can
   * be empty.
   */
  pickerStartTimes: PickerTime[]
  pickerEndTimes: PickerTime[]
  /**
   * The time_index of a slot, not its position in the list. At 3:10 pm today the first start on
   * offer is 3:30 pm: position 0, but index 19, counted in half hours from 6:00 am.
   */
  selectedStartTimeIndex: number
  selectedEndTimeIndex: number
  setSelectedStartIndex: (index: number) => void
  setSelectedEndIndex: (index: number) => void
}

const ids = testIDs.screens.searchDateTime

/** The bottom sheet that selects a time for the selected days. */
export function SearchTimePicker({
  pickerTitle,
  onSubmitDateAndTime,
  pickerStartTimes,
  pickerEndTimes,
  selectedStartTimeIndex,
  selectedEndTimeIndex,
  setSelectedStartIndex,
  setSelectedEndIndex,
}: Props) {
  // Turns false again while new default times are requested, which puts the wheels, but not the
  // buttons, into their loading state.
  const areTimesLoaded = useAppSelector(selectDefaultTimesLoaded)

  // Both wheels report through one callback, so the side decides whose index changes. The end
  // follows a turned start in the hook, not here.
  const handleChange = (index: number, side: TimeSide) =>
    side === 'start' ? setSelectedStartIndex(index) : setSelectedEndIndex(index)

  return (
    <BottomSheet
      name={BottomSheetNames.SearchDateTime}
      // Dragging turns the wheels and must not move the sheet.
      gestureEnabled={false}
      renderHeaderLeft={() => <View style={styles.headerLeft} />}
      title={pickerTitle}
      titleNumLines={1}
      titleStyle={styles.title}
      testID={ids.searchDateTimeBottomSheet}
    >
      <TimeWheels
        startTimes={pickerStartTimes}
        endTimes={pickerEndTimes}
        startIndex={selectedStartTimeIndex}
        endIndex={selectedEndTimeIndex}
        isLoading={!areTimesLoaded}
        hideEndTimes={false}
        onChange={handleChange}
      />
      <View style={styles.footer}>
        <Button
          text={localized('screens.search_date_time.bottom_sheet.button.skip')}
          variant="text-only"
          onPress={() => onSubmitDateAndTime(false)}
          testID={resolveTestID(ids.skipTimeButton)}
        />
        <Button
          text={localized('screens.search_date_time.bottom_sheet.button.apply')}
          appearance="purple"
          onPress={() => onSubmitDateAndTime(true)}
          testID={resolveTestID(ids.submitDateTimeButton)}
        />
      </View>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  // As wide as the close button, so that the title is centred.
  headerLeft: { flex: 1, minWidth: 24 },
  title: { maxWidth: windowWidth - 160, textAlign: 'center' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The text button has a margin of its own.
    marginLeft: -16,
    paddingTop: 16,
  },
})
