import { nowIn } from 'app/i18n/dates'
import { selectChosenSpaceTimeZone } from 'app/screens/HostCalendar/hostCalendarSelectors'
import type { FormKey } from 'app/services/forms/formTitles'
import { useAppSelector } from 'app/session/useAppSelector'
import { createBlock } from './block'

/** What a block form shows before anything is typed: the time that was coming when it was opened. */
export function useFreshBlock(form: FormKey) {
  const timeZone = useAppSelector(selectChosenSpaceTimeZone)
  const openedAt = Number(form.split('/').at(-1))
  return createBlock(+nowIn(timeZone, openedAt))
}
