export const screensListingProperties = {
  'screens.listing_properties.row.about.event_faq.restrooms.title': 'Toilets',
}
