export const signIn = {
  'sign_in.auth.exceptions.use_email_pw':
    'Cette adresse e-\u2060mail est associée à un autre mode de connexion. Veuillez vous connecter avec votre e-\u2060mail et votre mot de passe.',
  'sign_in.auth.exceptions.use_other_method':
    'Cette adresse e-\u2060mail est associée à un autre mode de connexion. Veuillez vous connecter avec votre compte {0}.',
}
