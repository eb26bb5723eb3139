/** Sets the page's `lang`, by which screen readers choose their voice. */
export function setDocumentLanguage(locale: string) {
  document.documentElement.lang = locale
}
