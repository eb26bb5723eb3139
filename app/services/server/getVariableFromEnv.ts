/*
 * Picks one of three values by the server in use; production is decided by the settings alone,
 * without waiting for the base URL.
 */
import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import { UserFacingError } from 'app/i18n/UserFacingError'
import { settings } from 'app/platform/settings/settings'
import { getBaseURL } from './baseUrl'

type Values = {
  alpha?: string | null
  beta?: string | null
  production?: string | null
  errorMessage?: string
}

/** Returns the value for the server that the build uses. */
export async function getVariableFromEnv({
  alpha = null,
  beta = null,
  production = null,
  errorMessage = '',
}: Values) {
  if (settings.ENVIRONMENT === PRODUCTION_ENVIRONMENT) return production
  const server = await getBaseURL()
  if (server === settings.ALPHA_URL) return alpha
  if (server === settings.BETA_URL) return beta
  // Reached only for a server that is neither alpha nor beta; a value left out gives null instead.
  throw new UserFacingError(errorMessage)
}
