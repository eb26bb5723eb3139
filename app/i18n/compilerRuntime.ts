import { createContext, useContext } from 'react'
import { c as useOwnCache } from 'react/compiler-runtime'
import { getLanguageChanges } from './localized'

declare module 'react/compiler-runtime' {
  export function c(size: number): unknown[]
}

/** Changes with the app's language. */
export const LanguageContext = createContext(0)

const EMPTY = Symbol.for('react.memo_cache_sentinel')

/**
 * The React Compiler keeps in a cache what a component made of the same values, texts among them:
 * it can't know that `localized` reads the language. babel.config.js hands it this cache in the
 * place of React's own: it is emptied, and its component drawn anew, when the language changes.
 */
function useCache(size: number) {
  'use no memo'
  const cache = useOwnCache(size + 1)
  // Whoever reads a context is drawn anew with it, however much above it stayed as it was.
  useContext(LanguageContext)
  const changes = getLanguageChanges()
  if (cache[size] !== changes) {
    if (cache[size] !== EMPTY) cache.fill(EMPTY)
    cache[size] = changes
  }
  return cache
}

export { useCache as c }
