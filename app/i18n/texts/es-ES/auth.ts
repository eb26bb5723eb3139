export const auth = {
  'auth.exceptions.google.sign_out':
    'No hemos podido cerrar tu sesión de Google. Inténtalo de nuevo.',
}
