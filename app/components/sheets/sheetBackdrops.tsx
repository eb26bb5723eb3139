import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { opacityTokens } from 'app/theme/opacityTokens'
import { bottomSheetStyles, CLOSED_BOTTOM_SHEET_INDEX } from './bottomSheetStyles'

export type BackdropPressBehavior = 'close' | 'none' | 'collapse'

const createBackdrop = (
  pressBehavior: BackdropPressBehavior,
  hiddenAt = CLOSED_BOTTOM_SHEET_INDEX,
) =>
  function SheetBackdrop({ style, ...placement }: BottomSheetBackdropProps) {
    return (
      <BottomSheetBackdrop
        {...placement}
        style={[style, bottomSheetStyles.backdrop]}
        opacity={opacityTokens.active}
        appearsOnIndex={hiddenAt + 1}
        disappearsOnIndex={hiddenAt}
        pressBehavior={pressBehavior}
        // Only until the sheet opens. Otherwise the invisible backdrop of a closed sheet may catch all presses.
        enableTouchThrough
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
      />
    )
  }

/** The backdrops of sheets, by what a tap on them does. */
export const sheetBackdrops = {
  close: createBackdrop('close'),
  none: createBackdrop('none'),
  collapse: createBackdrop('collapse'),
}

/** For a sheet whose lowest snap point is a bar at the bottom of the screen: a tap lowers it to the bar. */
export const barBackdrop = createBackdrop('collapse', 0)
