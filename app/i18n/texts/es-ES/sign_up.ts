export const signUp = {
  'sign_up.auth.exceptions.auth_session_error':
    'No hemos podido recuperar tu sesión. Vuelve a iniciar sesión.',
  'sign_up.auth.exceptions.general_exception': 'Autenticación',
  'sign_up.auth.exceptions.incorrect_combination':
    'El correo electrónico y la contraseña no coinciden.',
  'sign_up.auth.exceptions.something_went_wrong': 'Algo ha ido mal. Inténtalo de nuevo.',
}
