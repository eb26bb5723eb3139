/*
 * Answers which feature gates and which search variant apply to the current user, and replaces
 * that user when more is known. The gate and variant lookups first test whether the experiment
 * service has a user, and otherwise settle for false or the baseline. Errors from that test and
 * from replacing the user go to `TrackError` and don't reach the caller.
 */
import type { ExperimentsUser } from 'app/platform/experiments/experiment'
import {
  checkGate,
  getExperiment,
  getExperimentsUser,
  replaceExperimentsUser,
} from 'app/platform/experiments/experimentsService'
import type { SearchExperimentDescriptor } from './remoteConfig'
import { SurveySubject$ } from './SurveySubject'
import { TrackError } from './TrackError'

export const SEARCH_VARIANTS = {
  BASELINE: 'BASELINE',
  VARIANT_A: 'A',
  VARIANT_B: 'B',
} as const

export type SearchExperimentResult = {
  /** The experiment that decided; null for the baseline. */
  name: string | null
  variant: (typeof SEARCH_VARIANTS)[keyof typeof SEARCH_VARIANTS]
  variantId: string | number | null
  /** The user was given the variant by hand. */
  isOverridden: boolean
}

const baseline: SearchExperimentResult = {
  name: null,
  variant: SEARCH_VARIANTS.BASELINE,
  variantId: null,
  isOverridden: false,
}

/**
 * An exception while reading the user is reported and then counts as not initialized, so callers
 * need no error handling for this test.
 */
function isStatsigInitialized(ssoid = '') {
  try {
    return Boolean(getExperimentsUser())
  } catch (error) {
    const location = 'StatsigExperimentSelectors.isStatsigInitialized'
    TrackError({ ssoid, location, detail: error })
    return false
  }
}

/**
 * The gate is asked only when a user exists. This lookup passes no id, so an error in the test is
 * reported with the default one.
 */
export const getFeatureGate = (gateName: string) => isStatsigInitialized() && checkGate(gateName)

export const getEventFaqListingGate = () => getFeatureGate('mobile_event_faq_listing')

/** Re-evaluates all experiments for this user, with these attributes added to the known ones. */
export async function updateUser(userID = '', fields: ExperimentsUser['custom'] = {}) {
  try {
    const user = getExperimentsUser()
    // The new attributes win over known ones of the same name: `{ a: 1, b: 2 }` updated with `{ b:
    // 3 }` becomes `{ a: 1, b: 3 }`. The id is always replaced, even when the caller leaves it
    // out.
    await replaceExperimentsUser({ ...user, userID, custom: { ...user?.custom, ...fields } })
    // Reached only after the replacement has succeeded; a failure jumps to the catch block and
    // nothing is emitted.
    SurveySubject$.next('')
  } catch (error) {
    const location = 'StatsigExperimentSelectors.updateUser'
    TrackError({ ssoid: userID, location, detail: error })
  }
}

/** The variant of the first search experiment that has one for this user. */
export async function getSearchExperimentVariant(
  ssoid: string,
  descriptors: SearchExperimentDescriptor[] = [],
): Promise<SearchExperimentResult> {
  if (!descriptors.length || !isStatsigInitialized(ssoid)) return baseline
  // The order of the descriptors is their priority: the first usable value ends the loop.
  for (const { name, type, variantName, variantIdName } of descriptors) {
    if (!name || !variantName || !variantIdName) continue
    const experiment = getExperiment(name)
    // The null default keeps "no value" apart from false. False is a real answer that selects
    // variant A, whereas null moves on to the next descriptor.
    const value = experiment.get<unknown>(variantName, null)
    if (type !== 'bool' || typeof value !== 'boolean') continue
    return {
      name,
      variant: value ? SEARCH_VARIANTS.VARIANT_B : SEARCH_VARIANTS.VARIANT_A,
      variantId: experiment.get<string | number | null>(variantIdName, null),
      isOverridden: experiment.ruleID.includes('id_override'),
    }
  }
  // Reached when every descriptor was incomplete, of another type or without a boolean value.
  return baseline
}
