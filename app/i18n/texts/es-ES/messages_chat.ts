export const messagesChat = {
  'messages_chat.attachment_picker.camera': 'Cámara',
  'messages_chat.attachment_picker.files': 'Archivos',
  'messages_chat.attachment_picker.photo_gallery': 'Galería de fotos',
  'messages_chat.attachment_picker.record_video': 'Grabar un vídeo',
  'messages_chat.attachment_picker.take_photo': 'Hacer una foto',
  'messages_chat.attachment_picker.templates': 'Plantillas',
  'messages_chat.attachment_picker_sheet.title': 'Añade algo a tu mensaje',
  'messages_chat.booking_banner.guest.invited_to_book': 'Ver oferta',
  'messages_chat.booking_banner.host.invite_guest_to_book': 'Invitar al cliente a reservar',
  'messages_chat.header.right_button_title': 'Ver anuncio',
  'messages_chat.message_text_input.contact_info_warning':
    'Puedes hablar de tus planes por teléfono, pero todas las reservas deben hacerse a través de Corvantia.',
  'messages_chat.message_text_input.placeholder': 'Escribe un mensaje...',
  'messages_chat.payment_reminder.guest':
    'No pagues nunca fuera de Corvantia. Tu reserva está protegida con pagos seguros, asistencia personalizada y resolución de conflictos.',
  'messages_chat.payment_reminder.host':
    'Todos los mensajes se supervisan. No hagas transacciones fuera de Corvantia para conservar la protección contra el fraude, la ayuda en conflictos y la protección por daños materiales.',
  'messages_chat.payment_reminder_link.host': 'Más información sobre la cobertura para anfitriones',
}
