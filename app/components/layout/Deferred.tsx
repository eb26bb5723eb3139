import { createContext, use, useDeferredValue, type ReactNode } from 'react'

/** True inside a tree that is itself rendered off-screen, in small steps: nothing in it defers again. */
export const OffscreenContext = createContext(false)

/**
 * Renders its children right after the content around them, in a deferred render that touches can interrupt. For
 * children that don't affect the layout, such as buttons over a photo in a long list.
 */
export const Deferred = ({ children }: { children: ReactNode }) =>
  // With an initial value, even an equal one, React would render twice.
  useDeferredValue(true, use(OffscreenContext) ? undefined : false) && children
