export const account = {
  'account.sign_up.password_input.empty_password_error': 'Veuillez saisir votre mot de passe.',
  'account.sign_up.password_input.invalid_password_error':
    'Votre mot de passe doit contenir au moins 8 caractères, dont un chiffre.',
}
