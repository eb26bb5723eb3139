export const common = {
  'common.actions.alerts.ok': 'OK',
  'common.actions.alerts.phone_number_verified': 'Deine Telefonnummer wurde bestätigt',
  'common.exceptions.something_went_wrong': 'Etwas ist schiefgelaufen. Bitte versuche es erneut.',
  'common.host_responds_within.hour': 'innerhalb von {0} Stunde',
  'common.host_responds_within.hours': 'innerhalb von {0} Stunden',
  'common.profiles.exceptions.invalid_response_for_referral':
    'Diese Empfehlung wurde nicht gefunden.',
}
