export const mySpaces = {
  'my_spaces.components.listing_status.active': 'Active',
  'my_spaces.components.listing_status.cancelled': 'Annulée',
  'my_spaces.components.listing_status.draft': 'Brouillon',
  'my_spaces.components.listing_status.in_review': 'En cours d’examen',
  'my_spaces.components.listing_status.inactive': 'Inactive',
  'my_spaces.components.listing_status.not_matched': 'Inconnu',
  'my_spaces.components.listing_status.pending': 'En attente',
  'my_spaces.components.listing_status.revoked': 'Révoquée',
}
