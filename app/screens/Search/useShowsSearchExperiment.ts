import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import { useGate } from 'app/platform/experiments/useExperiments'
import { settings } from 'app/platform/settings/settings'

/** Staff and test builds can see how a search was ranked. */
export const useShowsSearchExperiment = () =>
  useGate('mobile_admin_debug') || settings.ENVIRONMENT !== PRODUCTION_ENVIRONMENT
