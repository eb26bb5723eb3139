export const accountEdit = {
  'account_edit.payments.credits.billing_add_text': 'Añadir dirección de facturación',
  'account_edit.payments.credits_list.header': 'Créditos',
}
