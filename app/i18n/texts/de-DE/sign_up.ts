export const signUp = {
  'sign_up.auth.exceptions.apple.cannot_get_id_or_access_token':
    'Wir konnten diese Anmeldemethode nicht erreichen. Bitte versuche es erneut.',
  'sign_up.auth.exceptions.auth_session_error':
    'Deine Sitzung konnte nicht wiederhergestellt werden. Bitte melde dich erneut an.',
  'sign_up.auth.exceptions.cannot_get_access_token':
    'Wir konnten dich mit diesem Konto nicht anmelden. Bitte versuche es erneut.',
  'sign_up.auth.exceptions.client_token_empty':
    'Wir konnten keine Verbindung zu Facebook herstellen. Bitte versuche es erneut.',
  'sign_up.auth.exceptions.facebook_tracking':
    'Ohne die Erlaubnis zum Tracking kann Facebook dich nicht anmelden. Bitte wähle einen anderen Weg.',
  'sign_up.auth.exceptions.general_exception': 'Anmeldung',
  'sign_up.auth.exceptions.inactive_account':
    'Dein Konto ist inaktiv. Bitte kontaktiere unser Support-Team, um es zu reaktivieren.',
  'sign_up.auth.exceptions.incorrect_combination':
    'E-\u2060Mail-Adresse und Passwort passen nicht zusammen.',
  'sign_up.auth.exceptions.incorrect_email_address': 'Gib eine gültige E-\u2060Mail-Adresse ein.',
  'sign_up.auth.exceptions.should_sign_up':
    'Du hast noch kein Konto bei uns. Bitte registriere dich.',
  'sign_up.auth.exceptions.something_went_wrong':
    'Etwas ist schiefgelaufen. Bitte versuche es erneut.',
  'sign_up.auth.exceptions.token_revoked':
    'Corvantia hat keinen Zugriff mehr auf dieses Konto. Bitte melde dich erneut an.',
  'sign_up.auth.exceptions.transfer_different_team':
    'Dieses Konto wurde übertragen. Bitte verwende eine andere Anmeldemethode.',
  'sign_up.auth.exceptions.unknown_error':
    'Ein unbekannter Fehler ist aufgetreten. Bitte versuche es erneut.',
  'sign_up.auth.exceptions.use_email_pw':
    'Für diese E-\u2060Mail-Adresse gibt es schon ein Konto. Bitte melde dich mit E-\u2060Mail-Adresse und Passwort an.',
  'sign_up.auth.exceptions.use_other_method':
    'Für diese E-\u2060Mail-Adresse gibt es schon ein Konto. Bitte melde dich mit deinem {0}-Konto an.',
  'sign_up.auth.exceptions.user_not_found':
    'Wir konnten dieses Konto nicht finden. Bitte verwende eine andere Anmeldemethode.',
}
