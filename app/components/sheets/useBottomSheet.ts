import { useContext } from 'react'
import { BottomSheetContext } from './BottomSheetContextProvider'

/** Opens, closes and moves mounted sheets by name. Its functions never change. */
export const useBottomSheet = () => useContext(BottomSheetContext)
