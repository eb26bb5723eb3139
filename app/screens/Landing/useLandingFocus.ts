/*
 * Runs the home screen's refresh work on focus: the unread count and a push trigger for everyone,
 * and the status of one introduction for signed-in users only. Saved listings are handled by a
 * separate hook, which receives the same sign-in flag.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { screenNames } from 'app/analytics/screenKeys'
import { useRefetchSavedListings } from 'app/records/boards/useRefetchSavedListings'
import { getNuxStatus, NuxExperienceNames } from 'app/screens/Account/nuxSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { getUnreadCount } from 'app/screens/Messages/messagesSlice'
import { addOSTrigger } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'

/** Refetches data each time the home screen gets the focus. */
export function useLandingFocus() {
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  useRefetchSavedListings(isAuthorized)
  // Without `useCallback` the effect would run after each render. As it is, it runs on focus, and
  // again if the sign-in state changes while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      dispatch(getUnreadCount())
      addOSTrigger('screen', screenNames.LandingScreen ?? '')
      if (!isAuthorized) return
      dispatch(
        getNuxStatus({ name: NuxExperienceNames.InboxAttachments, type: 'inboxAttachments' }),
      )
    }, [dispatch, isAuthorized]),
  )
}
