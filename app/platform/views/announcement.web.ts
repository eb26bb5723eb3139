import type { ReactNode } from 'react'

/** A live region is enough. */
export const useAnnouncement = (_content: ReactNode) => {}
