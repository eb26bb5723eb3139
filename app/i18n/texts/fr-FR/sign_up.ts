export const signUp = {
  'sign_up.auth.exceptions.apple.cannot_get_id_or_access_token':
    'Ce mode de connexion est indisponible. Veuillez réessayer.',
  'sign_up.auth.exceptions.auth_session_error':
    'Votre session n’a pas pu être rétablie. Veuillez vous reconnecter.',
  'sign_up.auth.exceptions.cannot_get_access_token':
    'Nous n’avons pas pu vous connecter avec ce compte. Veuillez réessayer.',
  'sign_up.auth.exceptions.client_token_empty':
    'La connexion à Facebook a échoué. Veuillez réessayer.',
  'sign_up.auth.exceptions.facebook_tracking':
    'Sans l’autorisation de suivi, Facebook ne peut pas vous connecter. Veuillez choisir un autre moyen.',
  'sign_up.auth.exceptions.general_exception': 'Authentification',
  'sign_up.auth.exceptions.inactive_account':
    'Votre compte est inactif. Veuillez contacter notre assistance pour le réactiver.',
  'sign_up.auth.exceptions.incorrect_combination':
    'L’adresse e-\u2060mail et le mot de passe ne correspondent pas.',
  'sign_up.auth.exceptions.incorrect_email_address': 'Saisissez une adresse e-\u2060mail valide.',
  'sign_up.auth.exceptions.should_sign_up':
    'Vous n’avez pas encore de compte, veuillez vous inscrire.',
  'sign_up.auth.exceptions.something_went_wrong': 'Une erreur s’est produite. Veuillez réessayer.',
  'sign_up.auth.exceptions.token_revoked':
    'Corvantia n’a plus accès à ce compte. Veuillez vous reconnecter.',
  'sign_up.auth.exceptions.transfer_different_team':
    'Ce compte a été transféré. Veuillez utiliser un autre mode de connexion.',
  'sign_up.auth.exceptions.unknown_error':
    'Une erreur inconnue s’est produite. Veuillez réessayer.',
  'sign_up.auth.exceptions.use_email_pw':
    'Un compte existe déjà avec cet e-\u2060mail. Veuillez vous connecter avec votre e-\u2060mail et votre mot de passe.',
  'sign_up.auth.exceptions.use_other_method':
    'Un compte existe déjà avec cet e-\u2060mail. Veuillez vous connecter avec votre compte {0}.',
  'sign_up.auth.exceptions.user_not_found':
    'Ce compte est introuvable. Veuillez utiliser un autre mode de connexion.',
}
