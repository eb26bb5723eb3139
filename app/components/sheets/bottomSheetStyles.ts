/*
 * Holds the look that sheets share. Styles that never change are created once, and those that
 * depend on an inset, a hidden indicator or the header's layout are functions. Both kinds are
 * merged into one object, so callers must call some members and use others as they are.
 */
import { StyleSheet } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/** The snap index of a closed sheet. */
export const CLOSED_BOTTOM_SHEET_INDEX = -1

/** The space below a sheet's content or list. */
export const resolvePaddingBottom = (bottomInset = 0) => (bottomInset === 0 ? 24 : bottomInset + 16)

const fixed = StyleSheet.create({
  bottomSheet: {
    shadowColor: colorTokens.gray600,
    shadowOffset: { width: 0, height: 12 },
    shadowOpacity: 0.6,
    shadowRadius: 16,
    elevation: 12,
    backgroundColor: colorTokens.baseWhite,
  },
  roundedTopCorners: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  roundedTopCornersLarge: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  // Not `display: none`: the sheet waits for the height of its handle, which would never be measured.
  noHandle: { height: 0, paddingVertical: 0, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 12,
    paddingTop: 12,
    paddingBottom: 20,
  },
  title: typography.headline2M,
  backdrop: { backgroundColor: colorTokens.gray900, opacity: opacityTokens.active },
})

export const bottomSheetStyles = {
  ...fixed,
  // An inset of 34 gives a bottom padding of 50; an inset of 0 or none gives 24.
  container: (bottomInset?: number) => ({
    minHeight: 158,
    paddingHorizontal: 16,
    paddingBottom: resolvePaddingBottom(bottomInset),
  }),
  // A hidden indicator only turns transparent. It keeps its 48 by 4 box, so the handle's height
  // stays the same.
  indicator: (isHidden = false) => ({
    width: 48,
    height: 4,
    borderRadius: radiusTokens.rounded2,
    backgroundColor: isHidden ? 'transparent' : colorTokens.gray400,
  }),
  // Spreading `false` adds nothing. `as const` keeps the literal type, since a plain `string`
  // wouldn't fit `alignItems`.
  closeButton: (fillsHeader = false) => ({
    alignItems: 'flex-end' as const,
    ...(fillsHeader && { flex: 1 }),
  }),
}
