import type { TextKey } from 'app/i18n/textKeys'

/**
 * All forms whose values are kept in the store, with the titles that name them in error toasts. "*" stands for the
 * part of the key after the record: `editor/10000/about.title`.
 */
const formTitles = {
  account: 'navigation.tab_bar.account',
  addOn: 'create_addon.title',
  billingAddress: 'account_edit.billing_form.title',
  board: 'screens.edit_board.title',
  // Also the form of a host's offer or invitation to book.
  bookingChange: 'host_calendar.text.booking',
  bufferTime: 'host_calendar.buffer_time.title',
  calendarBlock: 'host_calendar.add_event.title',
  collaborators: 'screens.add_collaborators.title',
  comment: 'screens.board.comment_board_bottom_sheet.title_placeholder',
  decline: 'manage_booking.booking_details.decline',
  editor: 'screens.edit_listing.*.title',
  eventAnswers: 'screens.listing_properties.row.about.event_faq.*.title',
  guestCancellation: 'bookings.navigation_title.guest_cancel_booking',
  hostCancellation: 'bookings.navigation_title.host_cancel_booking',
  hostMessage: 'navigation.screen_title.checkout',
  importedCalendar: 'host_calendar.sync.import_i_cal.title',
  inquiry: 'screens.listing.button.message_host',
  invitation: 'booking_panel.invite_sheet.edit_existing_invite',
  messageTemplate: 'screens.message_templates.title',
  newBoard: 'screens.create_board.title',
  nickname: 'screens.my_spaces.edit_space_nickname.title',
  offerWithdrawal: 'bookings.withdraw_offer.button',
  phone: 'screens.account_edit.confirm_phone.title',
  review: 'booking_review.sections.share_experience',
  updateWithdrawal: 'bookings.navigation_title.withdraw_update',
  withdrawal: 'bookings.navigation_title.withdraw_booking',
} as const

export type FormName = keyof typeof formTitles

/** A form and the record that it is about: `nickname/space-1`. */
export type FormKey = `${FormName}/${string}`

/** One-shot forms, such as a decision: once it is saved, later edits are discarded. */
const oneShotForms: FormName[] = [
  'bookingChange',
  'decline',
  'guestCancellation',
  'hostCancellation',
  // A correction during the import supersedes it, though (`isSuperseded`).
  'importedCalendar',
  'offerWithdrawal',
  'review',
  'updateWithdrawal',
  'withdrawal',
]

export const isOneShot = (key: FormKey) => oneShotForms.some((name) => key.startsWith(`${name}/`))

export function getFormTitle(key: FormKey) {
  const [name, , part = ''] = key.split('/')
  return formTitles[name as FormName].replace('*', part) as TextKey
}
