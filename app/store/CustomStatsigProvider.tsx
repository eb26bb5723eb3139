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
 * Starts the experiments client and keeps telling it who uses the app. The app goes on with the
 * default values until the client has its own.
 */
export function CustomStatsigProvider({ children }: PropsWithChildren) {
  // Created with the first drawing: the start-up work beside it may soon name the client's user.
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
