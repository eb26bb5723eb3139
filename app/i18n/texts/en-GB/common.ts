export const common = {
  'common.organization': 'Organisation',
  'common.parking_types.nearby_lot': 'Nearby car park',
}
