import { createSubject } from 'app/basics/createSubject'

/** Emits the route that replaces the stepper's e-mail step. */
export const ConfirmEmailSubject$ = createSubject<'SignInScreen' | 'VerifyEmail'>()
