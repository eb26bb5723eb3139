import { PortalProvider } from '@gorhom/portal'
import { DefaultTheme, NavigationContainer, type NavigationAction } from '@react-navigation/native'
import { Fragment, useEffect, useState } from 'react'
import { Platform, StatusBar } from 'react-native'
import { PrivacyMask } from 'app/components/layout/privacyMask'
import { GenericBottomSheetSubject$ } from 'app/components/sheets/genericSheet'
import { MountOnFirstEvent } from 'app/components/sheets/MountOnFirstEvent'
import { TooltipBottomSheetSubject$ } from 'app/components/sheets/tooltipSheet'
import { ToastHost } from 'app/components/toasts/ToastHost'
import { useLeaveWarning } from 'app/platform/links/leaveWarning'
import { NavigatorFocusScope } from 'app/platform/views/focusScope'
import { selectEndedSessions, selectIsSessionRevoked } from 'app/screens/Auth/authSelectors'
import { BoardsSheetSubject$ } from 'app/screens/Boards/BoardsSheetSubject'
import { selectHasUnsavedChanges } from 'app/services/forms/formsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { DeepLinkFollower } from './DeepLinkFollower'
import { loadScreen } from './lazyScreen'
import { ModalStack } from './ModalStack'
import { Navigate, navigationRef, SwipeBack, TabRoutes } from './navigationService'
import { PageHistory } from './PageHistory'
import { searchStackRoutes } from './searchStackRoutes'
import { SurveyLauncher } from './SurveyLauncher'

/** The background is visible for a moment below the tab bar while that slides in. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colorTokens.baseWhite },
}

/**
 * The Search tab mounts on its first visit. Until then, as after a flow that ended in another tab, no navigator
 * handles its screens, so they are opened through the tab.
 */
function openInSearchTab({ type, payload }: NavigationAction) {
  const { name, params } = { name: '', params: {}, ...payload }
  if (type !== 'NAVIGATE') return
  if (Object.hasOwn(searchStackRoutes, name)) {
    const screen = { screen: name as 'SearchScreen', params, initial: false }
    Navigate('TabStack', { screen: TabRoutes.Search, params: screen })
  } else if (__DEV__) {
    // React Navigation logs this itself only if there is no `onUnhandledAction`.
    console.error(`No open navigator lists "${name}": see rootRoutes.ts and the stacks of the tabs`)
  }
}

const loadBoardsSheet = () => loadScreen('BoardsBottomSheet')
const loadTooltipSheet = () => loadScreen('TooltipBottomSheet')
const loadGenericSheet = () => loadScreen('GenericBottomSheet')

/** The navigation container, with all screens, and the sheets and toasts above them. */
export function Navigator() {
  const [isReady, setIsReady] = useState(false)
  // Part of the sheets' key: open sheets unmount when the session ends.
  const endedSessions = useAppSelector(selectEndedSessions)
  // They also unmount when the user has to sign in again: a sheet would cover the sign-in screen.
  const isSessionRevoked = useAppSelector(selectIsSessionRevoked)

  useLeaveWarning(useAppSelector(selectHasUnsavedChanges))

  useEffect(() => {
    // The status bar is transparent, and the app is white behind it.
    if (Platform.OS === 'android') StatusBar.setBarStyle('dark-content')
  }, [])

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onUnhandledAction={openInSearchTab}
      onReady={() => setIsReady(true)}
    >
      <PortalProvider>
        <NavigatorFocusScope goBack={SwipeBack}>
          <ModalStack />
        </NavigatorFocusScope>
        <Fragment key={`${endedSessions} ${isSessionRevoked}`}>
          <MountOnFirstEvent subject={BoardsSheetSubject$} load={loadBoardsSheet} />
          <MountOnFirstEvent subject={TooltipBottomSheetSubject$} load={loadTooltipSheet} />
          <MountOnFirstEvent subject={GenericBottomSheetSubject$} load={loadGenericSheet} />
        </Fragment>
      </PortalProvider>
      <ToastHost />
      <PrivacyMask />
      {isReady && <DeepLinkFollower />}
      {isReady && <SurveyLauncher />}
      {isReady && <PageHistory />}
    </NavigationContainer>
  )
}
