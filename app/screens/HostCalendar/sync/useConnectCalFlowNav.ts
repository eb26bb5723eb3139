/*
 * Holds the step in local state and the chosen way to connect in the store, and decides from both
 * where the next press leads.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Navigate } from 'app/navigation/navigationService'
import { selectCalSyncType, selectSpaceId } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { fetchCronofyLink } from 'app/screens/HostCalendar/connectCalendarSlice'
import { CalendarSyncType } from 'app/screens/HostCalendar/syncedCalendar'
import { useAppSelector } from 'app/session/useAppSelector'

/** The two steps of `ConnectCalScreen`: why, then how to connect a calendar. */
export function useConnectCalFlowNav() {
  const dispatch = useDispatch()
  const syncType = useAppSelector(selectCalSyncType)
  const spaceId = useAppSelector(selectSpaceId)
  const [currentStep, setCurrentStep] = useState<'value_props' | 'add_external_cal'>('value_props')
  const isChoosing = currentStep === 'add_external_cal'

  // The first press only changes the step. On the second, `SYNC` requests a link for the space and
  // any other value opens the ICS form, even null, so callers have to respect `canContinue`.
  const handleNext = () => {
    if (!isChoosing) setCurrentStep('add_external_cal')
    else if (syncType === CalendarSyncType.SYNC) dispatch(fetchCronofyLink({ spaceId }))
    else Navigate('ImportICalScreen')
  }
  return { currentStep, canContinue: !isChoosing || syncType !== null, handleNext }
}
