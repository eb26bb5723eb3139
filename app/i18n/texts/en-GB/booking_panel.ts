export const bookingPanel = {
  'booking_panel.button.booking_details': 'Booking details',
  'booking_panel.button.invite_guest': 'Invite guests',
  'booking_panel.completed_guest.message_host': 'Message host',
  'booking_panel.completed_host.message_guest': 'Message guest',
  'booking_panel.upcoming_guest.message_host': 'Message host',
  'booking_panel.upcoming_host.message_guest': 'Message guest',
}
