export const screens = {
  'screens.create_invite.step_1.personal_note.label': 'Personal note',
  'screens.host_rules_v2.rules.title.host_rules': 'Review host rules',
  'screens.message_chat.stream.attachments_nux.availability_date':
    'Available for all new bookings made after 24/10/2024.',
  'screens.message_host.price_breakdown.title': 'Price breakdown',
  'screens.my_spaces.edit_space_nickname.description':
    'Use nicknames to help you organise your spaces. Only you will see this.',
  'screens.my_spaces.space_item.actions.enable_events': 'Enable events',
  'screens.my_spaces.space_item.actions.enable_meetings': 'Enable meetings',
  'screens.my_spaces.space_item.actions.enable_production': 'Enable production',
  'screens.search_date_time.title': 'Date selection',
  'screens.verify_identity.contact_support': 'Contact support',
  'screens.verify_identity.try_again': 'Try again',
}
