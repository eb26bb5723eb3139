export const signIn = {
  'sign_in.auth.exceptions.use_email_pw':
    'Este correo está asociado a otro método de acceso. Inicia sesión con tu correo electrónico y tu contraseña.',
  'sign_in.auth.exceptions.use_other_method':
    'Este correo está asociado a otro método de acceso. Inicia sesión con tu cuenta de {0}.',
}
