import { localizeTimes, type PickerTime } from 'app/i18n/pickerTimes'
import { plainLabel, SLOTS_PER_HOUR, timeSlotTable } from 'app/i18n/timeSlots'

/** Every slot at which a booking can end. The time wheel needs them to show the end for each start. */
export function getAllEndTimes(locale?: string | null): PickerTime[] {
  const slots = timeSlotTable.map(({ time, time_index, overnight }) => ({
    time: plainLabel(time),
    time_index,
    overnight,
  }))
  return localizeTimes(slots, locale)
}

/**
 * The start times from which a booking of this length doesn't end after the last slot. They are available only if the
 * whole booking is: the server marks a start as available if the next hour is.
 */
export function getFittingStarts(starts: PickerTime[], hours: number): PickerTime[] {
  const length = hours * SLOTS_PER_HOUR
  const taken = starts.filter(({ available }) => available === false)
  return starts
    .filter(({ time_index: index }) => index + length < timeSlotTable.length)
    .map((slot) => {
      const first = slot.time_index
      // The last hour that has to be free.
      const last = Math.max(first, first + length - SLOTS_PER_HOUR)
      const isFree = !taken.some(({ time_index: index }) => first <= index && index <= last)
      return { ...slot, available: isFree }
    })
}

/** This start, or the latest one before it from which a booking of this length doesn't end after the last slot. */
export const getFittingStart = (index: number, hours: number) =>
  Math.min(index, timeSlotTable.length - 1 - hours * SLOTS_PER_HOUR)
