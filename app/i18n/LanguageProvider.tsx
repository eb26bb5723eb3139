import { useEffect, useSyncExternalStore, type ReactNode } from 'react'
import { setDocumentLanguage } from 'app/platform/device/documentLanguage'
import { LanguageContext } from './compilerRuntime'
import { getDeviceLocale, getLanguageChanges, hasTexts, onLanguageChange } from './localized'

/**
 * Draws everything below it anew when the app's language changes; the state of all of it stays.
 * Nothing is drawn before the first texts are there.
 */
export function LanguageProvider({ children }: { children: ReactNode }) {
  const changes = useSyncExternalStore(onLanguageChange, getLanguageChanges)
  useEffect(() => setDocumentLanguage(getDeviceLocale()), [changes])
  return hasTexts() && <LanguageContext value={changes}>{children}</LanguageContext>
}
