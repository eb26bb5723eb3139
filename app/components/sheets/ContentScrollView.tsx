import {
  createBottomSheetScrollableComponent,
  SCROLLABLE_TYPE,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet'
import type { ComponentProps, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

type ScrollViewProps = ComponentProps<typeof Animated.ScrollView>

/** `useContentHeight` gives the sheet the height of the content. The package would also do so while the sheet closes. */
const UnmeasuredScrollView = ({
  onContentSizeChange: _measure,
  ...scrollView
}: ScrollViewProps) => <Animated.ScrollView {...scrollView} />

const PackageScrollView = createBottomSheetScrollableComponent<
  BottomSheetScrollViewMethods,
  ScrollViewProps & { focusHook: () => void }
>(SCROLLABLE_TYPE.SCROLLVIEW, UnmeasuredScrollView)

/** `useContentHeight` also tells the package whether the content scrolls. */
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
