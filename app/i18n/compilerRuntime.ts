import { createContext, useContext } from 'react'
import { c as useReactCache } from 'react/compiler-runtime'
import { getLanguageChanges } from './localized'

declare module 'react/compiler-runtime' {
  export function c(size: number): unknown[]
}

/** Changes with the app's language. */
export const LanguageContext = createContext(0)

const EMPTY = Symbol.for('react.memo_cache_sentinel')

/**
 * The React Compiler memoises what a component renders, including its texts: it can't know that `localized` reads
 * the language. So babel.config.js replaces React's cache with this one. When the language changes, it is cleared,
 * and the component re-renders.
 */
function useCache(size: number) {
  'use no memo'
  const cache = useReactCache(size + 1)
  // A changed context re-renders the component, even if its parents are memoised.
  useContext(LanguageContext)
  const changes = getLanguageChanges()
  if (cache[size] !== changes) {
    if (cache[size] !== EMPTY) cache.fill(EMPTY)
    cache[size] = changes
  }
  return cache
}

export { useCache as c }
