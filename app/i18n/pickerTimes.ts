import { is24HoursCountryFormatting } from './locale'
import { clockFromMinutes, minutesFromLabel, plainLabel, timeSlotTable } from './timeSlots'

/** A time slot in a picker, or in the server's lists of available times. */
export type PickerTime = {
  /** The 12-hour label. */
  time: string
  time_index: number
  available?: boolean
  /** The 24-hour label. Pickers show it instead, if there is one. */
  time_label?: string
  overnight?: boolean
}

/** Finds a slot by its 12-hour label, in upper or lower case. */
export const findTime = <Slot extends PickerTime>(slots: Slot[], label?: string) =>
  slots.find(({ time }) => minutesFromLabel(time) === minutesFromLabel(label))

/** 24-hour labels of the slots from noon on, by slot index. */
const pmTimes: Record<number, string | undefined> = Object.fromEntries(
  timeSlotTable
    .slice(12)
    .map(({ time, time_index }) => [time_index, clockFromMinutes(minutesFromLabel(time))]),
)

function withClockLabel({ available, time, time_index, overnight }: PickerTime): PickerTime {
  const label = pmTimes[time_index] ?? time.replace(' am', '')
  const mark = overnight && !time.includes('pm') ? ' *' : ''
  return { available, time, time_index, time_label: label + mark, overnight }
}

/** Adds 24-hour labels to slots, as in "6:00", "17:30" and "00:00 *" for the following day. @internal */
export const convert12HoursTimesWith24Times = (slots: readonly PickerTime[] | null | undefined) =>
  slots?.map(withClockLabel)

/** Adds 24-hour labels if the locale uses them. */
export const localizeTimes = (times: PickerTime[], locale?: string | null) =>
  (is24HoursCountryFormatting(locale) && convert12HoursTimesWith24Times(times)) || times

/** All slots, or only those of the booking's own day. */
export function formPickerTimeValues(locale?: string | null, withoutFollowingDay = false) {
  const allTimes: PickerTime[] = timeSlotTable
    .filter(({ overnight }) => !(withoutFollowingDay && overnight))
    .map((slot) => ({ ...slot, time: plainLabel(slot.time), available: true }))
  return { allTimes, localizedTimes: localizeTimes(allTimes, locale) }
}

/** The slots that can begin a booking, and those that can end one that begins at `startIndex`. */
export function formStartEndPickerTimeValues(startIndex: number, locale?: string | null) {
  const { localizedTimes } = formPickerTimeValues(locale)
  return {
    startTimes: localizedTimes.slice(0, -1),
    endTimes: localizedTimes.slice(startIndex + 1),
  }
}

/** The possible starts and ends within a booked time, which can only be shortened. */
export function availablePickerValuesWithinRange(
  startText: string | null | undefined,
  endText: string | null | undefined,
  locale?: string | null,
) {
  const [startLabel, endLabel] = [startText?.toLowerCase(), endText?.toLowerCase()]
  const start = timeSlotTable.find(({ time }) => time === startLabel)?.time_index
  const end = timeSlotTable.find(
    ({ time, time_index }) => plainLabel(time) === endLabel && time_index > 0,
  )?.time_index
  const times = localizeTimes(
    timeSlotTable.map((slot) => ({
      ...slot,
      time: plainLabel(slot.time),
      available:
        start !== undefined &&
        end !== undefined &&
        start <= slot.time_index &&
        slot.time_index <= end,
    })),
    locale,
  )
  return {
    startTimes: times.map((slot) =>
      slot.time_index === end ? { ...slot, available: false } : slot,
    ),
    endTimes: times.slice((start ?? -1) + 1),
    selectedStartIndex: start,
    selectedEndIndex: end,
  }
}
