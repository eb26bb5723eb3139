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
  // The table of a screen is read with that screen.
  screens: {
    get account() {
      return accountTestIDs
    },
    get accountAuthorization() {
      return accountAuthorizationTestIDs
    },
    get accountEdit() {
      return accountEditTestIDs
    },
    get accountPaymentsCredits() {
      return accountPaymentsCreditsTestIDs
    },
    get addActivity() {
      return addActivityTestIDs
    },
    get addCollaborators() {
      return addCollaboratorsTestIDs
    },
    get addDescription() {
      return addDescriptionTestIDs
    },
    get addLocation() {
      return addLocationTestIDs
    },
    get addOns() {
      return addOnsTestIDs
    },
    get adminDebug() {
      return adminDebugTestIDs
    },
    get alcoholicBeverages() {
      return alcoholicBeveragesTestIDs
    },
    get attendeeInvite() {
      return attendeeInviteTestIDs
    },
    get attendees() {
      return attendeesTestIDs
    },
    get avAndMusic() {
      return avAndMusicTestIDs
    },
    get billingAddress() {
      return billingAddressTestIDs
    },
    get board() {
      return boardTestIDs
    },
    get boardForm() {
      return boardFormTestIDs
    },
    get boards() {
      return boardsTestIDs
    },
    get bookDetails() {
      return bookDetailsTestIDs
    },
    get bookingAddressPanel() {
      return bookingAddressPanelTestIDs
    },
    get bookingDateTimePanel() {
      return bookingDateTimePanelTestIDs
    },
    get bookingDetails() {
      return bookingDetailsTestIDs
    },
    get bookings() {
      return bookingsTestIDs
    },
    get checkout() {
      return checkoutTestIDs
    },
    get createAddOns() {
      return createAddOnsTestIDs
    },
    get createBooking() {
      return createBookingTestIDs
    },
    get createInvite() {
      return createInviteTestIDs
    },
    get createReview() {
      return createReviewTestIDs
    },
    get dateTime() {
      return dateTimeTestIDs
    },
    get editBoard() {
      return editBoardTestIDs
    },
    get editListing() {
      return editListingTestIDs
    },
    get editListingScreen() {
      return editListingScreenTestIDs
    },
    get eventActivities() {
      return eventActivitiesTestIDs
    },
    get eventRules() {
      return eventRulesTestIDs
    },
    get filter() {
      return filterTestIDs
    },
    get firstLaunch() {
      return firstLaunchTestIDs
    },
    get foodAndBeverage() {
      return foodAndBeverageTestIDs
    },
    get furniture() {
      return furnitureTestIDs
    },
    get guestListScreen() {
      return guestListScreenTestIDs
    },
    get hostCalendar() {
      return hostCalendarTestIDs
    },
    get hostRules() {
      return hostRulesTestIDs
    },
    get imageToggle() {
      return imageToggleTestIDs
    },
    get inbox() {
      return inboxTestIDs
    },
    get landing() {
      return landingTestIDs
    },
    get listing() {
      return listingTestIDs
    },
    get manageBooking() {
      return manageBookingTestIDs
    },
    get messageChat() {
      return messageChatTestIDs
    },
    get messageChatStream() {
      return messageChatStreamTestIDs
    },
    get messageHost() {
      return messageHostTestIDs
    },
    get mySpaces() {
      return mySpacesTestIDs
    },
    get notificationCenter() {
      return notificationCenterTestIDs
    },
    get phoneVerification() {
      return phoneVerificationTestIDs
    },
    get referralComplete() {
      return referralCompleteTestIDs
    },
    get referrals() {
      return referralsTestIDs
    },
    get restrooms() {
      return restroomsTestIDs
    },
    get search() {
      return searchTestIDs
    },
    get searchDateTime() {
      return searchDateTimeTestIDs
    },
    get sendInvite() {
      return sendInviteTestIDs
    },
    get typeLocation() {
      return typeLocationTestIDs
    },
    get ugc() {
      return ugcTestIDs
    },
    get verifyYourIdentity() {
      return verifyYourIdentityTestIDs
    },
    get viewProfile() {
      return viewProfileTestIDs
    },
    get whyReporting() {
      return whyReportingTestIDs
    },
    get whyReportingCustomComment() {
      return whyReportingCustomCommentTestIDs
    },
    get whyReportingMoreDetails() {
      return whyReportingMoreDetailsTestIDs
    },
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
