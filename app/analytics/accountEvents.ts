import { Platform } from 'react-native'
import { device } from 'app/platform/device/device'
import { getGoogleOneTapEnabled } from './remoteConfig'
import { send } from './send'

const integrations = { All: true }

type Login = { ssoid: string; method?: string; isGoogleOneTap?: boolean }

const methodLabel = ({ method, isGoogleOneTap }: Login) =>
  isGoogleOneTap ? 'google one tap' : method

export const TrackUserLogin = (login: Login) =>
  send('account login', {
    ssoid: login.ssoid,
    user_id: login.ssoid,
    integrations,
    category: 'Account',
    method: login.method,
    label: methodLabel(login),
    app: 'iOS',
  })

export const TrackUserLogout = (ssoid: string | null) =>
  send('account logout', { ssoid, integrations, category: 'Account' })

export const TrackHostPhoneVerificationModalViewed = (trigger: string) =>
  send('host verification modal viewed', { trigger, device: device.osName })

export const TrackHostPhoneVerificationSuccessful = (trigger: string) =>
  send('host_verification_success', { trigger, device: device.osName })

export const TrackHostPhoneVerificationFailed = (ssoId: string, trigger: string) =>
  send('host phone verification failed contact support', {
    ssoId,
    device: device.osName,
    trigger,
  })

type Signup = Login & {
  source?: string
  action?: string
  emailOptOut?: boolean
  first?: string
  last?: string
  email?: string
  isHost?: boolean
}

export function TrackUserSignup(signup: Signup) {
  const { ssoid, email } = signup
  const createdAt = new Date().toISOString()
  send('account created', {
    ssoid,
    user_id: ssoid,
    integrations,
    category: 'Account',
    method: signup.method,
    label: methodLabel(signup),
    app: 'iOS',
    source: signup.source,
    action: signup.action,
    email_opt_out: signup.emailOptOut,
    firstName: signup.first,
    lastName: signup.last,
    username: email,
    email,
    is_host: signup.isHost,
    phone: '',
    createdAt,
    'logged in': true,
    context: { traits: { id: ssoid, email, createdAt, is_logged_in: true } },
  })
}

/** The feature exists on Android phones only. */
export function TrackGoogleOneTapFeature(ssoid: string) {
  if (Platform.OS !== 'android') return
  send('google one tap feature', {
    ssoid,
    user_id: ssoid,
    integrations,
    app: 'Android',
    experiments: JSON.stringify({ google_one_tap: getGoogleOneTapEnabled() }),
  })
}

export const TrackGoogleOneTapViewed = () =>
  send('section viewed', {
    section_location: 'launch screen',
    section_name: 'google one tap',
    variant: 'google one tap true',
  })
