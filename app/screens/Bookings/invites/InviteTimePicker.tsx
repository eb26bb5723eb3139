/*
 * Shows a bottom sheet with two wheels for the start and end of an event on one day. The parent
 * supplies the slots and the current selection. `Wheels` keeps an unsaved choice in its own state,
 * corrected by `moveStart` and `moveEnd` at each turn, and hands it to the parent when the button
 * is pressed.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TimeWheels } from 'app/components/calendar/TimeWheels'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { moveEnd, moveStart } from './inviteTimes'

type Props = {
  /**
   * Both indexes are matched against a slot's `time_index`, not its position in the array.
   */
  selectedStartTimeIndex?: number
  selectedEndTimeIndex?: number
  pickerStartTimes?: PickerTime[]
  pickerEndTimes?: PickerTime[]
  /**
   * `dayId` comes back unchanged, so the parent knows which day the indexes belong to.
   */
  onPressSave?: (start: number, end: number, dayId: string) => void
  dayId: string
}

const ids = testIDs.components.inviteTimePicker

/** Selects the event times of one day, within the booked ones. */
export const InviteTimePicker = (props: Props) => {
  // These three values form the key of `Wheels`. State takes its initial value on mount only, so
  // without the key another day would open with the previous day's choice.
  const { dayId, selectedStartTimeIndex, selectedEndTimeIndex } = props
  return (
    <BottomSheet
      name={BottomSheetNames.InviteTimePicker}
      title={localized('date_time.modal.selected_time')}
      testID={ids.dateTimeSheet}
      gestureEnabled={false}
    >
      <Wheels key={[dayId, selectedStartTimeIndex, selectedEndTimeIndex].join()} {...props} />
    </BottomSheet>
  )
}

/**
 * With the default empty slot lists no index is free, so turning a wheel changes nothing.
 */
function Wheels({
  selectedStartTimeIndex = 0,
  selectedEndTimeIndex = 0,
  pickerStartTimes = [],
  pickerEndTimes = [],
  onPressSave,
  dayId,
}: Props) {
  const { closeBottomSheet } = useBottomSheet()
  // `moveStart` adds `chosenEnd` to this object. Store its result whole, or the end can't return
  // to where the user had put it.
  const [choice, setChoice] = useState({
    start: selectedStartTimeIndex,
    end: selectedEndTimeIndex,
  })

  const save = () => {
    onPressSave?.(choice.start, choice.end, dayId)
    closeBottomSheet(BottomSheetNames.InviteTimePicker)
  }

  return (
    <>
      <TimeWheels
        startTimes={pickerStartTimes}
        endTimes={pickerEndTimes}
        startIndex={choice.start}
        endIndex={choice.end}
        isLoading={false}
        hideEndTimes={false}
        onChange={(index, side) =>
          setChoice(
            side === 'start'
              ? moveStart(choice, index, pickerStartTimes)
              : moveEnd(choice, index, pickerEndTimes),
          )
        }
        testIDs={ids}
      />
      <PrimaryButton
        onPress={save}
        containerStyle={styles.button}
        testID={resolveTestID(ids.submitTimeButton)}
      >
        {localized('screens.booking_calendar.time_picker.submit')}
      </PrimaryButton>
    </>
  )
}

const styles = StyleSheet.create({ button: { marginTop: 16 } })
