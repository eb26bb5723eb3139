import { useEffect, useState, type PropsWithChildren } from 'react'
import { updateUser } from 'app/analytics/experiments'
import { reportFailure } from 'app/analytics/reportFailure'
import { getAnonymousId } from 'app/analytics/segmentClient'
import { PRODUCTION_ENVIRONMENT } from 'app/basics/constants'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { startExperiments } from 'app/platform/experiments/experimentsService'
import { settings } from 'app/platform/settings/settings'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

async function startClient() {
  const tier = settings.ENVIRONMENT === PRODUCTION_ENVIRONMENT ? 'production' : 'staging'
  const user = { userID: '', customIDs: { segmentAnonymousID: getAnonymousId() } }
  try {
    await startExperiments(settings.STATSIG_API_KEY, user, tier)
  } catch (error) {
    reportFailure('CustomStatsigProvider', error)
  }
}

/**
 * Starts the experiments client and keeps its user up to date. Until the client has loaded its values, the app uses
 * the defaults.
 */
export function CustomStatsigProvider({ children }: PropsWithChildren) {
  // Started during the first render: other start-up work may soon set the client's user.
  const [start] = useState(startClient)
  const [isLoading, setIsLoading] = useState(true)
  const ssoId = useAppSelector(ssoIdSelector)
  const userLocale = useUserLocale()
  const isHost = useAppSelector(profilesMeIsHostSelector)

  useEffect(() => {
    void start.then(() => setIsLoading(false))
  }, [start])

  useEffect(() => {
    if (!isLoading) void updateUser(ssoId, { userLocale, isHost: Boolean(isHost) })
  }, [isLoading, ssoId, userLocale, isHost])

  return children
}
