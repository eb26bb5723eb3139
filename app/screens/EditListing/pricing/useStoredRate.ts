import { useState } from 'react'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectCalendarRates } from './calendarPricingSlice'
import { getRateForm } from './calendarRateForm'

/** What the editor of a rate starts from. A deleted one stays on screen while its editor slides away. */
export function useStoredRate(listingId: string, groupId?: string) {
  const rates = useAppSelector((state) => selectCalendarRates(state, listingId))
  const [held, setHeld] = useState(rates)
  const isThere = rates.pricesByGroup.some(({ group_id }) => group_id === groupId)
  if (isThere && rates !== held) setHeld(rates)
  return getRateForm(held, groupId)
}
