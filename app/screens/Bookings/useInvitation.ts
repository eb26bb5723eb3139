import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { FAILURE } from 'app/basics/constants'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { selectInvitation } from 'app/screens/Bookings/rsvpSelectors'
import { getRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'

/** The event of this public id, as the server tells it now. */
export function useInvitation(rsvpId: string) {
  const dispatch = useDispatch()
  const { status, ...invitation } = useAppSelector((state) => selectInvitation(state, rsvpId))
  const hasFailed = status === FAILURE

  const load = useCallback(() => {
    if (rsvpId) dispatch(getRSVPRequest({ rsvpId }))
  }, [dispatch, rsvpId])
  // Whoever comes back from signing in may have answered it, or be the one who invites.
  useOnScreenFocus(load)
  useRetryOnReconnect(hasFailed, load)

  return { ...invitation, hasFailed, load }
}
