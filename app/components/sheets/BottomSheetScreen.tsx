import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, type ReactNode } from 'react'
import { Platform, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { windowHeight } from 'app/theme/window'

const SHOWN = 0
/** Below the bottom edge of any screen. */
const HIDDEN = 1000
/** The panel closes if it is released further down than this. */
const CLOSING_DRAG = 150
/** If the content scrolls, only the top of the panel can be dragged: its slide bar and header. */
const DRAGGED_TOP = { top: 0, height: 64 }

const slideTo = (target: number) => {
  'worklet'
  return withTiming(target, { duration: 300 })
}

type Props = {
  children: ReactNode
  hideSheet?: boolean
  hideSlideBar?: boolean
  /** The content is longer than the panel. */
  scrolls?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Runs before the route goes back. */
  onClose?: () => void
}

/** A route that is rendered as a panel over the screen below. The route is a transparent modal. */
export function BottomSheetScreen({
  children,
  hideSheet = false,
  hideSlideBar = false,
  scrolls = false,
  containerStyle,
  onClose,
}: Props) {
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const isShown = useIsFocused() && !hideSheet
  // The stack itself animates the panel when the route opens.
  const offset = useSharedValue(SHOWN)
  const shouldClose = useSharedValue(false)

  useEffect(() => {
    offset.set(slideTo(isShown ? SHOWN : HIDDEN))
  }, [isShown, offset])

  const close = () => {
    // A second tap while the panel closes would also close the screen below.
    if (!navigation.isFocused()) return
    onClose?.()
    navigation.goBack()
  }

  const drag = Gesture.Pan()
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(translationY, SHOWN))
      shouldClose.set(translationY > CLOSING_DRAG)
    })
    .onEnd(() => {
      if (shouldClose.get()) scheduleOnRN(close)
      else offset.set(slideTo(SHOWN))
    })
  if (scrolls) drag.hitSlop(DRAGGED_TOP)

  const slid = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }))

  return (
    <View style={styles.screen}>
      <Pressable
        role="button"
        aria-label={localized('common.actions.close')}
        onPress={close}
        style={styles.above}
      />
      <GestureDetector gesture={drag}>
        <Animated.View style={[styles.panel, { paddingBottom: bottom }, containerStyle, slid]}>
          {!hideSlideBar && <View style={styles.slideBar} />}
          {children}
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  // The area above the panel ends at the edges of the window: a browser would show no outline around it.
  above: { flex: 1, outlineOffset: -4 },
  panel: {
    height: windowHeight / 2,
    borderRadius: 8,
    backgroundColor: colorTokens.baseWhite,
    // A browser's window can be lower than the panel.
    ...(Platform.OS === 'web' && ({ maxHeight: '100%', overflowY: 'auto' } as object)),
  },
  slideBar: {
    alignSelf: 'center',
    width: 45,
    height: 4,
    marginTop: 10,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray400,
  },
})
