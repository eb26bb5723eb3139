/**
 * Identifies the button that clears the whole calendar selection.
 */
export const createBookingTestIDs = {
  calendarClearAllButton: 'calendarClearAllBtn',
}
