import { useEffect, useEffectEvent, useRef } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { useSubject } from 'app/basics/useSubject'
import { CloseAppSheetsSubject$ } from 'app/components/sheets/appSheets'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { selectIsAuthorized, selectIsSessionRevoked } from 'app/screens/Auth/authSelectors'
import { selectTosText } from 'app/screens/Auth/termsSlice'
import { openFormsInterrupted } from 'app/services/forms/formsSlice'
import { useAppGateway } from 'app/session/appGateway'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import {
  DeeplinkNavigationSubject$,
  handleAsyncDeepLink,
  LinkedScreenSubject$,
  LinkSettledSubject$,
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

/** The tab that opens below a linked screen if nothing else is open. */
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

/**
 * ListingScreen is nested in the Search tab: navigating there would close the screens above the tabs, and the forms
 * in them. While such screens are open, this returns ListingScreenMessages, the same page's route above the tabs.
 */
function toRouteAboveTabs(route: Route): Route {
  const isAboveTabs = (navigationRef.getRootState()?.index ?? 0) > 0
  return route[0] === 'ListingScreen' && isAboveTabs ? ['ListingScreenMessages', route[1]] : route
}

/** Follows the links published on `DeeplinkNavigationSubject$`. Mounts once the navigation container is ready. */
export function DeepLinkFollower() {
  const dispatch = useDispatch()
  const { clearDeepLink } = useAppGateway()
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  const isSessionRevoked = useAppSelector(selectIsSessionRevoked)
  const hasNewTerms = Boolean(useAppSelector(selectTosText))
  const waiting = useRef<DeepLinkMessage>({})
  const { changeReferrerSource, forceRedundantScreenAnalytic, handleFocus } = useScreenTracking()

  function leave() {
    changeReferrerSource(source)
    // Blurs the focused field: one that unmounts with its screen gets no blur event.
    Keyboard.dismiss()
    dispatch(openFormsInterrupted())
    CloseAppSheetsSubject$.next()
  }

  function follow({ isAsync, payload, route, dispatchAction, error, message }: DeepLinkMessage) {
    if (error) {
      showErrorToast(message ?? localized('components.load_failure.message'))
    } else if (isAsync && payload) {
      dispatch(handleAsyncDeepLink(payload))
    } else if (isAuthorized && route?.[0] === 'SignUpScreen') {
      // Only the link of a referral leads to the sign-up.
      NotifyUser(localized('referrals.new_users_only'), 'warning')
      clearDeepLink()
    } else if (route) {
      const [name] = route
      leave()
      const shown = CurrentRouteKey()
      // With nothing else open, as after a reload, Back leads to the tab to which the screen belongs.
      const tab = tabsOfScreens[name]
      if (isAuthorized && !navigationRef.canGoBack()) {
        if (name === 'DeepLinkBoardScreen') openInBoardsTab(isHost)
        else if (tab) Navigate(tab)
      }
      const opened = isAuthorized ? toRouteAboveTabs(route) : route
      // Keeps the open screens of the same booking: the user may be filling in a form there.
      OpenRoute(opened, false)
      // Above the tabs the listing has another route name, whose screen views aren't reported.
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

  // Links wait while the user is asked to sign in again, since leaving that screen would close all open screens.
  // They also wait while the user is asked to accept new terms.
  useSubject(DeeplinkNavigationSubject$, (message) => {
    if (isSessionRevoked || (hasNewTerms && isAskedForTerms())) {
      waiting.current = message
      LinkSettledSubject$.next()
    } else follow(message)
  })
  const followWaiting = useEffectEvent(() => {
    follow(waiting.current)
    waiting.current = {}
  })
  useEffect(() => {
    if (!isSessionRevoked && !hasNewTerms) followWaiting()
  }, [isSessionRevoked, hasNewTerms])

  return null
}
