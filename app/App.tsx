import { useEffect } from 'react'
import { LogBox, StyleSheet } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { connectAnalytics } from 'app/analytics/connectAnalytics'
import { initializeExperiment } from 'app/analytics/remoteConfig'
import { ScreenTrackingProvider } from 'app/analytics/ScreenTrackingProvider'
import { AppBlockers } from 'app/components/blockers/AppBlockers'
import { AppBoundary } from 'app/components/layout/ScreenBoundary'
import { BottomSheetContextProvider } from 'app/components/sheets/BottomSheetContextProvider'
import { configureCalendarLocales } from 'app/i18n/calendarLocales'
import { DeeplinkNavigationSubject$ } from 'app/navigation/deepLinkSubject'
import { Navigator } from 'app/navigation/Navigator'
import { SearchStack } from 'app/navigation/SearchStack'
import { TabStack } from 'app/navigation/TabStack'
import { lockPortrait } from 'app/platform/device/orientation'
import { AnalyticsProvider } from 'app/platform/reports/analyticsService'
import { DialogHost } from 'app/platform/views/dialog'
import { GestureRoot } from 'app/platform/views/gestureRoot'
import { KeyboardProvider } from 'app/platform/views/keyboard'
import { OneSignalProvider } from 'app/screens/Account/OneSignalProvider'
import { selectIsAuthorized, selectIsAuthReady } from 'app/screens/Auth/authSelectors'
import { preloadFirstPhoto } from 'app/screens/Auth/BackgroundImageCarousel'
import { GalleryGate } from 'app/screens/Gallery/GalleryGate'
import { withSession } from 'app/services/server/withSession'
import { initOneSignal } from 'app/session/push'
import { useAppSelector } from 'app/session/useAppSelector'
import { AppLaunchProvider } from 'app/store/AppLaunchProvider'
import { CustomStatsigProvider } from 'app/store/CustomStatsigProvider'
import { featureWatchers } from 'app/store/featureWatchers'
import { store } from 'app/store/store'
import { useAppFonts } from 'app/theme/useAppFonts'
import { CustomStripeProvider } from './screens/NewBooking/payment/CustomStripeProvider'

LogBox.ignoreLogs([/^Deprecation warning:/])
void initOneSignal()
connectAnalytics(
  store.getState,
  withSession(({ ssoid }) => ssoid),
)

/** A component of its own, so that its modules load only after the loader is rendered. */
const Screens = () => (
  <KeyboardProvider>
    <CustomStripeProvider>
      <BottomSheetContextProvider>
        <GalleryGate>
          <Navigator />
        </GalleryGate>
      </BottomSheetContextProvider>
    </CustomStripeProvider>
  </KeyboardProvider>
)

/**
 * With `inlineRequires` (metro.config.js) a module loads on first use. This preloads the workers of all features, and
 * the navigators with most of what renders them.
 */
const preloadModules = () => [featureWatchers, Navigator, TabStack, SearchStack]

/** Preloads them once the stored session is read: the first requests are pending then. */
function Preloader() {
  const isAuthReady = useAppSelector(selectIsAuthReady)
  const isAuthorized = useAppSelector(selectIsAuthorized)
  useEffect(() => {
    if (!isAuthReady) return
    const timer = setTimeout(preloadModules)
    return () => clearTimeout(timer)
  }, [isAuthReady])
  useEffect(() => {
    // The welcome screen of signed-out users shows it.
    if (isAuthReady && !isAuthorized) preloadFirstPhoto()
  }, [isAuthReady, isAuthorized])
  return null
}

export function App() {
  useAppFonts()
  useEffect(() => {
    // On Android the app can start again in the same process, which still has the last link of the previous start.
    DeeplinkNavigationSubject$.next({})
    void initializeExperiment()
    configureCalendarLocales()
    void lockPortrait()
  }, [])

  return (
    <GestureRoot style={styles.fill}>
      <AppBoundary>
        <Provider store={store}>
          <SafeAreaProvider>
            <AnalyticsProvider>
              <CustomStatsigProvider>
                <AppBlockers>
                  <ScreenTrackingProvider>
                    <OneSignalProvider>
                      <AppLaunchProvider>
                        <Screens />
                      </AppLaunchProvider>
                    </OneSignalProvider>
                  </ScreenTrackingProvider>
                </AppBlockers>
              </CustomStatsigProvider>
              <DialogHost />
              <Preloader />
            </AnalyticsProvider>
          </SafeAreaProvider>
        </Provider>
      </AppBoundary>
    </GestureRoot>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
