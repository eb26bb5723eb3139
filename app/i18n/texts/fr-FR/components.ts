export const components = {
  'components.attendees.title': 'Participants',
  'components.space_rental.subtitle.cleaning': 'Ménage',
  'components.space_rental.subtitle.estimated_total': 'Estimation du total',
  'components.space_rental.subtitle.processing': 'Frais de service',
  'components.space_rental.total': 'Total location du lieu',
  'components.space_rental.total_included': 'Location du lieu incluse',
  'components.toasts.board_deleted.title': 'tableau supprimé',
  'components.toasts.board_duplicated.title': 'dupliqué',
  'components.toasts.listing_in_boards_message.button.view': 'Vue',
}
