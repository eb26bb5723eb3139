import { useDispatch } from 'react-redux'
import { useOnAppForeground } from 'app/navigation/useOnAppForeground'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** The user's own profile, refetched when the app returns to the foreground: another device may have changed it. */
export function useOwnProfile() {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector)
  useOnAppForeground(() => {
    if (ssoId) dispatch(getProfileRequest({ ssoId }))
  })
  return useAppSelector(profilesMeSelector)
}
