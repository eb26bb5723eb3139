import { lazyScreen } from 'app/navigation/lazyScreen'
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
    getComponent: lazyScreen('StreamMessagesStack'),
    options: [headerHidden],
  },

  MessageThreadsScreen: {
    getComponent: lazyScreen('MessagesScreen'),
    options: [defaults, header, title('navigation.messages_stack.title_inbox')],
  },
  MessageChatScreen: {
    getComponent: lazyScreen('MessageChat'),
    options: [headerHidden],
  },
} satisfies ScreenRoutes

/** The way to a message to a host, in the stack of the tab where it starts. */
export const messageHostRoutes = (fromInbox = false) =>
  ({
    MessageHostEventFaqScreen: {
      getComponent: lazyScreen('ListingMessageHostEventFaqScreen'),
      options: step,
    },
    MessageHostScreen: {
      getComponent: lazyScreen('ListingMessageHostScreen'),
      options: step,
      initialParams: { fromInbox },
    },
    MessageHostSubmissionScreen: {
      getComponent: lazyScreen('ListingMessageSubmissionScreen'),
      options: step,
      initialParams: { fromInbox },
    },
    InquiryActivitySelector: {
      getComponent: lazyScreen('InquiryActivitySelector'),
      options: [...picker, title('host_messages.activity.label')],
    },
    InquiryAttendeeSelector: {
      getComponent: lazyScreen('InquiryAttendeeSelector'),
      options: [...picker, title('components.attendees.title')],
    },
    InquiryBookingCalendarScreen: {
      getComponent: lazyScreen('BookingCalendarScreen'),
      options: [headerHidden, modal],
    },
  }) satisfies ScreenRoutes
