/** The ways to sign in and to sign up. */
export const AuthProvider = {
  Apple: 'apple',
  Google: 'google',
  Facebook: 'facebook',
  Email: 'email',
} as const
export type AuthProviderName = (typeof AuthProvider)[keyof typeof AuthProvider]
