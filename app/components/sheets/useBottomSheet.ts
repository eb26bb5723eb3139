import { useContext } from 'react'
import { BottomSheetContext } from './BottomSheetContextProvider'

/**
 * Opens, closes and moves sheets by their name: the way for every sheet that a screen draws. Its
 * functions never change. What else opens a sheet has a reason:
 *
 * - `openGenericSheet`, `openTooltipSheet` and `openBoardsSheet` show theirs above every screen. They
 *   are drawn at their first opening, and workers open them too.
 * - A component moves the sheet that it draws itself by a handle, since another screen may hold the name.
 * - `BottomSheetScreen` is a route, which Back closes and other screens cover.
 */
export const useBottomSheet = () => useContext(BottomSheetContext)
