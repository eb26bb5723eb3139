import { useDeferredValue, type ReactNode } from 'react'

/**
 * Draws its content right after what stands around it, in small pieces that no touch has to wait
 * for. For what takes no room of its own, such as buttons over a photo in a long list.
 */
export const Later = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children
