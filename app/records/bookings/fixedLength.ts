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

/** The start times from which a booking of this length doesn't end after the last slot. */
export const getFittingStarts = (starts: PickerTime[], hours: number) =>
  starts.filter(({ time_index }) => time_index + hours * SLOTS_PER_HOUR < timeSlotTable.length)

/** This start, or the latest one before it from which a booking of this length doesn't end after the last slot. */
export const getFittingStart = (index: number, hours: number) =>
  timeSlotTable[Math.min(index, timeSlotTable.length - 1 - hours * SLOTS_PER_HOUR)]
