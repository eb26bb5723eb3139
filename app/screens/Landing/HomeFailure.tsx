import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { selectHasActivities } from 'app/screens/Search/derivedSearchSelectors'
import { selectAreSettingsLoading, selectHasEnvFailed } from 'app/session/envSelectors'
import { getEnvRequest, getEnvUserSettingsRequest } from 'app/session/envSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectHaveListingsFailed } from './landingSelectors'
import { getPopularListings } from './landingSlice'

/** Says below the home screen's sections that some of them could not be loaded. */
export function HomeFailure() {
  const dispatch = useDispatch()
  const haveListingsFailed = useAppSelector(selectHaveListingsFailed)
  const hasActivities = useAppSelector(selectHasActivities)
  const areSettingsLoading = useAppSelector(selectAreSettingsLoading)
  const hasFailed = haveListingsFailed || (!hasActivities && !areSettingsLoading)

  const isEnvLost = useAppSelector(selectHasEnvFailed)

  const retry = () => {
    // All else follows by itself.
    if (isEnvLost) return void dispatch(getEnvRequest())
    if (!hasActivities) dispatch(getEnvUserSettingsRequest())
    dispatch(getPopularListings())
  }

  // The activities are also asked for by themselves; the rows need them.
  const fillRows = useEffectEvent(() => {
    if (haveListingsFailed) dispatch(getPopularListings())
  })
  useEffect(() => {
    if (hasActivities) fillRows()
  }, [hasActivities])

  if (!hasFailed) return null
  return <LoadFailure onRetry={retry} />
}
