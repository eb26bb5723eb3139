/** Phones read an app in the phone's own language. */
export function setSpokenLanguage(_locale: string) {}
