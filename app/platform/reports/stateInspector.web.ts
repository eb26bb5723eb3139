import type { StoreEnhancer } from '@reduxjs/toolkit'

/** Browsers have Redux DevTools, which the store connects to automatically. */
export const stateInspector = (): StoreEnhancer[] => []
