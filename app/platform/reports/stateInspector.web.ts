import type { StoreEnhancer } from '@reduxjs/toolkit'

/** Browsers bring a tool of their own, which the store finds by itself. */
export const stateInspector = (): StoreEnhancer[] => []
