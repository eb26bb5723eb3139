import { NavigationContext, useIsFocused } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { use, useEffect, useEffectEvent, useRef, type PropsWithChildren } from 'react'
import { StatusBar } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { PressShield } from 'app/components/layout/PressShield'
import { ScreenBoundary } from 'app/components/layout/ScreenBoundary'
import { ScreenFocusScope } from 'app/platform/views/focusScope'
import { mergePresets, modalSlide, type ScreenPreset } from './screenPresets'
import type { ScreenRoute, ScreenRoutes } from './screenRoutes'
import { stackRouter } from './stackRouter'
import { OnceVisited, useShouldRenderStack } from './VisitedTab'

const Stack = createStackNavigator()

/** React Navigation's `getId` for a route: returns the id of the record that the screen shows. */
function createGetId({ recordParam, recordPrefix = '' }: ScreenRoute) {
  if (!recordParam) return undefined
  return ({ params }: { params?: object }) => {
    const given = params as Record<string, string | undefined> | undefined
    const id = [recordParam].flat().flatMap((name) => given?.[name] ?? [])[0]
    return id && recordPrefix + id
  }
}

type Props = {
  /** The first one is the initial route. */
  routes: ScreenRoutes
  /** Defaults for the options of every route. */
  options?: ScreenPreset[]
  /** Reports each route that gains focus as a screen view. */
  isTracked?: boolean
}

type OpenScreenProps = PropsWithChildren<{ isCard: boolean; isDimmed: boolean }>

function OpenScreen({ isCard, isDimmed, children }: OpenScreenProps) {
  const isFocused = useIsFocused()
  const insets = useSafeAreaInsets()
  return (
    <ScreenFocusScope isFocused={isFocused}>
      {/* On phones the status bar is black behind a card that dims the screen below. */}
      {isCard && isDimmed && isFocused && <StatusBar barStyle="light-content" />}
      {/* A card begins below the status bar. */}
      <SafeAreaInsetsContext value={isCard ? { ...insets, top: 0 } : insets}>
        <OnceVisited>{children}</OnceVisited>
      </SafeAreaInsetsContext>
    </ScreenFocusScope>
  )
}

/** Rendered in a stack: calls back once the stack has mounted and received its focus events. */
function AfterMount({ call }: { call: () => void }) {
  const callLatest = useEffectEvent(call)
  useEffect(() => queueMicrotask(() => callLatest()), [])
  return null
}

/** Renders a table of routes as a stack navigator. */
export function RouteStack({ routes, options = [], isTracked = true }: Props) {
  const { handleFocus } = useScreenTracking()
  const parentNavigation = use(NavigationContext)
  const hasHadFocus = useRef(false)
  function reportFocus({ name }: { name: string }) {
    hasHadFocus.current = true
    if (isTracked) handleFocus(name)
  }
  if (!useShouldRenderStack()) return null
  return (
    <Stack.Navigator
      UNSTABLE_router={stackRouter}
      screenOptions={mergePresets(options)}
      layout={({ state, children }) => (
        <>
          {children}
          <PressShield inFront={state.routes[state.index].key} depth={state.index} />
          <AfterMount
            call={() => {
              // A stack whose code had to be fetched first has missed the focus event.
              if (!hasHadFocus.current && parentNavigation?.isFocused()) {
                reportFocus(state.routes[state.index])
              }
            }}
          />
        </>
      )}
      screenLayout={({ options, navigation, route, children }) => (
        <OpenScreen
          isCard={
            options.cardStyleInterpolator === modalSlide.cardStyleInterpolator &&
            // The first one fills the screen.
            navigation.getState().routes[0].key !== route.key
          }
          isDimmed={
            options.cardOverlayEnabled !== false && options.presentation !== 'transparentModal'
          }
        >
          {/* Inside `OpenScreen`, so that the buttons of the error screen are inert while it has no focus. */}
          <ScreenBoundary>
            {routes[route.name].layout?.({ route, children }) ?? children}
          </ScreenBoundary>
        </OpenScreen>
      )}
      screenListeners={({ route }) => ({
        focus: () => reportFocus(route),
      })}
    >
      {Object.entries(routes).map(([name, route]) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={route.getComponent}
          options={mergePresets(route.options ?? [])}
          initialParams={route.initialParams}
          getId={createGetId(route)}
        />
      ))}
    </Stack.Navigator>
  )
}
