export const auth = {
  'auth.exceptions.google.sign_out': 'We couldn’t log you out of Google. Please try again.',
}
