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

/** Scrolls to the text that is being edited. On Android the plain ScrollView does so automatically. */
const KeyboardAwareScrollView =
  Platform.OS === 'ios'
    ? optional(() => require('react-native-keyboard-controller') as typeof Package)
        ?.KeyboardAwareScrollView
    : undefined

/** The space below the text that is being edited: the rest of its field, and a margin. */
const BELOW_TEXT = 24

type AnimatedScrollViewProps = ComponentProps<typeof Animated.ScrollView>

/** The container already makes room for the keyboard. With these props the package would do so again. */
const ScrollViewWithoutInsets = forwardRef<Animated.ScrollView, AnimatedScrollViewProps>(
  function ScrollViewWithoutInsets({ animatedProps: _insets, ...scrollView }, ref) {
    return <Animated.ScrollView {...scrollView} ref={ref} />
  },
)

/** Keeps the text that is being edited in view. */
export function FieldScrollView({ scrollRef, footer, ...scrollView }: FieldScrollViewProps) {
  const [footerHeight, setFooterHeight] = useState(0)
  const list = useRef<ScrollView & Partial<Package.KeyboardAwareScrollViewRef>>(null)
  useImperativeHandle(scrollRef, () => list.current!)
  // The list scrolls before there is room for a keyboard that grows, so it has to scroll again.
  useShownKeyboard(() => list.current?.assureFocusedInputVisible?.())
  return (
    <>
      {KeyboardAwareScrollView ? (
        <KeyboardAwareScrollView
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
