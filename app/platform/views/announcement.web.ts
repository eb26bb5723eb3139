import type { ReactNode } from 'react'

/** Screen readers announce what changes in an element with these props. */
export const liveRegion = { 'aria-live': 'polite' } as const

// A live region is enough.

export const useAnnouncement = (_content: ReactNode) => {}

export const useChangeAnnouncement = (_text: string) => {}

export const useArrivalAnnouncement = (_messages: { id: string; text: string }[]) => {}
