import { device } from 'app/platform/device'
import { segmentClient } from './segmentClient'

const integrations = { All: true }

type Login = { ssoid: string; method?: string; isGoogleOneTap?: boolean }

const methodLabel = ({ method, isGoogleOneTap }: Login) =>
  isGoogleOneTap ? 'google one tap' : method

export const TrackUserLogin = (login: Login) =>
  segmentClient.track('account login', {
    ssoid: login.ssoid,
    user_id: login.ssoid,
    integrations,
    category: 'Account',
    method: login.method,
    label: methodLabel(login),
    app: 'iOS',
  })

export const TrackUserLogout = (ssoid: string | null) =>
  segmentClient.track('account logout', { ssoid, integrations, category: 'Account' })

export const TrackHostPhoneVerificationModalViewed = (trigger: string) =>
  segmentClient.track('host verification modal viewed', { trigger, device: device.osName })

export const TrackHostPhoneVerificationSuccessful = (trigger: string) =>
  segmentClient.track('host_verification_success', { trigger, device: device.osName })
