export const listItem = {
  'list_item.flat_rate.total.details': '{0}',
  'list_item.price_details.credits': '-',
  'list_item.sponsorship.title': 'space_type_tag.',
  'list_item.total.details': '{0}',
}
