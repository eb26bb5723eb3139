import { object, required, string } from 'app/basics/schema'

/** A token that a link contains, stored until it can be sent with an account. */
export type ExpiringToken = { token: string; expiration: Date }

const LIFETIME = 30 * 24 * 3600 * 1000

export const createExpiringToken = (token: string): ExpiringToken => ({
  token,
  expiration: new Date(Date.now() + LIFETIME),
})

const storedToken = object({ token: required(string()), expiration: required(string()) })

/** Undefined if there is none, or if it has expired. */
export function parseExpiringToken(stored: unknown): ExpiringToken | undefined {
  const { token, expiration } = storedToken(stored) ?? {}
  const end = new Date(expiration ?? 0)
  return token && end.getTime() > Date.now() ? { token, expiration: end } : undefined
}
