import type { BookingCalendarParams } from 'app/screens/NewBooking/newBookingParams'

/** A step of the inquiry about a listing. */
type InquiryParams = { listingId: string }

export type MessagesParams = {
  MessageHostEventFaqScreen: InquiryParams
  MessageHostScreen: InquiryParams & { fromInbox?: boolean }
  MessageHostSubmissionScreen: InquiryParams & { fromInbox?: boolean }
  InquiryActivitySelector: InquiryParams
  /** Saving opens the next route; without one it leads back. */
  InquiryAttendeeSelector: InquiryParams & { nextRoute?: string }
  InquiryBookingCalendarScreen: BookingCalendarParams
}
