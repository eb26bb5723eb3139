import { useContext } from 'react'
import { BottomSheetContext } from './BottomSheetContextProvider'

/**
 * Opens, closes and moves sheets by their name: the way for every sheet that a screen draws. Its
 * functions never change. What opens a sheet otherwise says why.
 */
export const useBottomSheet = () => useContext(BottomSheetContext)
