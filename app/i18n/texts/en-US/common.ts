export const common = {
  'common.actions.alerts.ok': 'OK',
  'common.actions.alerts.phone_number_verified': 'Your phone number has been verified',
  'common.exceptions.something_went_wrong': 'Something went wrong. Please try again.',
  'common.parking_types.free_on_premise': 'Stationnement gratuit sur place',
  'common.parking_types.free_street': 'Stationnement gratuit dans la rue',
  'common.parking_types.metered_street': 'Stationnement payant dans la rue',
  'common.parking_types.nearby_lot': 'Parking à proximité',
  'common.parking_types.paid_on_premise': 'Stationnement payant sur place',
  'common.parking_types.valet': 'Voiturier',
  'common.profiles.exceptions.invalid_response_for_referral': 'This referral could not be found.',
}
