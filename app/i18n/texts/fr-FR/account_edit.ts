export const accountEdit = {
  'account_edit.payments.credits.billing_add_text': 'Ajouter une adresse de facturation',
  'account_edit.payments.credits_list.header': 'Crédits',
}
