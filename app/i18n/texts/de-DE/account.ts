export const account = {
  'account.sign_up.password_input.empty_password_error': 'Bitte gib dein Passwort ein.',
  'account.sign_up.password_input.invalid_password_error':
    'Dein Passwort muss mindestens 8 Zeichen lang sein und eine Zahl enthalten.',
}
