import { useDispatch } from 'react-redux'
import { Spinner } from 'app/components/buttons/Spinner'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { selectHasProfileFailed } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'

/** Shown until the user's own profile has loaded: a form would show it as empty, and could overwrite it. */
export function OwnProfilePlaceholder({ ssoId }: { ssoId: string }) {
  const dispatch = useDispatch()
  const hasFailed = useAppSelector((state) => selectHasProfileFailed(state, ssoId))
  if (!hasFailed) return <Spinner />
  return <LoadFailure onRetry={() => void dispatch(getProfileRequest({ ssoId }))} />
}
