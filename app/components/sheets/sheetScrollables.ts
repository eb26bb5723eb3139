/** Lists that work together with the sheet around them: use these inside one. */
export {
  BottomSheetFlatList as SheetFlatList,
  BottomSheetScrollView as SheetScrollView,
} from '@gorhom/bottom-sheet'
export type { BottomSheetFlatListMethods as SheetFlatListMethods } from '@gorhom/bottom-sheet'
