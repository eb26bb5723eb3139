import {
  forwardRef,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type Ref,
} from 'react'
import { Platform, ScrollView, View } from 'react-native'
import type * as Package from 'react-native-keyboard-controller'
import Animated from 'react-native-reanimated'
import { optional } from 'app/platform/device/optional'
import type { FieldScrollViewProps } from './fieldScrollViewProps'
import { useShownKeyboard } from './keyboard'

/** The list that scrolls to the text that is being written. Android's own one does so by itself. */
const Follower =
  Platform.OS === 'ios'
    ? optional(() => require('react-native-keyboard-controller') as typeof Package)
        ?.KeyboardAwareScrollView
    : undefined

/** Below the text that is being written: the rest of its field, and some air. */
const BELOW_TEXT = 24

type AnimatedScrollViewProps = ComponentProps<typeof Animated.ScrollView>

/** What makes room for the keyboard is around it. By these the package would do so once more. */
const ScrollViewWithoutInsets = forwardRef<Animated.ScrollView, AnimatedScrollViewProps>(
  function ScrollViewWithoutInsets({ animatedProps: _insets, ...scrollView }, ref) {
    return <Animated.ScrollView {...scrollView} ref={ref} />
  },
)

/** Keeps the text that is being written in view. */
export function FieldScrollView({ scrollRef, footer, ...scrollView }: FieldScrollViewProps) {
  const [footerHeight, setFooterHeight] = useState(0)
  const list = useRef<ScrollView & Partial<Package.KeyboardAwareScrollViewRef>>(null)
  useImperativeHandle(scrollRef, () => list.current!)
  // It has scrolled before there was room for a keyboard that grows.
  useShownKeyboard(() => list.current?.assureFocusedInputVisible?.())
  return (
    <>
      {Follower ? (
        <Follower
          ref={list as Ref<Package.KeyboardAwareScrollViewRef>}
          bottomOffset={footerHeight + BELOW_TEXT}
          disableScrollOnKeyboardHide
          ScrollViewComponent={ScrollViewWithoutInsets}
          {...scrollView}
        />
      ) : (
        <ScrollView ref={list} {...scrollView} />
      )}
      <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
        {footer}
      </View>
    </>
  )
}
