import { createSubject } from 'app/basics/createSubject'

type SignUpRoute =
  | 'SignInScreen'
  | 'VerifyEmail'
  | 'ConfirmEmail'
  | 'ConfirmName'
  | 'ConfirmProfession'

/** The route that takes the sign-up screen's place; null when the user had an account after all. */
export const SignUpSubject$ = createSubject<SignUpRoute | null>()
