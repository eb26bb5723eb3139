/*
 * Draws the bottom tab bar from the navigator's state and switches tabs on a press. The focused
 * tab's inner route picks an entry of `tabBarConfig`; an effect writes the visibility that follows
 * from it to the store, and the bar reads it back from there. Routes whose visibility a component
 * controls are left out of that effect. The stored value, the render check and the keyboard
 * together decide whether the bar slides in or out.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { CommonActions, getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { useIsKeyboardOpen } from 'app/components/layout/useIsKeyboardOpen'
import { FittedText } from 'app/components/text/FittedText'
import { onAppActive } from 'app/platform/device/appState'
import { FadeInOut } from 'app/platform/views/fading'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { getUnreadCount } from 'app/screens/Messages/messagesSlice'
import { selectShowNuxOverlay } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { MAX_FONT_SCALE } from 'app/theme/typography'
import { SlidingTabBar } from './SlidingTabBar'
import { tabBarConfig } from './tabBarConfig'
import { selectTabBarVisibility, setTabBarVisibility } from './tabBarSlice'
import { renderTabBarIcon } from './TabItem'
import { useShouldRenderScreen } from './useShouldRenderScreen'

/**
 * The navigator calls `tabBar` as a plain function, so the hooks need a component of their own.
 */
export const renderTabBar = (props: BottomTabBarProps) => <TabBar {...props} />

function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const dispatch = useDispatch()
  const shouldRender = useShouldRenderScreen()
  const isVisible = useAppSelector(selectTabBarVisibility)
  const isKeyboardOpen = useIsKeyboardOpen()
  const isDimmed = useAppSelector(selectShowNuxOverlay)
  // A tab whose nested navigator has no state yet gives no name, unless its params name a screen.
  // A route without an entry in the config counts as not hidden.
  const innerRoute = getFocusedRouteNameFromRoute(state.routes[state.index]) ?? ''
  const { isHidden, isPositionAbsolute, isControlledByComponent } = tabBarConfig[innerRoute] ?? {}

  useEffect(() => {
    // With `isControlledByComponent` the stored value stays as the previous route left it until
    // something else writes it.
    if (!isControlledByComponent) dispatch(setTabBarVisibility(!isHidden))
  }, [innerRoute, isControlledByComponent, isHidden, dispatch])

  useEffect(() => {
    // New messages may have arrived. The tab bar does this because it is mounted below every screen.
    return onAppActive((isActive) => {
      if (isActive) dispatch(getUnreadCount())
    })
  }, [dispatch])

  const { tabBarHideOnKeyboard } = descriptors[state.routes[state.index].key].options
  // The keyboard hides the bar without touching the stored value, so the bar comes back by itself
  // when the keyboard closes.
  const isShown = shouldRender && isVisible && !(tabBarHideOnKeyboard && isKeyboardOpen)

  // The bar stays rendered while it slides out, so it stops taking touches as soon as `isShown`
  // turns false. The bottom padding is 4 less than the inset but never negative: an inset of 34
  // gives 30, and 0 gives 0.
  return (
    <SlidingTabBar
      isShown={isShown}
      role="tablist"
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        styles.strip,
        { paddingBottom: Math.max(insets.bottom - 4, 0) },
        // While it slides out, the screen already fills its place.
        (isPositionAbsolute || !isShown) && styles.floating,
      ]}
    >
      {state.routes.map((route, index) => {
        const { options } = descriptors[route.key]
        const isFocused = index === state.index
        const color = isFocused
          ? (options.tabBarActiveTintColor ?? colorTokens.purple600)
          : (options.tabBarInactiveTintColor ?? colorTokens.gray600)

        // The event goes out before the focus check because a stack inside the focused tab listens
        // for it and returns to its first screen. A listener that prevents the default also stops
        // the change of tab.
        function press() {
          const event = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          })
          if (isFocused || event.defaultPrevented) return
          // Addressed to this tab navigator by its key, so that no other navigator with a route of
          // the same name takes the action.
          navigation.dispatch({
            ...CommonActions.navigate(route.name, route.params),
            target: state.key,
          })
        }

        return (
          <TouchableOpacity
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            aria-label={options.tabBarAccessibilityLabel}
            testID={options.tabBarButtonTestID}
            activeOpacity={opacityTokens.active}
            style={styles.button}
            onPress={press}
            // On a busy phone even a short tap may count as a long press, and `onPress` isn't called.
            onLongPress={() => {
              navigation.emit({ type: 'tabLongPress', target: route.key })
              press()
            }}
          >
            {renderTabBarIcon(color, route.name)}
            <FittedText
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={[options.tabBarLabelStyle, { color }]}
            >
              {String(options.tabBarLabel ?? route.name)}
            </FittedText>
          </TouchableOpacity>
        )
      })}
      <FadeInOut isShown={isDimmed} style={styles.dimming} />
    </SlidingTabBar>
  )
}

const styles = StyleSheet.create({
  strip: {
    zIndex: 1,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colorTokens.gray300,
    backgroundColor: colorTokens.baseWhite,
  },
  floating: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  button: { flex: 1, alignItems: 'center', gap: 4, paddingTop: 4 },
  dimming: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(18,18,18,0.5)' },
})
