export const signUp = {
  'sign_up.auth.exceptions.apple.cannot_get_id_or_access_token':
    'No hemos podido conectar con este método de acceso. Inténtalo de nuevo.',
  'sign_up.auth.exceptions.auth_session_error':
    'No hemos podido recuperar tu sesión. Vuelve a iniciar sesión.',
  'sign_up.auth.exceptions.cannot_get_access_token':
    'No hemos podido iniciar sesión con esta cuenta. Inténtalo de nuevo.',
  'sign_up.auth.exceptions.client_token_empty':
    'No hemos podido conectar con Facebook. Inténtalo de nuevo.',
  'sign_up.auth.exceptions.facebook_tracking':
    'Sin permiso de rastreo, Facebook no puede iniciar tu sesión. Elige otra forma de entrar.',
  'sign_up.auth.exceptions.general_exception': 'Autenticación',
  'sign_up.auth.exceptions.inactive_account':
    'Tu cuenta está inactiva. Contacta con nuestro equipo de soporte para reactivarla.',
  'sign_up.auth.exceptions.incorrect_combination':
    'El correo electrónico y la contraseña no coinciden.',
  'sign_up.auth.exceptions.incorrect_email_address': 'Introduce un correo electrónico válido.',
  'sign_up.auth.exceptions.should_sign_up': 'No tienes una cuenta con nosotros. Regístrate.',
  'sign_up.auth.exceptions.something_went_wrong': 'Algo ha ido mal. Inténtalo de nuevo.',
  'sign_up.auth.exceptions.token_revoked':
    'Corvantia ya no tiene acceso a esta cuenta. Vuelve a iniciar sesión.',
  'sign_up.auth.exceptions.transfer_different_team':
    'Esta cuenta se ha transferido. Usa otro método de acceso.',
  'sign_up.auth.exceptions.unknown_error':
    'Se ha producido un error desconocido. Inténtalo de nuevo.',
  'sign_up.auth.exceptions.use_email_pw':
    'Este correo ya tiene una cuenta. Inicia sesión con tu correo electrónico y tu contraseña.',
  'sign_up.auth.exceptions.use_other_method':
    'Este correo ya tiene una cuenta. Inicia sesión con tu cuenta de {0}.',
  'sign_up.auth.exceptions.user_not_found':
    'No hemos encontrado esta cuenta. Usa otro método de acceso.',
}
