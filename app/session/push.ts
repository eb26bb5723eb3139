import { createAction } from '@reduxjs/toolkit'
import { reportFailure } from 'app/analytics/reportFailure'
import { createSubject } from 'app/basics/createSubject'
import { device } from 'app/platform/device/device'
import {
  addPushTrigger,
  initializePush,
  logInToPush,
  logOutOfPush,
  onPushClick,
} from 'app/platform/device/push'
import { settings } from 'app/platform/settings/settings'
import { getBaseURL } from 'app/services/server/baseUrl'

/** Requests the upload of this device's push ids: only if notifications are allowed, or in any case with `true`. */
export const OneSignalSubject$ = createSubject<true | void>()

export const uploadPushTokenRequest = createAction('auth/uploadPushTokenRequest')

/** The values for the key "action" of an in-app message trigger. */
export const InAppTriggers = {
  CreateBoard: 'create board',
  SaveBoard: 'save board',
  JoinBoard: 'join board',
  InquirySent: 'inquiry sent',
  SignIn: 'signed in',
  SignUp: 'signed up',
  MessageSent: 'inbox message sent',
} as const

/** Each server has a push application of its own. */
export async function initOneSignal() {
  try {
    const address = await getBaseURL()
    const { BETA_URL, ALPHA_URL } = settings
    if (address === BETA_URL) initializePush(settings.ONE_SIGNAL_KEY_BETA)
    else if (address === ALPHA_URL) initializePush(settings.ONE_SIGNAL_KEY_ALPHA)
    else initializePush(settings.ONE_SIGNAL_KEY_PROD)
    onPushClick(() => {})
  } catch (error) {
    reportFailure('OneSignal.Initialize', error)
  }
}

let loginTimer: ReturnType<typeof setTimeout> | undefined

export function loginWithOneSignal(ssoId: string) {
  clearTimeout(loginTimer)
  // On Android a login right after the start gets lost.
  if (device.osName === 'android') loginTimer = setTimeout(() => logInToPush(ssoId), 2000)
  else logInToPush(ssoId)
}

export function logoutFromOneSignal() {
  clearTimeout(loginTimer)
  logOutOfPush()
}

/**
 * Sets a trigger for the in-app messages of the push service: "screen" is the name of the screen, "action" what the
 * user has done.
 */
export const addOSTrigger = (key: 'screen' | 'action', value: string) => addPushTrigger(key, value)
