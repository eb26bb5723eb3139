import type { BottomSheetName } from './bottomSheetNames'
import type { SheetHandle } from './sheetHandle'

type RegisteredSheet = Pick<SheetHandle, 'expand' | 'close' | 'collapse' | 'snapToIndex'>

type SheetTable = Partial<Record<BottomSheetName, RegisteredSheet>>

/** Opens, closes and moves mounted sheets by name. A name without a sheet is ignored. */
export function createSheetRegistry() {
  const bottomSheetRefs: { current: SheetTable } = { current: {} }
  let mounted: { name: BottomSheetName; sheet: RegisteredSheet }[] = []

  /** If several sheets have the same name, it refers to the one that registered last. The others follow after it. */
  function updateRef(name: BottomSheetName) {
    bottomSheetRefs.current[name] = mounted.findLast((entry) => entry.name === name)?.sheet
  }

  const without = (sheet: RegisteredSheet) => mounted.filter((entry) => entry.sheet !== sheet)

  return {
    bottomSheetRefs,
    /** Registering a sheet again gives it priority over others with its name. */
    register(name: BottomSheetName, sheet: RegisteredSheet) {
      mounted = [...without(sheet), { name, sheet }]
      updateRef(name)
    },
    unregister(name: BottomSheetName, sheet: RegisteredSheet) {
      mounted = without(sheet)
      updateRef(name)
    },
    /** Opens the sheet to its highest snap point. */
    openBottomSheet(name: BottomSheetName, _isExpanded?: boolean) {
      bottomSheetRefs.current[name]?.expand()
    },
    /** `then` runs when the sheet has closed. Navigate or open another sheet there. */
    closeBottomSheet(name: BottomSheetName, then?: () => void) {
      const sheet = bottomSheetRefs.current[name]
      if (sheet) sheet.close(then)
      else then?.()
    },
    snapToIndexBottomSheet(name: BottomSheetName, index: number) {
      bottomSheetRefs.current[name]?.snapToIndex(index)
    },
    /** Moves the sheet to its lowest snap point. */
    collapseBottomSheet(name: BottomSheetName) {
      bottomSheetRefs.current[name]?.collapse()
    },
  }
}
