/**
 * Supplies the French title, body and button label confirming that an inquiry was sent.
 */
export const toastMessages = {
  'toast_messages.success.inquiry.body': 'Merci d’avoir envoyé votre demande d’infos à cet hôte.',
  'toast_messages.success.inquiry.button': 'Terminé',
  'toast_messages.success.inquiry.title': 'Votre demande a été envoyée !',
}
