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

/** The steps of an inquiry are about one listing. */
const recordParam = 'listingId'

export const messagesRoutes = {
  StreamMessagesStack: {
    recordParam: 'channelId',
    getComponent: lazyScreen('StreamMessagesStack'),
    options: [headerHidden],
  },

  MessageThreadsScreen: {
    getComponent: lazyScreen('MessagesScreen'),
    options: [defaults, header, title('navigation.messages_stack.title_inbox')],
  },
  MessageChatScreen: {
    recordParam: 'bookingId',
    // Counts as another record than the booking: the chat opens above the booking's forms, and closes none.
    recordPrefix: 'chat-',
    getComponent: lazyScreen('MessageChat'),
    options: [headerHidden],
  },
} satisfies ScreenRoutes

/** The steps of an inquiry to a host. Each stack that they can start from includes them. */
export const messageHostRoutes = (fromInbox = false) =>
  ({
    MessageHostEventFaqScreen: {
      recordParam,
      getComponent: lazyScreen('ListingMessageHostEventFaqScreen'),
      options: step,
    },
    MessageHostScreen: {
      recordParam,
      getComponent: lazyScreen('ListingMessageHostScreen'),
      options: step,
      initialParams: { fromInbox },
    },
    MessageHostSubmissionScreen: {
      recordParam,
      getComponent: lazyScreen('ListingMessageSubmissionScreen'),
      options: step,
      initialParams: { fromInbox },
    },
    InquiryActivitySelector: {
      recordParam,
      getComponent: lazyScreen('InquiryActivitySelector'),
      options: [...picker, title('host_messages.activity.label')],
    },
    InquiryAttendeeSelector: {
      recordParam,
      getComponent: lazyScreen('InquiryAttendeeSelector'),
      options: [...picker, title('components.attendees.title')],
    },
    InquiryBookingCalendarScreen: {
      recordParam: '_id',
      getComponent: lazyScreen('BookingCalendarScreen'),
      options: [headerHidden, modal],
    },
  }) satisfies ScreenRoutes
