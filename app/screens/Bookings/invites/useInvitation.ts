import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import {
  selectActiveRsvp,
  selectGetActiveRSVPStatusMeta,
  selectRsvpGuestList,
} from 'app/screens/Bookings/rsvpSelectors'
import { getRSVPRequest } from 'app/screens/Bookings/rsvpSlice'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { FAILURE } from 'app/services/values/constants'
import { useAppSelector } from 'app/session/useAppSelector'

/** Loads the event of this public id, and gives no other one that may still be held. */
export function useInvitation(rsvpId: string) {
  const dispatch = useDispatch()
  const held = useAppSelector(selectActiveRsvp)
  const guestList = useAppSelector(selectRsvpGuestList)
  const hasGuestsFailed = useAppSelector((state) => state.rsvps.getGuestList.status === FAILURE)
  const hasFailed = useAppSelector(selectGetActiveRSVPStatusMeta) === FAILURE
  const isThis = Object.keys(held).length > 0 && (!held.pid || held.pid === rsvpId)

  const load = () => void dispatch(getRSVPRequest({ rsvpId }))
  useEffect(() => {
    dispatch(getRSVPRequest({ rsvpId }))
  }, [dispatch, rsvpId])
  useRetryOnReconnect(hasFailed, load)
  // The store holds one event, and a screen above this one may have opened another.
  useRunWhileFocused(() => {
    if (!isThis) load()
  }, [held.pid ?? ''])

  return {
    invitation: isThis ? held : undefined,
    // After a failed load these are the guests of the event before.
    guestList: hasGuestsFailed ? [] : guestList,
    hasFailed,
    load,
  }
}
