import { componentTestIDs } from './componentTestIDs'
import { accountTestIDs } from './screens/accountTestIDs'
import { accountAuthorizationTestIDs } from './screens/accountAuthorizationTestIDs'
import { accountEditTestIDs } from './screens/accountEditTestIDs'
import { adminDebugTestIDs } from './screens/adminDebugTestIDs'
import { alcoholicBeveragesTestIDs } from './screens/alcoholicBeveragesTestIDs'
import { attendeeInviteTestIDs } from './screens/attendeeInviteTestIDs'
import { attendeesTestIDs } from './screens/attendeesTestIDs'
import { avAndMusicTestIDs } from './screens/avAndMusicTestIDs'
import { boardFormTestIDs } from './screens/boardFormTestIDs'
import { boardsTestIDs } from './screens/boardsTestIDs'
import { bookDetailsTestIDs } from './screens/bookDetailsTestIDs'
import { bookingAddressPanelTestIDs } from './screens/bookingAddressPanelTestIDs'
import { bookingDateTimePanelTestIDs } from './screens/bookingDateTimePanelTestIDs'
import { bookingDetailsTestIDs } from './screens/bookingDetailsTestIDs'
import { checkoutTestIDs } from './screens/checkoutTestIDs'
import { createInviteTestIDs } from './screens/createInviteTestIDs'
import { dateTimeTestIDs } from './screens/dateTimeTestIDs'
import { editBoardTestIDs } from './screens/editBoardTestIDs'
import { editListingTestIDs } from './screens/editListingTestIDs'
import { eventActivitiesTestIDs } from './screens/eventActivitiesTestIDs'
import { eventRulesTestIDs } from './screens/eventRulesTestIDs'
import { filterTestIDs } from './screens/filterTestIDs'
import { firstLaunchTestIDs } from './screens/firstLaunchTestIDs'
import { foodAndBeverageTestIDs } from './screens/foodAndBeverageTestIDs'
import { furnitureTestIDs } from './screens/furnitureTestIDs'
import { guestListScreenTestIDs } from './screens/guestListScreenTestIDs'
import { hostRulesTestIDs } from './screens/hostRulesTestIDs'
import { inboxTestIDs } from './screens/inboxTestIDs'
import { landingTestIDs } from './screens/landingTestIDs'
import { listingTestIDs } from './screens/listingTestIDs'
import { manageBookingTestIDs } from './screens/manageBookingTestIDs'
import { messageChatStreamTestIDs } from './screens/messageChatStreamTestIDs'
import { messageHostTestIDs } from './screens/messageHostTestIDs'
import { phoneVerificationTestIDs } from './screens/phoneVerificationTestIDs'
import { referralCompleteTestIDs } from './screens/referralCompleteTestIDs'
import { referralsTestIDs } from './screens/referralsTestIDs'
import { restroomsTestIDs } from './screens/restroomsTestIDs'
import { searchTestIDs } from './screens/searchTestIDs'
import { searchDateTimeTestIDs } from './screens/searchDateTimeTestIDs'
import { sendInviteTestIDs } from './screens/sendInviteTestIDs'
import { typeLocationTestIDs } from './screens/typeLocationTestIDs'
import { ugcTestIDs } from './screens/ugcTestIDs'
import { viewProfileTestIDs } from './screens/viewProfileTestIDs'

/** Every test identifier, by the place of its element. Set them through `resolveTestID`. */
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
  screens: {
    account: accountTestIDs,
    accountAuthorization: accountAuthorizationTestIDs,
    accountEdit: accountEditTestIDs,
    adminDebug: adminDebugTestIDs,
    alcoholicBeverages: alcoholicBeveragesTestIDs,
    attendeeInvite: attendeeInviteTestIDs,
    attendees: attendeesTestIDs,
    avAndMusic: avAndMusicTestIDs,
    boardForm: boardFormTestIDs,
    boards: boardsTestIDs,
    bookDetails: bookDetailsTestIDs,
    bookingAddressPanel: bookingAddressPanelTestIDs,
    bookingDateTimePanel: bookingDateTimePanelTestIDs,
    bookingDetails: bookingDetailsTestIDs,
    checkout: checkoutTestIDs,
    createInvite: createInviteTestIDs,
    dateTime: dateTimeTestIDs,
    editBoard: editBoardTestIDs,
    editListing: editListingTestIDs,
    eventActivities: eventActivitiesTestIDs,
    eventRules: eventRulesTestIDs,
    filter: filterTestIDs,
    firstLaunch: firstLaunchTestIDs,
    foodAndBeverage: foodAndBeverageTestIDs,
    furniture: furnitureTestIDs,
    guestListScreen: guestListScreenTestIDs,
    hostRules: hostRulesTestIDs,
    inbox: inboxTestIDs,
    landing: landingTestIDs,
    listing: listingTestIDs,
    manageBooking: manageBookingTestIDs,
    messageChatStream: messageChatStreamTestIDs,
    messageHost: messageHostTestIDs,
    phoneVerification: phoneVerificationTestIDs,
    referralComplete: referralCompleteTestIDs,
    referrals: referralsTestIDs,
    restrooms: restroomsTestIDs,
    search: searchTestIDs,
    searchDateTime: searchDateTimeTestIDs,
    sendInvite: sendInviteTestIDs,
    typeLocation: typeLocationTestIDs,
    ugc: ugcTestIDs,
    viewProfile: viewProfileTestIDs,
  },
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
