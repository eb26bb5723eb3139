import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { isAppActive, onAppActive } from 'app/platform/device/appState'
import { initializeLandingScreen } from './landingSlice'

const LONG_ABSENCE_MS = 12 * 60 * 60 * 1000

/** Reloads the home screen when the guest returns to the app after more than half a day. */
export function useReloadAfterAbsence() {
  const dispatch = useDispatch()
  useEffect(() => {
    let wasActive = isAppActive()
    let leftAt = Date.now()
    return onAppActive((isActive) => {
      const hasReturned = isActive && !wasActive
      if (hasReturned && Date.now() - leftAt > LONG_ABSENCE_MS) dispatch(initializeLandingScreen())
      if (wasActive && !isActive) leftAt = Date.now()
      wasActive = isActive
    })
  }, [dispatch])
}
