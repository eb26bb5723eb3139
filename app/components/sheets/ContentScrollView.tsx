import {
  createBottomSheetScrollableComponent,
  SCROLLABLE_TYPE,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet'
import type { ComponentProps, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { type AnimatedRef } from 'react-native-reanimated'
import { useScrolledContent } from './sheetPackageState'

type ScrollViewProps = ComponentProps<typeof Animated.ScrollView>
type ScrollerProps = ScrollViewProps & { ref: AnimatedRef<Animated.ScrollView> }

/**
 * Is turned off unless the content is too high. Then it takes no drags, and on an iPhone a tap on the status bar still
 * scrolls the screen below.
 */
function ScrollerIfNeeded({
  ref,
  style,
  onContentSizeChange: _resizeSheet,
  ...props
}: ScrollerProps) {
  const { maxHeight, setHeight } = useScrolledContent(ref)
  const scrolls = maxHeight !== null
  return (
    <Animated.ScrollView
      {...props}
      ref={ref}
      // `useContentHeight` resizes the sheet. The package would also do so while the sheet closes.
      onContentSizeChange={(_width, height) => setHeight(height)}
      scrollEnabled={scrolls}
      scrollsToTop={scrolls}
      style={[style, scrolls && { maxHeight }]}
    />
  )
}

const PackageScrollView = createBottomSheetScrollableComponent<
  BottomSheetScrollViewMethods,
  ScrollViewProps & { focusHook: () => void }
>(SCROLLABLE_TYPE.SCROLLVIEW, ScrollerIfNeeded)

/** `useScrolledContent` tells the package whether the content scrolls. */
const leaveState = () => {}

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode }

/** Scrolls the content of a sheet that is higher than the screen. Other sheets are dragged as if it was not there. */
export const ContentScrollView = (props: Props) => (
  <PackageScrollView
    {...props}
    focusHook={leaveState}
    bounces={false}
    keyboardDismissMode="none"
    keyboardShouldPersistTaps="always"
  />
)
