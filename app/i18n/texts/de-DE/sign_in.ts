export const signIn = {
  'sign_in.auth.exceptions.use_email_pw':
    'Diese E-\u2060Mail-Adresse gehört zu einer anderen Anmeldemethode. Bitte melde dich mit E-\u2060Mail-Adresse und Passwort an.',
  'sign_in.auth.exceptions.use_other_method':
    'Diese E-\u2060Mail-Adresse gehört zu einer anderen Anmeldemethode. Bitte melde dich mit deinem {0}-Konto an.',
}
