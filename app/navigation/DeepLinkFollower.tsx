import { useEffect, useEffectEvent, useRef } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { useSubject } from 'app/basics/useSubject'
import { LeaveAppSheetsSubject$ } from 'app/components/sheets/appSheets'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { selectIsAuthorized, selectIsSessionRevoked } from 'app/screens/Auth/authSelectors'
import { selectTosText } from 'app/screens/Auth/termsSlice'
import { openFormsKept } from 'app/services/forms/formsSlice'
import { useAppGateway } from 'app/session/appGateway'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  DeeplinkNavigationSubject$,
  handleAsyncDeepLink,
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
import { openInBoardsTab } from './openInBoardsTab'
import type { Route, RouteName } from './routeParams'

const source = 'deeplink'

/** The tabs in which a user would look for what these links open. */
const tabsOfScreens: Partial<Record<RouteName, keyof typeof TabRoutes>> = {
  StreamMessagesStack: TabRoutes.Inbox,
  MessageChatScreen: TabRoutes.Inbox,
  BookDetailsScreen: TabRoutes.Bookings,
  ManageBooking: TabRoutes.Bookings,
  EditListingScreen: TabRoutes.Account,
  NotificationSettings: TabRoutes.Account,
}

const isAskedForTerms = () =>
  navigationRef.getRootState()?.routes.some(({ name }) => name === 'TosScreen') ?? false

/** The page of a space lies in a tab: to return there would close a user's forms, which lie above the tabs. */
function stayAbove(route: Route): Route {
  const isAboveTabs = (navigationRef.getRootState()?.index ?? 0) > 0
  return route[0] === 'ListingScreen' && isAboveTabs ? ['ListingScreenMessages', route[1]] : route
}

/** Goes where the published links lead. Drawn once the navigator can move. */
export function DeepLinkFollower() {
  const dispatch = useDispatch()
  const { clearDeepLink } = useAppGateway()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  const isRefused = useAppSelector(selectIsSessionRevoked)
  const hasNewTerms = Boolean(useAppSelector(selectTosText))
  const waiting = useRef<DeepLinkMessage>({})
  const { changeReferrerSource, forceRedundantScreenAnalytic, handleFocus } = useScreenTracking()

  function leave() {
    changeReferrerSource(source)
    // A field that goes with its screen never hears that it is left.
    Keyboard.dismiss()
    dispatch(openFormsKept())
    LeaveAppSheetsSubject$.next()
  }

  function follow({ isAsync, payload, route, dispatchAction, error }: DeepLinkMessage) {
    if (error) {
      showErrorToast(localized('components.load_failure.message'))
    } else if (isAsync && payload) {
      dispatch(handleAsyncDeepLink(payload))
    } else if (route) {
      const [name] = route
      leave()
      const shown = CurrentRouteKey()
      // Whoever had nothing open, as after a reload, goes back to where the screen belongs.
      const tab = tabsOfScreens[name]
      if (isAuthorized && !navigationRef.canGoBack()) {
        if (name === 'DeepLinkBoardScreen') openInBoardsTab(isHost)
        else if (tab) Navigate(tab)
      }
      const opened = isAuthorized ? stayAbove(route) : route
      // Somebody may be filling in a form of the same booking.
      OpenRoute(opened, false)
      // Above the tabs the page of a space has a name of its own, whose views are not reported.
      if (opened[0] !== name) handleFocus(name)
      else if (CurrentRouteKey() === shown) forceRedundantScreenAnalytic(name, source)
      LinkedScreenSubject$.next(CurrentRouteKey())
      clearDeepLink()
    } else if (dispatchAction) {
      leave()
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
