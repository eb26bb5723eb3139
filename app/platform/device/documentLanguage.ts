/** Screen readers on phones read an app in the phone's own language. */
export function setDocumentLanguage(_locale: string) {}
