import { createSubject } from 'app/basics/createSubject'

/** The route that takes the place of the stepper's e-mail step. */
export const ConfirmEmailSubject$ = createSubject<'SignInScreen' | 'VerifyEmail'>()
