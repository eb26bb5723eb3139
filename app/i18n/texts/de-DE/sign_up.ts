export const signUp = {
  'sign_up.auth.exceptions.auth_session_error':
    'Deine Sitzung konnte nicht wiederhergestellt werden. Bitte melde dich erneut an.',
  'sign_up.auth.exceptions.general_exception': 'Anmeldung',
  'sign_up.auth.exceptions.incorrect_combination':
    'E-Mail-Adresse und Passwort passen nicht zusammen.',
  'sign_up.auth.exceptions.something_went_wrong':
    'Etwas ist schiefgelaufen. Bitte versuche es erneut.',
}
