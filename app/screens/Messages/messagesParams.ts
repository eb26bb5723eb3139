import type { BookingCalendarParams } from 'app/screens/NewBooking/newBookingParams'

export type MessagesParams = {
  MessageHostScreen: { fromInbox?: boolean }
  MessageHostSubmissionScreen: { fromInbox?: boolean }
  /** Saving opens the next route; without one it leads back. */
  InquiryAttendeeSelector: { nextRoute?: string }
  InquiryBookingCalendarScreen: BookingCalendarParams
}
