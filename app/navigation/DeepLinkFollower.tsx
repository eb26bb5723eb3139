import { useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { LeaveAppSheetsSubject$ } from 'app/components/sheets/appSheets'
import { useSubject } from 'app/services/state/useSubject'
import { selectIsAuthorized, selectIsRefused } from 'app/screens/Auth/authSelectors'
import { useAppGateway } from 'app/session/appGateway'
import { selectTosText } from 'app/session/profileSelectors'
import { handleAsyncDeepLink } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  DeeplinkNavigationSubject$,
  LinkedScreenSubject$,
  type DeepLinkMessage,
} from './deepLinkSubject'
import {
  CurrentRouteKey,
  Dispatch,
  Navigate,
  navigationRef,
  OpenRoute,
  TabRoutes,
} from './navigationService'
import type { RouteName } from './routeParams'

const source = 'deeplink'

/** The tabs in which a user would look for what these links open. */
const tabsOfScreens: Partial<Record<RouteName, keyof typeof TabRoutes>> = {
  StreamMessagesStack: TabRoutes.Inbox,
  MessageChatScreen: TabRoutes.Inbox,
  BookDetailsScreen: TabRoutes.Bookings,
  ManageBooking: TabRoutes.Bookings,
  DeepLinkBoardScreen: TabRoutes.Boards,
  EditListingScreen: TabRoutes.Account,
  NotificationSettings: TabRoutes.Account,
}

const isAskedForTerms = () =>
  navigationRef.getRootState()?.routes.some(({ name }) => name === 'TosScreen') ?? false

/** Goes where the published links lead. Drawn once the navigator can move. */
export function DeepLinkFollower() {
  const dispatch = useDispatch()
  const { clearDeepLink } = useAppGateway()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isRefused = useAppSelector(selectIsRefused)
  const hasNewTerms = Boolean(useAppSelector(selectTosText))
  const waiting = useRef<DeepLinkMessage>({})
  const { changeReferrerSource, forceRedundantScreenAnalytic } = useScreenTracking()

  function follow({ isAsync, payload, route, dispatchAction }: DeepLinkMessage) {
    if (isAsync && payload) {
      dispatch(handleAsyncDeepLink(payload))
    } else if (route) {
      const [name] = route
      changeReferrerSource(source)
      LeaveAppSheetsSubject$.next()
      const shown = CurrentRouteKey()
      // Whoever had nothing open, as after a reload, goes back to where the screen belongs.
      const tab = tabsOfScreens[name]
      if (tab && isAuthorized && !navigationRef.canGoBack()) Navigate(tab)
      // Somebody may be filling in a form of the same booking.
      OpenRoute(route, false)
      if (CurrentRouteKey() === shown) forceRedundantScreenAnalytic(name, source)
      LinkedScreenSubject$.next(CurrentRouteKey())
      clearDeepLink()
    } else if (dispatchAction) {
      changeReferrerSource(source)
      LeaveAppSheetsSubject$.next()
      Dispatch(dispatchAction)
      clearDeepLink()
    }
  }

  // Whoever is asked to sign in again answers first: leaving that screen would close all that is open.
  // So does whoever is asked to accept new terms.
  useSubject(DeeplinkNavigationSubject$, (message) => {
    if (isRefused || (hasNewTerms && isAskedForTerms())) waiting.current = message
    else follow(message)
  })
  const followWaiting = useEffectEvent(() => {
    follow(waiting.current)
    waiting.current = {}
  })
  useEffect(() => {
    if (!isRefused && !hasNewTerms) followWaiting()
  }, [isRefused, hasNewTerms])

  return null
}
