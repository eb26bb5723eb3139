export const mySpaces = {
  'my_spaces.components.listing_status.active': 'Activo',
  'my_spaces.components.listing_status.cancelled': 'Cancelado',
  'my_spaces.components.listing_status.draft': 'Borrador',
  'my_spaces.components.listing_status.in_review': 'En revisión',
  'my_spaces.components.listing_status.inactive': 'Inactivo',
  'my_spaces.components.listing_status.not_matched': 'Desconocido',
  'my_spaces.components.listing_status.pending': 'Pendiente',
  'my_spaces.components.listing_status.revoked': 'Revocado',
}
