import { componentTestIDs } from './componentTestIDs'
import * as screens from './screenTestIDs'

/** All test IDs, grouped by the place of their elements. Pass them through `resolveTestID`. */
export const testIDs = {
  config: {
    activities: {
      bodyShowerButton: 'bodyShowerBtn',
      meetingButton: 'meetingBtn',
      partyButton: 'partyBtn',
      photoShootButton: 'photoShootBtn',
      videoShootButton: 'videoShootBtn',
      workShopButton: 'workShopBtn',
    },
  },
  components: componentTestIDs,
  // Lazy: the table of a screen is loaded with that screen.
  screens,
  assets: {
    checkMarkCircleIcon: 'checkMarkCircleIcon',
    chevronDownIcon: 'chevronDownIcon',
    chevronLeftIcon: 'chevronLeftIcon',
    chevronRightIcon: 'chevronRightIcon',
    chevronRightSmallIcon: 'chevronRightSmallIcon',
    doneCheckMartIcon: 'doneCheckMartIcon',
    emptyMessageTextIcon: 'emptyMessageTextIcon',
    infoIcon: 'infoIcon',
    instantBookingIcon: 'instantBookingIcon',
    klarnaIcon: 'klarnaIcon',
    loaderSpinner: 'loaderSpinner',
    loaderSpinnerContainer: 'loaderSpinnerCnt',
    messageTextIcon: 'messageTextIcon',
    trashIcon: 'trashIcon',
  },
  navigator: {
    tabStack: {
      accountTab: 'accountTab',
      boardsTab: 'boardsTab',
      bookingTab: 'bookingTab',
      calendarTab: 'calendarTab',
      inboxTab: 'inboxTab',
      searchTab: 'searchTab',
    },
  },
}
