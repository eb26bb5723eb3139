import { useQuarterHour } from 'app/components/calendar/useQuarterHour'
import { nowIn } from 'app/i18n/dates'
import { selectChosenSpaceTimeZone } from 'app/screens/HostCalendar/hostCalendarSelectors'
import type { FormKey } from 'app/services/forms/formTitles'
import { useWords } from 'app/services/forms/useKept'
import { useAppSelector } from 'app/session/useAppSelector'
import { createBlock, keepComing } from './block'

/** What a block form shows: at first the time that was coming when it was opened. */
export function useBlock(form: FormKey) {
  const timeZone = useAppSelector(selectChosenSpaceTimeZone)
  const now = useQuarterHour(timeZone)
  const openedAt = Number(form.split('/').at(-1))
  const { words, type } = useWords(form, createBlock(+nowIn(timeZone, openedAt)))
  return { block: keepComing(words, now), type }
}
