import { createSubject } from 'app/services/state/createSubject'

/** The route that takes the place of the stepper's e-mail step. */
export const ConfirmEmailSubject$ = createSubject<'SignInScreen' | 'VerifyEmail'>()
