import { createContext } from 'react'

/** Expands the sheet that a component is in. */
export const ExpandSheetContext = createContext(() => {})
