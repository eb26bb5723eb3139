/**
 * Maps dotted keys to the en-US text of the chat: the attachment picker, the booking banner, the
 * message input and the payment reminders. Each key is one flat string whose dots are ordinary
 * characters, so a value is read by the full quoted key and not by walking nested objects. Where a
 * key ends in a guest or host part, the two sides get different wording, so mixing them up shows
 * one role the other's message. The payment reminder link has host text only.
 */
export const messagesChat = {
  'messages_chat.attachment_picker.camera': 'Camera',
  'messages_chat.attachment_picker.files': 'Files',
  'messages_chat.attachment_picker.photo_gallery': 'Photo gallery',
  'messages_chat.attachment_picker.record_video': 'Record a video',
  'messages_chat.attachment_picker.take_photo': 'Take a photo',
  'messages_chat.attachment_picker.templates': 'Templates',
  'messages_chat.attachment_picker_sheet.title': 'Add to your message',
  'messages_chat.booking_banner.guest.invited_to_book': 'View offer',
  'messages_chat.booking_banner.host.invite_guest_to_book': 'Invite guest to book',
  'messages_chat.header.right_button_title': 'View listing',
  'messages_chat.message_text_input.contact_info_warning':
    'You can discuss your plans by phone, but all bookings must be made through Corvantia.',
  'messages_chat.message_text_input.placeholder': 'Write a message...',
  'messages_chat.payment_reminder.guest':
    'Never pay outside of Corvantia. Your booking is protected by secure payments, dedicated support and full dispute resolution.',
  'messages_chat.payment_reminder.host':
    'All messages are monitored. Never transact outside of Corvantia, so that you keep your fraud protection, dispute resolution support and property damage protection.',
  'messages_chat.payment_reminder_link.host': 'Learn more about host coverage',
}
