import { people } from './people'

/** The credentials of a user: any of these passwords, and the account ids at the sign-in providers. */
export type Login = { passwords?: string[]; google?: string; apple?: string; facebook?: string }

/** The second one is from the time before passwords needed a digit: older scripts sign in with it. */
const passwords = ['password1', 'password']

/** By the user's id. Priya has no password: she signs in with Google. */
export const createLogins = () =>
  new Map<string, Login>(
    people.map(({ SSOid }) => [
      SSOid,
      SSOid === 'guest-3' ? { google: 'google-priya' } : { passwords },
    ]),
  )
