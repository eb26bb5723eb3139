import type { PickerTime } from 'app/i18n/pickerTimes'

export const getSlotLabel = ({ time, time_label }: PickerTime) => time_label || time

/** The label of a start slot and of the end after a fixed duration. The end is empty if it has no slot. */
export function getRangeLabel(start: PickerTime, endTimes: PickerTime[], hours: number) {
  const end = endTimes.find(({ time_index }) => time_index === start.time_index + 2 * hours)
  return `${getSlotLabel(start)} - ${end ? getSlotLabel(end) : ''}`
}
