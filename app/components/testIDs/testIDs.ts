import { componentTestIDs } from './componentTestIDs'
import { accountTestIDs } from './screens/accountTestIDs'
import { accountAuthorizationTestIDs } from './screens/accountAuthorizationTestIDs'
import { accountEditTestIDs } from './screens/accountEditTestIDs'
import { accountPaymentsCreditsTestIDs } from './screens/accountPaymentsCreditsTestIDs'
import { addActivityTestIDs } from './screens/addActivityTestIDs'
import { addCollaboratorsTestIDs } from './screens/addCollaboratorsTestIDs'
import { addDescriptionTestIDs } from './screens/addDescriptionTestIDs'
import { addLocationTestIDs } from './screens/addLocationTestIDs'
import { addOnsTestIDs } from './screens/addOnsTestIDs'
import { adminDebugTestIDs } from './screens/adminDebugTestIDs'
import { alcoholicBeveragesTestIDs } from './screens/alcoholicBeveragesTestIDs'
import { attendeeInviteTestIDs } from './screens/attendeeInviteTestIDs'
import { attendeesTestIDs } from './screens/attendeesTestIDs'
import { avAndMusicTestIDs } from './screens/avAndMusicTestIDs'
import { billingAddressTestIDs } from './screens/billingAddressTestIDs'
import { boardTestIDs } from './screens/boardTestIDs'
import { boardFormTestIDs } from './screens/boardFormTestIDs'
import { boardsTestIDs } from './screens/boardsTestIDs'
import { bookDetailsTestIDs } from './screens/bookDetailsTestIDs'
import { bookingAddressPanelTestIDs } from './screens/bookingAddressPanelTestIDs'
import { bookingDateTimePanelTestIDs } from './screens/bookingDateTimePanelTestIDs'
import { bookingDetailsTestIDs } from './screens/bookingDetailsTestIDs'
import { bookingsTestIDs } from './screens/bookingsTestIDs'
import { checkoutTestIDs } from './screens/checkoutTestIDs'
import { createAddOnsTestIDs } from './screens/createAddOnsTestIDs'
import { createBookingTestIDs } from './screens/createBookingTestIDs'
import { createInviteTestIDs } from './screens/createInviteTestIDs'
import { createReviewTestIDs } from './screens/createReviewTestIDs'
import { dateTimeTestIDs } from './screens/dateTimeTestIDs'
import { editBoardTestIDs } from './screens/editBoardTestIDs'
import { editListingTestIDs } from './screens/editListingTestIDs'
import { editListingScreenTestIDs } from './screens/editListingScreenTestIDs'
import { eventActivitiesTestIDs } from './screens/eventActivitiesTestIDs'
import { eventRulesTestIDs } from './screens/eventRulesTestIDs'
import { filterTestIDs } from './screens/filterTestIDs'
import { firstLaunchTestIDs } from './screens/firstLaunchTestIDs'
import { foodAndBeverageTestIDs } from './screens/foodAndBeverageTestIDs'
import { furnitureTestIDs } from './screens/furnitureTestIDs'
import { guestListScreenTestIDs } from './screens/guestListScreenTestIDs'
import { hostCalendarTestIDs } from './screens/hostCalendarTestIDs'
import { hostRulesTestIDs } from './screens/hostRulesTestIDs'
import { imageToggleTestIDs } from './screens/imageToggleTestIDs'
import { inboxTestIDs } from './screens/inboxTestIDs'
import { landingTestIDs } from './screens/landingTestIDs'
import { listingTestIDs } from './screens/listingTestIDs'
import { manageBookingTestIDs } from './screens/manageBookingTestIDs'
import { messageChatTestIDs } from './screens/messageChatTestIDs'
import { messageChatStreamTestIDs } from './screens/messageChatStreamTestIDs'
import { messageHostTestIDs } from './screens/messageHostTestIDs'
import { mySpacesTestIDs } from './screens/mySpacesTestIDs'
import { notificationCenterTestIDs } from './screens/notificationCenterTestIDs'
import { phoneVerificationTestIDs } from './screens/phoneVerificationTestIDs'
import { referralCompleteTestIDs } from './screens/referralCompleteTestIDs'
import { referralsTestIDs } from './screens/referralsTestIDs'
import { restroomsTestIDs } from './screens/restroomsTestIDs'
import { searchTestIDs } from './screens/searchTestIDs'
import { searchDateTimeTestIDs } from './screens/searchDateTimeTestIDs'
import { sendInviteTestIDs } from './screens/sendInviteTestIDs'
import { typeLocationTestIDs } from './screens/typeLocationTestIDs'
import { ugcTestIDs } from './screens/ugcTestIDs'
import { verifyYourIdentityTestIDs } from './screens/verifyYourIdentityTestIDs'
import { viewProfileTestIDs } from './screens/viewProfileTestIDs'
import { whyReportingTestIDs } from './screens/whyReportingTestIDs'
import { whyReportingCustomCommentTestIDs } from './screens/whyReportingCustomCommentTestIDs'
import { whyReportingMoreDetailsTestIDs } from './screens/whyReportingMoreDetailsTestIDs'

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
    accountPaymentsCredits: accountPaymentsCreditsTestIDs,
    addActivity: addActivityTestIDs,
    addCollaborators: addCollaboratorsTestIDs,
    addDescription: addDescriptionTestIDs,
    addLocation: addLocationTestIDs,
    addOns: addOnsTestIDs,
    adminDebug: adminDebugTestIDs,
    alcoholicBeverages: alcoholicBeveragesTestIDs,
    attendeeInvite: attendeeInviteTestIDs,
    attendees: attendeesTestIDs,
    avAndMusic: avAndMusicTestIDs,
    billingAddress: billingAddressTestIDs,
    board: boardTestIDs,
    boardForm: boardFormTestIDs,
    boards: boardsTestIDs,
    bookDetails: bookDetailsTestIDs,
    bookingAddressPanel: bookingAddressPanelTestIDs,
    bookingDateTimePanel: bookingDateTimePanelTestIDs,
    bookingDetails: bookingDetailsTestIDs,
    bookings: bookingsTestIDs,
    checkout: checkoutTestIDs,
    createAddOns: createAddOnsTestIDs,
    createBooking: createBookingTestIDs,
    createInvite: createInviteTestIDs,
    createReview: createReviewTestIDs,
    dateTime: dateTimeTestIDs,
    editBoard: editBoardTestIDs,
    editListing: editListingTestIDs,
    editListingScreen: editListingScreenTestIDs,
    eventActivities: eventActivitiesTestIDs,
    eventRules: eventRulesTestIDs,
    filter: filterTestIDs,
    firstLaunch: firstLaunchTestIDs,
    foodAndBeverage: foodAndBeverageTestIDs,
    furniture: furnitureTestIDs,
    guestListScreen: guestListScreenTestIDs,
    hostCalendar: hostCalendarTestIDs,
    hostRules: hostRulesTestIDs,
    imageToggle: imageToggleTestIDs,
    inbox: inboxTestIDs,
    landing: landingTestIDs,
    listing: listingTestIDs,
    manageBooking: manageBookingTestIDs,
    messageChat: messageChatTestIDs,
    messageChatStream: messageChatStreamTestIDs,
    messageHost: messageHostTestIDs,
    mySpaces: mySpacesTestIDs,
    notificationCenter: notificationCenterTestIDs,
    phoneVerification: phoneVerificationTestIDs,
    referralComplete: referralCompleteTestIDs,
    referrals: referralsTestIDs,
    restrooms: restroomsTestIDs,
    search: searchTestIDs,
    searchDateTime: searchDateTimeTestIDs,
    sendInvite: sendInviteTestIDs,
    typeLocation: typeLocationTestIDs,
    ugc: ugcTestIDs,
    verifyYourIdentity: verifyYourIdentityTestIDs,
    viewProfile: viewProfileTestIDs,
    whyReporting: whyReportingTestIDs,
    whyReportingCustomComment: whyReportingCustomCommentTestIDs,
    whyReportingMoreDetails: whyReportingMoreDetailsTestIDs,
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
