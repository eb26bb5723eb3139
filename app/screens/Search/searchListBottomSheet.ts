import { createSubject } from 'app/services/state/createSubject'

/** How the map moves the results sheet that lies over it. */
export const SearchListBottomSheetSubject$ = createSubject<{ action: 'collapse' | 'close' }>()

/** Leaves only the sheet's upper band in view. */
export const collapseSearchListBottomSheet = () =>
  SearchListBottomSheetSubject$.next({ action: 'collapse' })

export const closeSearchListBottomSheet = () =>
  SearchListBottomSheetSubject$.next({ action: 'close' })
