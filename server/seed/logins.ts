import { people } from './people'

/** How somebody signs in: a password, and the ids of accounts at the providers. */
export type Login = { password?: string; google?: string; apple?: string; facebook?: string }

/** By the user's id. Priya has no password: she signs in with Google. */
export const createLogins = () =>
  new Map<string, Login>(
    people.map(({ SSOid }) => [
      SSOid,
      SSOid === 'guest-3' ? { google: 'google-priya' } : { password: 'password' },
    ]),
  )
