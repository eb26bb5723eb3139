import { useState } from 'react'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectCalendarRates } from './calendarPricingSlice'
import { getRateForm } from './calendarRateForm'

/** The stored values for a rate's editor. A deleted rate stays visible during the editor's closing animation. */
export function useStoredRate(listingId: string, groupId?: string) {
  const rates = useAppSelector((state) => selectCalendarRates(state, listingId))
  const [lastRates, setLastRates] = useState(rates)
  const isThere = rates.pricesByGroup.some(({ group_id }) => group_id === groupId)
  if (isThere && rates !== lastRates) setLastRates(rates)
  return getRateForm(lastRates, groupId)
}
