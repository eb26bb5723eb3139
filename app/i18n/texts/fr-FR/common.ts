export const common = {
  'common.actions.alerts.ok': 'OK',
  'common.actions.alerts.phone_number_verified': 'Votre numéro de téléphone a été vérifié',
  'common.exceptions.something_went_wrong': 'Une erreur s’est produite. Veuillez réessayer.',
  'common.profiles.exceptions.invalid_response_for_referral': 'Ce parrainage est introuvable.',
}
