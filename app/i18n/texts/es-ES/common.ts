export const common = {
  'common.actions.alerts.ok': 'Aceptar',
  'common.actions.alerts.phone_number_verified': 'Tu número de teléfono se ha verificado',
  'common.exceptions.something_went_wrong': 'Algo ha ido mal. Inténtalo de nuevo.',
  'common.profiles.exceptions.invalid_response_for_referral':
    'No se ha encontrado esta recomendación.',
}
