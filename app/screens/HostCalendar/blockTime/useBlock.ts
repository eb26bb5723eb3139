import { nowIn } from 'app/i18n/dates'
import { selectChosenSpaceTimeZone } from 'app/screens/HostCalendar/hostCalendarSelectors'
import type { FormKey } from 'app/services/forms/formTitles'
import { useKept } from 'app/services/forms/useKept'
import { useAppSelector } from 'app/session/useAppSelector'
import { createBlock } from './block'

/** A block that is being written. Its form, which alone can be open, shares it with its button and its calendar. */
export function useBlock(key: FormKey, isOpen = false) {
  const timeZone = useAppSelector(selectChosenSpaceTimeZone)
  const openedAt = Number(key.split('/').at(-1))
  const { words, type } = useKept(key, createBlock(+nowIn(timeZone, openedAt)), { isOpen })
  return { block: words, type }
}
