/** Chooses the voice in which a screen reader reads the page. */
export function setDocumentLanguage(locale: string) {
  document.documentElement.lang = locale
}
