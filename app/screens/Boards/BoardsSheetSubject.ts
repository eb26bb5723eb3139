import { createSubject } from 'app/basics/createSubject'
import { BottomSheetNames, type BottomSheetName } from 'app/components/sheets/bottomSheetNames'

/** Moves the sheet with that name to one of its snap points. */
export const BoardsSheetSubject$ = createSubject<{ id: BottomSheetName; index: number }>()

/** Opens the sheet with the user's boards, above every screen. */
export const openBoardsSheet = () =>
  BoardsSheetSubject$.next({ id: BottomSheetNames.Boards, index: 0 })
