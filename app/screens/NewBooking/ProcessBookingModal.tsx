/*
 * Fades in a white cover with a loader, through a portal, so it isn't confined to the layout of
 * the component that renders it. There is no prop to open it: the parent shows it by mounting it
 * and removes it by unmounting.
 */
import { Portal } from '@gorhom/portal'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { SheetFocusScope } from 'app/platform/views/focusScope'
import { colorTokens } from 'app/theme/colorTokens'

/** Blocks the whole UI while a request that costs money is pending. */
export const ProcessBookingModal = () => (
  <Portal>
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.cover}>
      <SheetFocusScope isOpen>
        <ScreenLoader loadingText containerStyle={styles.loader} />
      </SheetFocusScope>
    </Animated.View>
  </Portal>
)

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colorTokens.baseWhite },
  loader: { opacity: 1 },
})
