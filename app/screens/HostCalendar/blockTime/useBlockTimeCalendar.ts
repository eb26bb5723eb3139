import { sortValidTimes } from 'app/components/calendar/slotChecks'
import { useQuarterHour } from 'app/components/calendar/useQuarterHour'
import { CLASSIC_DEFAULT_FORMATTING } from 'app/i18n/datePatterns'
import { toDate, formatDateAs } from 'app/i18n/dates'
import { formPickerTimeValues } from 'app/i18n/pickerTimes'
import { minutesFromLabel } from 'app/i18n/timeSlots'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { FormKey } from 'app/services/forms/formTitles'
import { setEnd, setStart } from './block'
import { useBlock } from './useBlock'

/** The state of the calendar that picks the start or the end of a blocked time. */
export function useBlockTimeCalendar(
  form: FormKey,
  pickedDay: string | undefined,
  isStartDate: boolean,
) {
  const { block, timeZone, updateValues } = useBlock(form)
  const locale = useUserLocale()
  const stored = new Date(isStartDate ? block.startDate : block.endDate)
  const storedMinutes = stored.getHours() * 60 + stored.getMinutes()
  const selectedDay = pickedDay ?? formatDateAs(stored, CLASSIC_DEFAULT_FORMATTING)
  const { localizedTimes: slots } = formPickerTimeValues(locale, true)
  const now = useQuarterHour(timeZone)

  const submitDateAndTime = (day: string, slotIndex?: number) => {
    const slot = slots.find(({ time_index }) => time_index === slotIndex)
    const date = toDate(day)
    if (slot) date.setHours(0, minutesFromLabel(slot.time))
    const time = date.getTime()
    updateValues(isStartDate ? setStart(block, time) : setEnd(block, time))
  }

  return {
    timeZone,
    selectedDay,
    /** The slot of the stored time; the first one for a time in the night, which has none. */
    storedIndex:
      slots.findLast(({ time }) => minutesFromLabel(time) <= storedMinutes)?.time_index ?? 0,
    validTimes: sortValidTimes(slots, selectedDay, now),
    submitDateAndTime,
  }
}
