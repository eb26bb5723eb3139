import { type DateInput, toDate } from 'app/i18n/dates'
import type { PickerTime } from 'app/i18n/pickerTimes'
import { minutesFromLabel } from 'app/i18n/timeSlots'

/** The day of the slots. Without a day, all available slots can be selected. */
type SlotDay = DateInput | null | undefined

/** Whether a slot can be selected: it is available and not over. `now` is in the local time of the space. */
export function isValidTime(slot: Partial<PickerTime>, day: SlotDay, now: number) {
  if (!('available' in slot)) return true
  if (!slot.available || !day) return !!slot.available
  // Overnight slots are the early hours of the following day.
  const hour = slot.overnight ? 24 : 0
  return new Date(toDate(day)).setHours(hour, minutesFromLabel(slot.time), 0, 0) > now
}

export const sortValidTimes = <Slot extends Partial<PickerTime>>(
  slots: Slot[],
  day: SlotDay,
  now: number,
) => slots.filter((slot) => isValidTime(slot, day, now))

/**
 * The element at the index, or the last one of a shorter list.
 * @public
 */
export const setEndTimeRecursively = <Element>(list: Element[], index: number) =>
  list.at(Math.min(index, list.length - 1))

/**
 * The slot of a time such as "2:00 PM"; false when no time is given.
 * @public
 */
export const isValidTimeIndex = <Slot extends Pick<PickerTime, 'time'>>(
  slots: Slot[],
  time?: string | null,
) => {
  if (!time) return false
  const label = time.replace('PM', 'pm').replace('AM', 'am')
  return slots.find((slot) => slot.time === label)
}
