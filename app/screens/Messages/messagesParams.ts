import type { BookingCalendarParams, InquiryStep } from 'app/screens/NewBooking/newBookingParams'

/** A step of the inquiry about a listing. */
type InquiryParams = { listingId: string }

export type MessagesParams = {
  MessageThreadsScreen: undefined
  /** The live chat of a booking. */
  StreamMessagesStack: {
    channelId: string
    screen: 'MessageChatStreamScreen'
    params: { bookingId: string }
  }
  /** The conversation that the server keeps. */
  MessageChatScreen: { bookingId: string }
  MessageHostEventFaqScreen: InquiryParams
  MessageHostScreen: InquiryParams & { fromInbox?: boolean }
  MessageHostSubmissionScreen: InquiryParams & { fromInbox?: boolean }
  InquiryActivitySelector: InquiryParams
  /** Saving opens the next route; without one it leads back. */
  InquiryAttendeeSelector: InquiryParams & { nextRoute?: InquiryStep }
  InquiryBookingCalendarScreen: BookingCalendarParams
}
