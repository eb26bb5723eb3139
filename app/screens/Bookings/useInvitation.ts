import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { FAILURE } from 'app/basics/constants'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { selectInvitation } from 'app/screens/Bookings/rsvpSelectors'
import { getRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'

/** The invitation with this public id, refetched whenever the screen is focused. */
export function useInvitation(rsvpId: string) {
  const dispatch = useDispatch()
  const { status, ...invitation } = useAppSelector((state) => selectInvitation(state, rsvpId))
  const hasFailed = status === FAILURE

  const load = useCallback(() => {
    if (rsvpId) dispatch(getRSVPRequest({ rsvpId }))
  }, [dispatch, rsvpId])
  // A user who returns from signing in may have answered it before, or be its organizer.
  useOnScreenFocus(load)
  useRetryOnReconnect(hasFailed, load)

  return { ...invitation, hasFailed, load }
}
