export const account = {
  'account.sign_up.password_input.empty_password_error': 'Introduce tu contraseña.',
  'account.sign_up.password_input.invalid_password_error':
    'La contraseña debe tener al menos 8 caracteres e incluir un número.',
}
