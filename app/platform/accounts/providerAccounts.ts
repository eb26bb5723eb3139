export type AppleAccount = {
  /** Null when the user hides it. */
  email: string | null
  idToken: string | null
  firstName: string
  lastName: string
}

export type FacebookAccount = { id: string; accessToken: string; email: string | null }

export type GoogleAccount = { id: string; email: string; firstName: string; lastName: string }

export type OneTapAccount = {
  idToken: string
  /** The e-mail address. */
  id: string
  givenName: string
  familyName: string
  photo: string
}
