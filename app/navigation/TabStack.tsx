/*
 * Builds the bottom tab navigator from `bottomTabRoutes`, less the one tab that the user's spaces
 * rule out. While mounted, it also keeps the data behind that choice loaded: it requests the
 * spaces if nobody has yet, and has failed requests for them and for the user's own profile
 * retried. The custom bar receives its labels, colours and test IDs through the screen options set
 * here.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useCallback, useEffect } from 'react'
import { Platform } from 'react-native'
import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { ScreenBoundary } from 'app/components/layout/ScreenBoundary'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import {
  forgetSpacesRequest,
  selectAreSpacesRequested,
  selectHaveSpacesFailed,
  selectShowCalendarTab,
  getProfileSpacesRequest,
} from 'app/records/spaces/spacesSlice'
import { useRetryWithBackoff } from 'app/services/server/useRetryWithBackoff'
import { selectHasOwnProfileFailed } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { corvantiaTypography } from 'app/theme/legacyTheme'
import { bottomTabRoutes } from './bottomTabRoutes'
import { TabRoutes } from './navigationService'
import { renderTabBar } from './TabBar'
import { VisitedTab } from './VisitedTab'

const Tab = createBottomTabNavigator()

/**
 * The tint colours decide the colour of a label, so the preset's own colour is taken out of its
 * style.
 */
const { color: _color, ...labelStyle } = corvantiaTypography.Mini

const defaultTabBarOption = () => ({
  headerShown: false,
  tabBarActiveTintColor: colorTokens.purple600,
  tabBarInactiveTintColor: colorTokens.gray600,
  tabBarLabelStyle: labelStyle,
  tabBarHideOnKeyboard: Platform.OS === 'android',
})

/** The bottom tabs. Hosts with a space have a calendar in the place of the boards. */
export function TabStack() {
  const dispatch = useDispatch()
  const { changeReferrerSource } = useScreenTracking()
  const ssoId = useAppSelector(ssoIdSelector)
  // This is the tab to leave out, not the one to show: with the calendar on, Boards is dropped,
  // and otherwise Calendar. The two never appear together.
  const absentTab = useAppSelector(selectShowCalendarTab) ? TabRoutes.Boards : TabRoutes.Calendar

  // Does nothing without an `ssoId`. When the id arrives, the callback changes, so the effect
  // below runs again and can send the request then.
  const loadSpaces = useCallback(() => {
    if (ssoId) dispatch(getProfileSpacesRequest({ ssoId }))
  }, [ssoId, dispatch])
  // Those of a host may have been requested before the tabs mounted.
  const areSpacesRequested = useAppSelector(selectAreSpacesRequested)
  useEffect(() => {
    if (!areSpacesRequested) loadSpaces()
  }, [areSpacesRequested, loadSpaces])
  // The request's state lives in the store and would outlast the tabs. `void` keeps the cleanup
  // from returning the result of the dispatch.
  useEffect(() => () => void dispatch(forgetSpacesRequest()), [dispatch])
  useRetryWithBackoff(useAppSelector(selectHaveSpacesFailed), loadSpaces)
  useRetryWithBackoff(useAppSelector(selectHasOwnProfileFailed), () => {
    if (ssoId) dispatch(getProfileRequest({ ssoId }))
  })

  // The `tabPress` listener runs while the bar emits the event, before it dispatches the
  // navigation, so the referrer source has been changed by the time the new tab gains focus. It
  // also runs for a press on the tab that is already open.
  return (
    <Tab.Navigator
      tabBar={renderTabBar}
      screenOptions={defaultTabBarOption()}
      screenLayout={({ children }) => (
        <ScreenBoundary>
          <VisitedTab>{children}</VisitedTab>
        </ScreenBoundary>
      )}
    >
      {bottomTabRoutes
        .filter(({ name }) => name !== absentTab)
        .map(({ name, getComponent, label, testID, source, lazy = false }) => (
          <Tab.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            options={{
              lazy,
              tabBarLabel: localized(label),
              tabBarButtonTestID: resolveTestID(testID),
            }}
            listeners={{ tabPress: () => changeReferrerSource(source, true) }}
          />
        ))}
    </Tab.Navigator>
  )
}
