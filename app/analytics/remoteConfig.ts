import { DEV_ENVIRONMENT } from 'app/basics/constants'
import {
  configureFlags,
  fetchFlags,
  getFlagBoolean,
  getFlagNumber,
  getFlagText,
  setFlagDefaults,
} from 'app/platform/experiments/remoteFlags'
import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { settings } from 'app/platform/settings/settings'
import { reportFailure } from './reportFailure'

/** Fetches the values that can be changed for all installed apps without a release. */
export async function initializeExperiment() {
  try {
    await configureFlags({
      isDeveloperMode: settings.ENVIRONMENT === DEV_ENVIRONMENT,
      minimumFetchInterval: 3000,
    })
    await setFlagDefaults({ bufferTimeEnabled: false })
    await fetchFlags()
  } catch (error) {
    reportFailure('FirebaseRemoteConfig.initializeExperiment', error)
  }
}

/** A search experiment: which parameters of which experiment hold the variant and its id. */
export type SearchExperimentDescriptor = {
  name?: string
  type?: string
  variantName?: string
  variantIdName?: string
}

export function getSearchExperiments(): SearchExperimentDescriptor[] {
  try {
    const descriptors: unknown = JSON.parse(getFlagText('searchExperiments'))
    return Array.isArray(descriptors) ? descriptors : []
  } catch {
    // Nothing was set, or nothing that can be read: no search experiment runs.
    return []
  }
}

/** The JSON text of the survey definitions. */
export const getSurveys = () => getFlagText('surveys')

export const getBufferTimeEnabled = () => getFlagBoolean('bufferTimeEnabled')
export const getGoogleOneTapEnabled = () => getFlagBoolean('googleOneTapEnabled')
/** Milliseconds during which a cancelled prompt is not offered again. */
export const getGoogleOneTapCoolDown = () => getFlagNumber('googleOneTapCoolDown')
export const getConfirmPhoneModalEnabled = () => getFlagBoolean('confirmPhoneModalEnabled')
/** Declining a request as not available blocks its time. The local server always does so. */
export const getCalendarAutoBlockingEnabled = () =>
  isDevBuild() || getFlagBoolean('calendarAutoBlockingEnabled')
/** The lowest version that may still be used; an empty text allows every one. */
export const getMinimumAppVersion = () => getFlagText('minimumAppVersion')
export const getDismissibleUpgradeModalFlag = () => getFlagBoolean('dismissibleUpgradeModal')
