export const signUp = {
  'sign_up.auth.exceptions.auth_session_error':
    'Votre session n’a pas pu être rétablie. Veuillez vous reconnecter.',
  'sign_up.auth.exceptions.general_exception': 'Authentification',
  'sign_up.auth.exceptions.incorrect_combination':
    'L’adresse e-mail et le mot de passe ne correspondent pas.',
  'sign_up.auth.exceptions.something_went_wrong': 'Une erreur s’est produite. Veuillez réessayer.',
}
