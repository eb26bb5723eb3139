export const messagesChat = {
  'messages_chat.attachment_picker.camera': 'Kamera',
  'messages_chat.attachment_picker.files': 'Dateien',
  'messages_chat.attachment_picker.photo_gallery': 'Fotogalerie',
  'messages_chat.attachment_picker.record_video': 'Video aufnehmen',
  'messages_chat.attachment_picker.take_photo': 'Foto aufnehmen',
  'messages_chat.attachment_picker.templates': 'Vorlagen',
  'messages_chat.attachment_picker_sheet.title': 'Zu deiner Nachricht hinzufügen',
  'messages_chat.booking_banner.guest.invited_to_book': 'Angebot ansehen',
  'messages_chat.booking_banner.host.invite_guest_to_book': 'Gast zur Buchung einladen',
  'messages_chat.header.right_button_title': 'Inserat ansehen',
  'messages_chat.message_text_input.contact_info_warning':
    'Du kannst deine Pläne am Telefon besprechen, aber alle Buchungen müssen über Corvantia laufen.',
  'messages_chat.message_text_input.placeholder': 'Nachricht schreiben...',
  'messages_chat.payment_reminder.guest':
    'Bezahle niemals außerhalb von Corvantia. Deine Buchung ist durch sichere Zahlungen, persönlichen Support und umfassende Streitbeilegung geschützt.',
  'messages_chat.payment_reminder.host':
    'Alle Nachrichten werden überwacht. Wickle nichts außerhalb von Corvantia ab, damit du vor Betrug und Sachschäden geschützt bleibst und wir dir bei Streitfällen helfen können.',
  'messages_chat.payment_reminder_link.host': 'Mehr zum Schutz für Gastgeber',
}
