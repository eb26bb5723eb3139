import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { selectHasActivities } from 'app/screens/Search/derivedSearchSelectors'
import { selectAreSettingsLoading, selectHasEnvFailed } from 'app/session/envSelectors'
import { getEnvRequest, getEnvUserSettingsRequest } from 'app/session/envSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectHaveListingsFailed } from './landingSelectors'
import { getPopularListings } from './landingSlice'

/** An error message with "Try again" below the home screen's sections, if some of them failed to load. */
export function HomeFailure() {
  const dispatch = useDispatch()
  const haveListingsFailed = useAppSelector(selectHaveListingsFailed)
  const hasActivities = useAppSelector(selectHasActivities)
  const areSettingsLoading = useAppSelector(selectAreSettingsLoading)
  const hasFailed = haveListingsFailed || (!hasActivities && !areSettingsLoading)

  const hasEnvFailed = useAppSelector(selectHasEnvFailed)

  const retry = () => {
    // Everything else is then loaded automatically.
    if (hasEnvFailed) return void dispatch(getEnvRequest())
    if (!hasActivities) dispatch(getEnvUserSettingsRequest())
    dispatch(getPopularListings())
  }

  // The activities may also be refetched elsewhere. The rows depend on them, and are then retried.
  const fillRows = useEffectEvent(() => {
    if (haveListingsFailed) dispatch(getPopularListings())
  })
  useEffect(() => {
    if (hasActivities) fillRows()
  }, [hasActivities])

  if (!hasFailed) return null
  return <LoadFailure onRetry={retry} />
}
