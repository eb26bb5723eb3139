import type { PickerTime } from 'app/i18n/pickerTimes'

export const getSlotLabel = ({ time, time_label }: PickerTime) => time_label || time

/** A start slot with the end that a fixed duration gives it, as far as there is such a slot. */
export function getRangeLabel(start: PickerTime, endTimes: PickerTime[], hours: number) {
  const end = endTimes.find(({ time_index }) => time_index === start.time_index + 2 * hours)
  return `${getSlotLabel(start)} - ${end ? getSlotLabel(end) : ''}`
}
