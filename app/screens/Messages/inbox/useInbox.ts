/*
 * Gives the inbox screen its actions and ties its side effects to focus. While the screen is in
 * use by a signed-in user it runs the polling and the calendar check; a visitor is sent to the
 * sign-up or to the search instead. Fetched threads do not pass through the returned object: the
 * actions dispatch to the store, and the screen reads the result with selectors.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { useStore } from 'react-redux'
import { screenNames } from 'app/analytics/screenKeys'
import { MSG_TYPE_PRIORITY, MSG_TYPE_REGULAR } from 'app/basics/constants'
import { Navigate, TabRoutes } from 'app/navigation/navigationService'
import { useLinkedAgain } from 'app/navigation/useLinkedAgain'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { useGate } from 'app/platform/experiments/useExperiments'
import { useOneSignal } from 'app/screens/Account/OneSignalProvider'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { checkCalendarConfirmation } from 'app/screens/HostCalendar/calendarAvailabilitySlice'
import {
  selectHasMoreThreads,
  selectHasPageFailed,
  selectIsFirstLoadMessages,
  selectIsPaginationLoading,
} from 'app/screens/Messages/messagesSelectors'
import { getMessageThreads, getUnreadCount } from 'app/screens/Messages/messagesSlice'
import { startInboxPolling, stopInboxPolling } from 'app/screens/Messages/pollingWorkers'
import { addOSTrigger } from 'app/session/push'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Polls the inbox while it is open, and asks a visitor to sign up. */
export function useInbox() {
  // The store itself is taken, so that `onEndReached` can read the state at the moment of the call
  // without subscribing this hook to it.
  const { dispatch, getState } = useStore<RootState>()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isFirstLoad = useAppSelector(selectIsFirstLoadMessages)
  const ssoId = useAppSelector(ssoIdSelector) ?? ''
  const hasAvailabilityCheck = useGate('host_confirm_availability_modal')
  const { checkNotificationPermissions } = useOneSignal()

  // Refetches the unread count along with both kinds of threads, as the priority and the regular
  // ones are requested separately.
  const reload = () => {
    dispatch(getUnreadCount())
    dispatch(getMessageThreads({ type: MSG_TYPE_PRIORITY, full: true }))
    dispatch(getMessageThreads({ type: MSG_TYPE_REGULAR, full: true }))
  }
  const loadNextPage = () => dispatch(getMessageThreads({ type: MSG_TYPE_REGULAR, nextPage: true }))

  // A ref, since changing it must not cause a render. For a visitor it flips on each focus: the
  // first opens the sign-up and sets true, the second goes to the search and sets false, the third
  // offers the sign-up again.
  const hasOfferedSignUp = useRef(false)
  useFocusEffect(
    useCallback(() => {
      addOSTrigger('screen', screenNames.MessageThreadsScreen ?? '')
      if (isAuthorized) return
      // A visitor who comes back without an account leaves the inbox, or each step back would open the sign-up again.
      if (hasOfferedSignUp.current) Navigate(TabRoutes.Search)
      else Navigate('SignUpScreen', { resetOnBack: true })
      hasOfferedSignUp.current = !hasOfferedSignUp.current
    }, [isAuthorized]),
  )

  // Falsy both for a visitor and for a user whose id is not there yet, so polling waits for both.
  // As a dependency below, a change of user stops the old polling and starts it anew.
  const userId = isAuthorized && ssoId
  useOnScreenFocus(
    useCallback(() => {
      if (!userId) return
      dispatch(startInboxPolling())
      return () => void dispatch(stopInboxPolling())
    }, [userId, dispatch]),
  )

  // Kept apart from polling, so that a change of the gate repeats this check without restarting
  // the workers.
  useFocusEffect(
    useCallback(() => {
      if (hasAvailabilityCheck && ssoId) dispatch(checkCalendarConfirmation({ ssoId }))
    }, [hasAvailabilityCheck, ssoId, dispatch]),
  )

  // Clears the flag, so that the next focus offers a visitor the sign-up and does not lead to the
  // search.
  useLinkedAgain(() => {
    hasOfferedSignUp.current = false
  })

  // The effect event calls the latest function without being a dependency. The effect thus runs on
  // mount and when `isFirstLoad` changes, and asks only once that is false.
  const askForNotifications = useEffectEvent(checkNotificationPermissions)
  useEffect(() => {
    if (!isFirstLoad) askForNotifications()
  }, [isFirstLoad])

  return {
    isAuthorized,
    reload,
    loadNextPage,
    onEndReached() {
      const state = getState()
      // The list calls `onEndReached` only once: a pending poll must not block the next page.
      if (!selectHasMoreThreads(state) || selectIsPaginationLoading(state)) return
      // A failed page is retried by the user, or on reconnect.
      if (!selectHasPageFailed(state)) loadNextPage()
    },
  }
}
