import type { ReactNode } from 'react'

/** Phones keep screen readers to the open screen by themselves. */
export const ScreenReach = ({ children }: { isFocused: boolean; children: ReactNode }) => children

export const SheetReach = ({ children }: { isOpen: boolean; children: ReactNode }) => children
