/*
 * Places the parts of a card: an image box with four corner overlays, then the text zones stacked
 * below it. Callers pass render functions, and the inner zone helper calls each one and wraps its
 * result in a positioned view only if there is something to show. The whole card is one pressable,
 * with the zones' own buttons inside it.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { listingCardTestIDs } from 'app/components/testIDs/listingCardTestIDs'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = listingCardTestIDs.listingCard

/**
 * Called during the layout's own render as a plain function, not mounted as a component, so a slot
 * must not use hooks itself.
 */
type Slot = () => ReactNode

type Props = {
  /**
   * The one required slot, since the image box is always drawn.
   */
  renderBackground: Slot
  renderZone1?: Slot
  renderZone2A?: Slot
  renderZone2B?: Slot
  renderZone3?: Slot
  renderZone3B?: Slot
  renderTLZone?: Slot
  renderTRZone?: Slot
  renderBLZone?: Slot
  renderBRZone?: Slot
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
}

/** The layout of a card. A slot that returns nothing takes no space, except for zone 1. */
export function ListingCardLayout(slots: Props) {
  // Any falsy result, such as null, false or an empty string, drops the wrapper with its margin.
  // That also keeps a bare string from landing in a View, which React Native doesn't allow. With
  // box-none the wrapper takes no touches itself: a press beside a button reaches the photo or
  // card beneath.
  const zone = (render: Slot | undefined, style: ViewStyle | undefined, testID?: string) => {
    const content = render?.()
    if (!content) return null
    return (
      <View pointerEvents="box-none" style={style} testID={testID}>
        {content}
      </View>
    )
  }

  // The corner zones come after the background because later siblings are drawn on top.
  return (
    // Not focusable: keyboards and screen readers reach the photo and the buttons inside.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={slots.onPress}
      style={slots.containerStyle}
      testID={ids.container}
    >
      <View style={styles.image} testID={ids.background}>
        {slots.renderBackground()}
        {zone(slots.renderTLZone, styles.topLeft, ids.tlZone)}
        {zone(slots.renderTRZone, styles.topRight, ids.trZone)}
        {zone(slots.renderBLZone, styles.bottomLeft, ids.blZone)}
        {zone(slots.renderBRZone, styles.bottomRight, ids.brZone)}
      </View>
      <View style={styles.zone1} testID={ids.zone1}>
        {slots.renderZone1?.()}
      </View>
      {zone(slots.renderZone2A, styles.zone2, ids.zone2A)}
      {zone(slots.renderZone2B, styles.zone2, ids.zone2B)}
      {zone(slots.renderZone3, styles.zone3, ids.zone3)}
      {zone(slots.renderZone3B, undefined)}
    </Pressable>
  )
}

/**
 * The corners are positioned against the image box, whose hidden overflow also clips the photos to
 * its rounded edge.
 */
const styles = StyleSheet.create({
  image: {
    width: '100%',
    aspectRatio: 1.25,
    borderRadius: radiusTokens.rounded4,
    overflow: 'hidden',
    // Visible until the photo has loaded.
    backgroundColor: colorTokens.gray200,
  },
  topLeft: { position: 'absolute', top: 12, left: 12 },
  topRight: { position: 'absolute', top: 12, right: 12 },
  bottomLeft: { position: 'absolute', bottom: 12, left: 12 },
  bottomRight: { position: 'absolute', bottom: 12, right: 12 },
  zone1: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  zone2: { marginTop: 4 },
  zone3: { marginTop: 8 },
})
