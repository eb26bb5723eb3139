/*
 * Reads two home page experiments as external stores, so that components render again when the
 * experiment values change. Whether the guest is returning decides which of the two is read.
 */
import { useSyncExternalStore } from 'react'
import {
  NEW_USER_HOMEPAGE_EXPERIMENT,
  RETURNING_USER_HOMEPAGE_NUDGES_EXPERIMENT,
} from 'app/analytics/experimentNames'
import { getExperiment, onExperimentsChange } from 'app/platform/experiments/experimentsService'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectIsReturningUser } from './landingSelectors'

/** Only new guests take part. Reading the experiment counts as an exposure, so it isn't read for returning guests. */
export function useNewUserHomepageExperiment() {
  const isReturning = useAppSelector(selectIsReturningUser)
  // The check of the guest comes first, so that `&&` skips the read for returning guests. A
  // missing variant falls back to 0, which means not in the variant.
  const getSnapshot = () =>
    !isReturning && getExperiment(NEW_USER_HOMEPAGE_EXPERIMENT).get<number>('variant', 0) === 1
  return useSyncExternalStore(onExperimentsChange, getSnapshot)
}

/** Only a returning guest takes part. */
export function useHomepageNudgesExperiment() {
  const isReturning = useAppSelector(selectIsReturningUser)
  // Packs both flags into one string, because React compares snapshots by identity and a new
  // object on each call would render endlessly. Variant 1 for a member gives "variant member";
  // "none" contains neither word, so both flags are false.
  const getSnapshot = () => {
    if (!isReturning) return 'none'
    const experiment = getExperiment(RETURNING_USER_HOMEPAGE_NUDGES_EXPERIMENT)
    const isVariant = experiment.get<number>('variant', 0) === 1
    return `${isVariant ? 'variant' : ''} ${experiment.isUserInExperiment ? 'member' : ''}`
  }
  const snapshot = useSyncExternalStore(onExperimentsChange, getSnapshot)
  return {
    isVariant: snapshot.includes('variant'),
    isUserInExperiment: snapshot.includes('member'),
  }
}
