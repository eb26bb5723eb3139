export const listItem = {
  'list_item.price_details.flat_rate.staff_gratuity': '{0} % de pourboire pour le personnel',
}
