export const signIn = {
  'sign_in.auth.exceptions.use_email_pw':
    'This email is associated with a different login method. Please login using your email and password.',
  'sign_in.auth.exceptions.use_other_method':
    'This email is associated with a different login method. Please login using your {0} account.',
}
