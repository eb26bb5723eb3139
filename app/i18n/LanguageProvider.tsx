import { useSyncExternalStore, type ReactNode } from 'react'
import { LanguageContext } from './compilerRuntime'
import { getLanguageChanges, hasTexts, onLanguageChange } from './localized'

/**
 * Draws everything below it anew when the app's language changes; the state of all of it stays.
 * Nothing is drawn before the first texts are there.
 */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const changes = useSyncExternalStore(onLanguageChange, getLanguageChanges)
  return hasTexts() && <LanguageContext value={changes}>{children}</LanguageContext>
}
