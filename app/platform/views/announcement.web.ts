import type { ReactNode } from 'react'

/** In browsers a live region is enough. */
export const useAnnouncement = (_content: ReactNode) => {}
