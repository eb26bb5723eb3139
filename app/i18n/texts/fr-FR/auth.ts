export const auth = {
  'auth.exceptions.google.sign_out':
    'Nous n’avons pas pu vous déconnecter de Google. Veuillez réessayer.',
}
