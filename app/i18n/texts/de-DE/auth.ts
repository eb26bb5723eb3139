export const auth = {
  'auth.exceptions.google.sign_out':
    'Wir konnten dich nicht von Google abmelden. Bitte versuche es erneut.',
}
