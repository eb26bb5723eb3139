import { createSubject } from 'app/basics/createSubject'

type SignUpRoute =
  | 'SignInScreen'
  | 'VerifyEmail'
  | 'ConfirmEmail'
  | 'ConfirmName'
  | 'ConfirmProfession'

/** Emits the route that replaces the sign-up screen; null if the user is signed in to an existing account instead. */
export const SignUpSubject$ = createSubject<SignUpRoute | null>()
