/** Chooses the voice in which a screen reader reads the page. */
export function setSpokenLanguage(locale: string) {
  document.documentElement.lang = locale
}
