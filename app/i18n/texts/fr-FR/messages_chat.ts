export const messagesChat = {
  'messages_chat.attachment_picker.camera': 'Appareil photo',
  'messages_chat.attachment_picker.files': 'Fichiers',
  'messages_chat.attachment_picker.photo_gallery': 'Galerie photos',
  'messages_chat.attachment_picker.record_video': 'Filmer une vidéo',
  'messages_chat.attachment_picker.take_photo': 'Prendre une photo',
  'messages_chat.attachment_picker.templates': 'Modèles',
  'messages_chat.attachment_picker_sheet.title': 'Ajouter à votre message',
  'messages_chat.booking_banner.guest.invited_to_book': 'Voir l’offre',
  'messages_chat.booking_banner.host.invite_guest_to_book': 'Inviter le client à réserver',
  'messages_chat.header.right_button_title': 'Voir l’annonce',
  'messages_chat.message_text_input.contact_info_warning':
    'Vous pouvez discuter de votre projet par téléphone, mais toutes les réservations doivent passer par Corvantia.',
  'messages_chat.message_text_input.placeholder': 'Écrivez un message...',
  'messages_chat.payment_reminder.guest':
    'Ne payez jamais en dehors de Corvantia. Votre réservation est protégée par des paiements sécurisés, une assistance dédiée et la résolution complète des litiges.',
  'messages_chat.payment_reminder.host':
    'Tous les messages sont contrôlés. N’effectuez jamais de transaction en dehors de Corvantia afin de conserver votre protection contre la fraude et les dommages matériels, ainsi que notre aide à la résolution des litiges.',
  'messages_chat.payment_reminder_link.host': 'En savoir plus sur la protection des hôtes',
}
