import { useContext } from 'react'
import { BottomSheetContext } from './BottomSheetContextProvider'

/**
 * Opens, closes and moves sheets by their name. Use it for every sheet that a screen renders. Its functions are
 * stable. The exceptions:
 *
 * - `openGenericSheet`, `openTooltipSheet` and `openBoardsSheet` open app-wide sheets, above every screen. These are
 *   mounted when they are first opened, and workers can open them too.
 * - A component moves its own sheet by a handle, since the name may belong to a sheet of another screen.
 * - `BottomSheetScreen` is a route: the back button closes it, and other screens can cover it.
 */
export const useBottomSheet = () => useContext(BottomSheetContext)
