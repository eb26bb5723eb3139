/** Every form whose words are kept, with the text that names it to somebody who has left it. */
export const formTitles = {
  account: 'navigation.tab_bar.account',
  calendarBlock: 'host_calendar.add_event.title',
  guestCancellation: 'bookings.navigation_title.guest_cancel_booking',
  hostCancellation: 'bookings.navigation_title.host_cancel_booking',
  nickname: 'screens.my_spaces.edit_space_nickname.title',
} as const

export type FormName = keyof typeof formTitles

/** A form and the record that it is about: `nickname/space-1`. */
export type FormKey = `${FormName}/${string}`

export const getFormTitle = (key: FormKey) => formTitles[key.split('/')[0] as FormName]
