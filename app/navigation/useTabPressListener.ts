/*
 * Replaces the navigator's own reaction to a tap on a tab with a call of `Navigate`, whose target
 * depends on whether the user is signed in. The effect subscribes again when that or the tab
 * changes, so the handler never works with an old value, and it returns the unsubscribe function
 * as its cleanup.
 */
import type { BottomTabNavigationEventMap } from '@react-navigation/bottom-tabs'
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { Navigate, TabRoutes } from './navigationService'

type TabNavigation = NavigationProp<
  ParamListBase,
  string,
  undefined,
  never,
  object,
  BottomTabNavigationEventMap
>

/** A tap on these tabs returns to their first screen. */
const firstScreens = {
  [TabRoutes.Account]: 'AccountScreen',
  [TabRoutes.Boards]: 'BoardsScreen',
} as const

/** Handles taps on a tab, for the component of that tab. Signed-out users are asked to sign up. */
export function useTabPressListener(tabRoute: keyof typeof TabRoutes) {
  const navigation = useNavigation<TabNavigation>()
  const dispatch = useDispatch()
  const isAuthorized = useAppSelector(selectIsAuthorized)

  useEffect(
    () =>
      navigation.addListener('tabPress', (event) => {
        // Needed on both paths: otherwise the navigator would switch the tab as well, even for a
        // signed-out user.
        event.preventDefault()
        if (!isAuthorized) {
          dispatch(changeSource({ origin: originTypes.SignUp, action: actionTypes.SignUp }))
          Navigate('SignUpScreen')
          return
        }
        // The cast is for the compiler only; the lookup uses the actual `tabRoute`. Tabs without
        // an entry pass undefined as their params.
        const screen = tabRoute in firstScreens ? firstScreens[tabRoute as 'Account'] : undefined
        Navigate(tabRoute, screen && { screen })
      }),
    [navigation, dispatch, isAuthorized, tabRoute],
  )
}
