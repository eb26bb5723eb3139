import type { BottomSheetName } from './bottomSheetNames'
import type { SheetHandle } from './sheetHandle'

type RegisteredSheet = Pick<SheetHandle, 'expand' | 'close' | 'collapse' | 'snapToIndex'>

type SheetTable = Partial<Record<BottomSheetName, RegisteredSheet>>

/** Reaches mounted sheets by name. A name without a sheet does nothing. */
export function createSheetRegistry() {
  const bottomSheetRefs: { current: SheetTable } = { current: {} }
  let mounted: { name: BottomSheetName; sheet: RegisteredSheet }[] = []

  /** Of several sheets of one name the latest to register holds it; the others wait behind it. */
  function setHolder(name: BottomSheetName) {
    bottomSheetRefs.current[name] = mounted.findLast((entry) => entry.name === name)?.sheet
  }

  const without = (sheet: RegisteredSheet) => mounted.filter((entry) => entry.sheet !== sheet)

  return {
    bottomSheetRefs,
    /** Registering again puts the sheet before others of its name. */
    register(name: BottomSheetName, sheet: RegisteredSheet) {
      mounted = [...without(sheet), { name, sheet }]
      setHolder(name)
    },
    unregister(name: BottomSheetName, sheet: RegisteredSheet) {
      mounted = without(sheet)
      setHolder(name)
    },
    /** Opens the sheet to its highest point. */
    openBottomSheet(name: BottomSheetName, _isExpanded?: boolean) {
      bottomSheetRefs.current[name]?.expand()
    },
    /** `then` runs when the sheet is out of sight: the moment to navigate or to open another one. */
    closeBottomSheet(name: BottomSheetName, then?: () => void) {
      const sheet = bottomSheetRefs.current[name]
      if (sheet) sheet.close(then)
      else then?.()
    },
    snapToIndexBottomSheet(name: BottomSheetName, index: number) {
      bottomSheetRefs.current[name]?.snapToIndex(index)
    },
    /** Moves the sheet to its lowest point. */
    collapseBottomSheet(name: BottomSheetName) {
      bottomSheetRefs.current[name]?.collapse()
    },
  }
}
