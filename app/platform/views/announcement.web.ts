import type { ReactNode } from 'react'

// In browsers a live region is enough.

export const useAnnouncement = (_content: ReactNode) => {}

export const useChangeAnnouncement = (_text: string | undefined) => {}

export const useArrivalAnnouncement = (_messages: { id: string; text: string }[]) => {}
