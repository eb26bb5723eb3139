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
  /** The conversation about a booking without a live chat. */
  MessageChatScreen: { bookingId: string }
  MessageHostEventFaqScreen: InquiryParams
  MessageHostScreen: InquiryParams & { fromInbox?: boolean }
  MessageHostSubmissionScreen: InquiryParams & { fromInbox?: boolean }
  InquiryActivitySelector: InquiryParams
  /** Opens after saving. Without it the screen goes back. */
  InquiryAttendeeSelector: InquiryParams & { nextRoute?: InquiryStep }
  InquiryBookingCalendarScreen: BookingCalendarParams
}
