import { createContext, use, useDeferredValue, type ReactNode } from 'react'

/** Around what is itself drawn out of sight, in small pieces: nothing of it waits once more. */
export const OffscreenContext = createContext(false)

/**
 * Draws its content right after what stands around it, in small pieces that no touch has to wait
 * for. For what takes no room of its own, such as buttons over a photo in a long list.
 */
export const Deferred = ({ children }: { children: ReactNode }) =>
  // Even the same value at first would have React draw twice.
  useDeferredValue(true, use(OffscreenContext) ? undefined : false) && children
