/*
 * Wraps any price content in a button that records the press and then opens the price modal, with
 * an optional instant booking sign in front. The caller supplies both the content and the modal's
 * parameters, which are passed on unchanged.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useStore } from 'react-redux'
import { TrackPriceDetailsOpened } from 'app/analytics/searchEvents'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { InstantBookingIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { selectSearchId } from 'app/records/search/searchSelectors'
import type { RootState } from 'app/session/rootState'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import type { PriceModalParams } from './cardPrice'
import { InstantBookSign } from './InstantBookSign'

type Props = {
  isInstantBookActive?: boolean
  modalParams: PriceModalParams
  children: ReactNode
}

/** A price that opens its breakdown. */
export function PriceLink({ isInstantBookActive = false, modalParams, children }: Props) {
  // Reads the store on press, so that a new search doesn't re-render the prices.
  const { getState } = useStore<RootState>()
  // The sign sits beside the button, not in it, so it doesn't fade on press. The hit slop lets a
  // press slightly outside the text still count.
  return (
    <View
      style={styles.row}
      testID={resolveTestID(testIDs.components.listingPrice.listingPriceContainer)}
    >
      {isInstantBookActive && (
        <InstantBookSign>
          <InstantBookingIcon width={16} height={16} color={colorTokens.gray900} />
        </InstantBookSign>
      )}
      <Pressable
        role="button"
        hitSlop={10}
        onPress={() => {
          // The search ID is read at the moment of the press, so the event carries the current
          // search even if it changed after this price was rendered. Tracking runs before the
          // navigation call.
          TrackPriceDetailsOpened(selectSearchId(getState()))
          Navigate('PriceModal', modalParams)
        }}
        style={({ pressed }) => [styles.price, pressed && styles.pressed]}
      >
        {children}
      </Pressable>
    </View>
  )
}

/**
 * The button may shrink within the row, so long content wraps instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
  price: { flexShrink: 1 },
  pressed: { opacity: opacityTokens.active },
})
