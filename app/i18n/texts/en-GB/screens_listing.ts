export const screensListing = {
  'screens.listing.add_ons.sub_title': 'Customise your booking with add-ons from your host.',
  'screens.listing.amenities.freight_elevators': 'Freight lifts',
  'screens.listing.amenities.public_transportation': 'Public transport',
  'screens.listing.amenities.restrooms': 'Toilets',
  'screens.listing.cleaning_types.cdc_guidelines':
    '• Cleaning that follows public health guidelines',
  'screens.listing.cleaning_types.hand_sanitizer': '• Hand sanitiser',
  'screens.listing.cleaning_types.six_foot_markers': '• Markers two metres apart',
  'screens.listing.covid_cleaning_regular.body3': '• Rubbish is removed after each booking',
  'screens.listing.covid_cleaning_regular.body4': '• Soap or hand sanitiser is available',
  'screens.listing.host_rules.general_rules': 'General rules',
  'screens.listing.host_rules.title': 'Host rules',
  'screens.listing.space_access_content.elevator': 'Lift',
  'screens.listing.space_access_content.freight_elevator': 'Freight lift',
  'screens.listing.space_access_content.ground_floor': 'Ground floor',
}
