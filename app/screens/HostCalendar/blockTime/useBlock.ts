import { useQuarterHour } from 'app/components/calendar/useQuarterHour'
import { nowIn } from 'app/i18n/dates'
import { selectSpaces } from 'app/screens/HostCalendar/hostCalendarSelectors'
import type { FormKey } from 'app/services/forms/formTitles'
import { useFormValues } from 'app/services/forms/useForm'
import { getZoneOfPlace } from 'app/services/places/getZoneOfPlace'
import { useAppSelector } from 'app/session/useAppSelector'
import { createBlock, ensureUpcoming } from './block'

/** The values of a block form. The initial ones depend on when it was opened, which its key contains. */
export function useBlock(form: FormKey) {
  const [, spaceId, openedAt] = form.split('/')
  const space = useAppSelector(selectSpaces).find(({ _id }) => _id === spaceId)
  const timeZone = getZoneOfPlace(space ?? {})
  const now = useQuarterHour(timeZone)
  const { values, updateValues } = useFormValues(
    form,
    createBlock(+nowIn(timeZone, Number(openedAt))),
  )
  return { block: ensureUpcoming(values, now), spaceId, timeZone, updateValues }
}
