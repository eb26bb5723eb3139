import { useEffect, useSyncExternalStore, type ReactNode } from 'react'
import { setDocumentLanguage } from 'app/platform/device/documentLanguage'
import { LanguageContext } from './compilerRuntime'
import { getDeviceLocale, getLanguageChanges, hasTexts, onLanguageChange } from './localized'

/**
 * Re-renders everything below it when the app's language changes, without remounting it: all state is kept.
 * Renders nothing until the first texts have loaded.
 */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const changes = useSyncExternalStore(onLanguageChange, getLanguageChanges)
  useEffect(() => setDocumentLanguage(getDeviceLocale()), [changes])
  return hasTexts() && <LanguageContext value={changes}>{children}</LanguageContext>
}
