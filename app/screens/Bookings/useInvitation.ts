import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useLinkedAgain } from 'app/navigation/useLinkedAgain'
import { selectInvitation } from 'app/screens/Bookings/rsvpSelectors'
import { getRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { FAILURE, LOADING } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'

/** The event of this public id, as the server tells it now. */
export function useInvitation(rsvpId: string) {
  const dispatch = useDispatch()
  const { event, status, ...invitation } = useAppSelector((state) =>
    selectInvitation(state, rsvpId),
  )
  const hasFailed = status === FAILURE

  const load = () => {
    if (rsvpId) dispatch(getRSVPRequest({ rsvpId }))
  }
  // Whoever signs in may have answered it, or be the one who invites.
  const isSignedIn = useAppSelector(selectIsAuthorized)
  useEffect(() => {
    if (rsvpId) dispatch(getRSVPRequest({ rsvpId }))
  }, [dispatch, rsvpId, isSignedIn])
  useRetryOnReconnect(hasFailed, load)
  useLinkedAgain(load)

  return { ...invitation, event, isLoading: status === LOADING, hasFailed, load }
}
