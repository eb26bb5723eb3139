import { useDispatch } from 'react-redux'
import { Spinner } from 'app/components/buttons/Spinner'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { selectHasProfileFailed } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** In the place of what would show the user's own profile as empty, or change it unseen. */
export function OwnProfileLoad({ ssoId }: { ssoId: string }) {
  const dispatch = useDispatch()
  const hasFailed = useAppSelector((state) => selectHasProfileFailed(state, ssoId))
  if (!hasFailed) return <Spinner />
  return <LoadFailure onRetry={() => void dispatch(getProfileRequest({ ssoId }))} />
}
