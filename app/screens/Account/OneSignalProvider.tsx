/*
 * Tracks whether the device allows notifications and shares that, with a way to ask for it,
 * through a context. Permission gained here or in the system's settings is announced on
 * `OneSignalSubject$`, and the subscription to it requests the upload of the push token.
 */
import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { TrackError } from 'app/analytics/TrackError'
import { useSubject } from 'app/basics/useSubject'
import {
  checkPushPermission,
  onPushPermissionChange,
  requestPushPermission,
} from 'app/platform/device/push'
import { selectPushPermissions } from 'app/session/profileSelectors'
import { setPushPermissions } from 'app/session/profilesSlice'
import { OneSignalSubject$, uploadPushTokenRequest } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

const allEnabled = { alerts: true, inspire: true, transactional: true }

const OneSignalContext = createContext({
  /** Whether the device allows notifications. */
  granted: false,
  checkNotificationPermissions() {},
})

export const useOneSignal = () => useContext(OneSignalContext)

/** Provides the permission for notifications, and saves the push settings and ids in the user's profile. */
export function OneSignalProvider({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector)
  const { alerts } = useAppSelector(selectPushPermissions)
  const [granted, setGranted] = useState(false)

  useEffect(() => {
    checkPushPermission().then(
      (permission) => setGranted(permission === 'granted'),
      (error) =>
        TrackError({
          ssoid: ssoId ?? '',
          location: 'OneSignalProvider.checkNotifications',
          detail: error,
        }),
    )
    // Stays undefined until the timer has fired. A cleanup before that cancels the timer, a later
    // one ends the subscription, so no listener is left behind.
    let stop: (() => void) | undefined
    const timer = setTimeout(() => {
      stop = onPushPermissionChange((isGranted) => {
        setGranted(isGranted)
        if (isGranted) OneSignalSubject$.next(true)
      })
    }, 500)
    return () => {
      clearTimeout(timer)
      stop?.()
    }
  }, [ssoId])

  // The forced flag is needed right after permission was given: `setGranted(true)` takes effect
  // only with the next render, so `granted` would still be false here. Unforced events upload only
  // with permission.
  useSubject(OneSignalSubject$, (isForced) => {
    if (isForced || granted) dispatch(uploadPushTokenRequest())
  })

  // Null: the server has no settings yet. Enables all.
  useEffect(() => {
    // Strictly null, so that a user who has turned alerts off, which is false, keeps that choice.
    if (alerts === null) dispatch(setPushPermissions(allEnabled))
  }, [alerts, dispatch])

  const askForPermission = async () => {
    // The first request goes without the fallback. Only if it isn't granted does a second one
    // offer the system's settings.
    if ((await requestPushPermission()) === 'granted') {
      setGranted(true)
      OneSignalSubject$.next(true)
    } else {
      // `onPushPermissionChange` reports what the user chooses in the system's settings.
      await requestPushPermission({ fallbackToSettings: true })
    }
  }
  const checkNotificationPermissions = () => void askForPermission()

  return (
    <OneSignalContext value={{ granted, checkNotificationPermissions }}>
      {children}
    </OneSignalContext>
  )
}
