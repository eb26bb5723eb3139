/*
 * Reads and clears one flag in the store, so shades in different parents appear together and a tap
 * on one removes them all.
 */
import { Pressable, StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useDispatch } from 'react-redux'
import { setShadowOverlay } from 'app/screens/Account/nuxSlice'
import { selectShowNuxOverlay } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'

/** An overlay that dims its parent while the upload tip is shown. A tap on it closes the tip. */
export function NuxShade() {
  const dispatch = useDispatch()
  if (!useAppSelector(selectShowNuxOverlay)) return null
  // Kept from screen readers and the tab order, as the tip has a button of its own to close it.
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={StyleSheet.absoluteFill}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => dispatch(setShadowOverlay(false))}
        style={styles.shade}
      />
    </Animated.View>
  )
}

/**
 * The dimming is on the inner view, because the fades animate the opacity of the outer one.
 */
const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colorTokens.gray900,
    opacity: opacityTokens.inactive,
  },
})
