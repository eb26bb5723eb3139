import type { PickerTime } from 'app/i18n/pickerTimes'
import { minutesFromLabel } from 'app/i18n/timeSlots'

/** Whether a slot can be chosen: it is free and, today, still to come. `now` is read off the space's clock. */
export function isValidTime(slot: Partial<PickerTime>, isToday: boolean, now: number) {
  if (!('available' in slot)) return true
  // The early hours of the following day are still to come.
  if (!slot.available || !isToday || slot.overnight) return !!slot.available
  const start = new Date(now).setHours(0, minutesFromLabel(slot.time), 0, 0)
  return start > now
}

export const sortValidTimes = <Slot extends Partial<PickerTime>>(
  slots: Slot[],
  isToday: boolean,
  now: number,
) => slots.filter((slot) => isValidTime(slot, isToday, now))

/** The element at the index, or the last one of a shorter list. */
export const setEndTimeRecursively = <Element>(list: Element[], index: number) =>
  list.at(Math.min(index, list.length - 1))

/** The slot of a time such as "2:00 PM"; false when no time is given. */
export const isValidTimeIndex = <Slot extends Pick<PickerTime, 'time'>>(
  slots: Slot[],
  time?: string | null,
) => {
  if (!time) return false
  const label = time.replace('PM', 'pm').replace('AM', 'am')
  return slots.find((slot) => slot.time === label)
}
