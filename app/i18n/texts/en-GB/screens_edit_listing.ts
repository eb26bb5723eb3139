export const screensEditListing = {
  'screens.edit_listing.about.event_faq.activities.prohibited.bachelor_party':
    'Hen and stag parties',
  'screens.edit_listing.about.event_faq.activities.prohibited.holiday_party':
    'Festival or holiday party (Halloween, Mardi Gras, New Year’s Eve)',
  'screens.edit_listing.about.event_faq.restrooms.ada.label': 'Accessible toilets',
  'screens.edit_listing.about.event_faq.restrooms.amount.tooltip':
    'Number of toilets (including cubicles) available for guests during their booking.',
  'screens.edit_listing.about.event_faq.restrooms.facilities.title': 'Toilets and facilities',
  'screens.edit_listing.about.event_faq.restrooms.on_site.label': 'Toilets on-site',
  'screens.edit_listing.about.production_faq.sound.section_subTitle':
    'For example, noise from neighbours, busy streets, or humming from appliances etc.',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.elevator.title':
    'Lift',
  'screens.edit_listing.about.production_faq.space_access.checkbox.space_accessed.freight_elevator.title':
    'Freight lift',
  'screens.edit_listing.about.size.input_title.sqm': 'Square metres',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.building':
    'Building access information (door buzzers, key codes, suite or flat numbers)',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.description.example':
    'We are on the corner of Pine Street and Mill Lane, opposite the post office. Press buzzer 12 and ask for Sam. Take the lift to the 3rd floor, flat 302.',
  'screens.edit_listing.help.info_for_guests.arrival_instructions.stair': 'Stair or lift access',
  'screens.edit_listing.info_for_guests.parking.nearby_lot': 'Nearby car park',
  'screens.edit_listing.pricing.calendar_pricing.label.everyday': 'Every day',
}
