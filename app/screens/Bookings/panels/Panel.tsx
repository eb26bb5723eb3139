/*
 * Provides the frame that the booking panels share, and a helper that wraps children only on a
 * condition.
 */
import type { ComponentType, PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** A framed box for a part of a booking. */
export const Panel = ({ children, testID }: PropsWithChildren<{ testID?: string }>) => (
  <View style={styles.panel} testID={testID}>
    {children}
  </View>
)

type Props = PropsWithChildren<{ condition: boolean; Wrapper: ComponentType<PropsWithChildren> }>

/**
 * When `condition` changes, React mounts the children anew, so their local state is lost.
 */
export const ConditionalWrapper = ({ condition, Wrapper, children }: Props) =>
  condition ? <Wrapper>{children}</Wrapper> : <>{children}</>

/**
 * `RsvpPanel` offsets this padding with negative margins and relies on the clipping.
 */
const styles = StyleSheet.create({
  panel: {
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.baseWhite,
    overflow: 'hidden',
  },
})
