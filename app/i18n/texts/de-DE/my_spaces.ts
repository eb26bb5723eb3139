export const mySpaces = {
  'my_spaces.components.listing_status.active': 'Aktiv',
  'my_spaces.components.listing_status.cancelled': 'Beendet',
  'my_spaces.components.listing_status.draft': 'Entwurf',
  'my_spaces.components.listing_status.in_review': 'In Prüfung',
  'my_spaces.components.listing_status.inactive': 'Inaktiv',
  'my_spaces.components.listing_status.not_matched': 'Unbekannt',
  'my_spaces.components.listing_status.pending': 'Ausstehend',
  'my_spaces.components.listing_status.revoked': 'Widerrufen',
}
