import { createContext, useState, type ReactNode } from 'react'
import { createSheetRegistry } from './sheetRegistry'

/** Without a provider, as in a test of a single component, all sheets share one registry. */
export const BottomSheetContext = createContext(createSheetRegistry())

/** Holds the registry of named sheets for the life of the app. */
export function BottomSheetContextProvider({ children }: { children?: ReactNode }) {
  const [registry] = useState(createSheetRegistry)
  return <BottomSheetContext.Provider value={registry}>{children}</BottomSheetContext.Provider>
}
