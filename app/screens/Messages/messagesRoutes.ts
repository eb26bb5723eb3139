import {
  defaultScreenOptions as defaults,
  emptyTitle,
  header,
  headerHidden,
  modal,
  modalSlide,
  overlay,
  title,
} from 'app/navigation/screenPresets'
import type { ScreenRoutes } from 'app/navigation/screenRoutes'

const step = [defaults, header, emptyTitle]
const picker = [defaults, header, modalSlide, overlay]

export const messagesRoutes = {
  StreamMessagesStack: {
    getComponent: () => require('./chat/StreamMessagesStack').StreamMessagesStack,
    options: [headerHidden],
  },

  MessageThreadsScreen: {
    getComponent: () => require('./inbox/MessagesScreen').MessagesScreen,
    options: [defaults, header, title('navigation.messages_stack.title_inbox')],
  },
  MessageChatScreen: {
    getComponent: () => require('./chat/MessageChat').MessageChat,
    options: [headerHidden],
  },
} satisfies ScreenRoutes

/** The way to a message to a host, in the stack of the tab where it starts. */
export const messageHostRoutes = (fromInbox = false) =>
  ({
    MessageHostEventFaqScreen: {
      getComponent: () =>
        require('./inquiry/ListingMessageHostEventFaqScreen').ListingMessageHostEventFaqScreen,
      options: step,
    },
    MessageHostScreen: {
      getComponent: () => require('./inquiry/ListingMessageHostScreen').ListingMessageHostScreen,
      options: step,
      initialParams: { fromInbox },
    },
    MessageHostSubmissionScreen: {
      getComponent: () =>
        require('./inquiry/ListingMessageSubmissionScreen').ListingMessageSubmissionScreen,
      options: step,
      initialParams: { fromInbox },
    },
    InquiryActivitySelector: {
      getComponent: () => require('./inquiry/InquiryActivitySelector').InquiryActivitySelector,
      options: [...picker, title('host_messages.activity.label')],
    },
    InquiryAttendeeSelector: {
      getComponent: () => require('./inquiry/InquiryAttendeeSelector').InquiryAttendeeSelector,
      options: [...picker, title('components.attendees.title')],
    },
    InquiryBookingCalendarScreen: {
      getComponent: () =>
        require('app/screens/NewBooking/BookingCalendarScreen').BookingCalendarScreen,
      options: [headerHidden, modal],
    },
  }) satisfies ScreenRoutes
