/*
 * Builds the table of routes for the level that holds the tabs and the screens opening over them.
 * The features' route tables are first merged into one object, and a list of names then picks from
 * it, so a feature can define a route without offering it at this level. A few routes taken
 * straight from the messages and boards features are joined to the picked ones at the end. In both
 * merges a later entry silently replaces an earlier one of the same name.
 */
import { accountRoutes } from 'app/screens/Account/accountRoutes'
import { authRoutes } from 'app/screens/Auth/authRoutes'
import { boardsRootRoutes, boardsRoutes } from 'app/screens/Boards/boardsRoutes'
import { bookingReceiptRoutes } from 'app/screens/BookingReceipt/bookingReceiptRoutes'
import { bookingsRoutes } from 'app/screens/Bookings/bookingsRoutes'
import { customOfferRoutes } from 'app/screens/CustomOffer/customOfferRoutes'
import { editListingRoutes } from 'app/screens/EditListing/editListingRoutes'
import { hostCalendarRoutes } from 'app/screens/HostCalendar/hostCalendarRoutes'
import { ideasRoutes } from 'app/screens/IdeasPages/ideasRoutes'
import { listingRoutes } from 'app/screens/Listing/listingRoutes'
import { manageBookingRoutes } from 'app/screens/ManageBooking/manageBookingRoutes'
import { chatMenuRoutes } from 'app/screens/Messages/chatMenuRoutes'
import { messagesRoutes } from 'app/screens/Messages/messagesRoutes'
import { newBookingRoutes } from 'app/screens/NewBooking/newBookingRoutes'
import { searchRoutes } from 'app/screens/Search/searchRoutes'
import { surveysRoutes } from 'app/screens/Surveys/surveysRoutes'
import { updateBookingRoutes } from 'app/screens/UpdateBooking/updateBookingRoutes'
import { clippedCard, defaultScreenOptions } from './screenPresets'
import { pickRoutes, type ScreenRoutes } from './screenRoutes'

/**
 * Only a pool to choose from: a route merged here stays out of `rootRoutes` until its name is also
 * listed below. `MessageChatScreen`, for one, is not in that list and gets in by its own line at
 * the end.
 */
const routes = {
  TabStack: {
    // The `require` sits inside the function so that the tabs' module loads on the first call; an
    // import at the top would load it together with this table. When `mergePresets` merges the
    // options, `clippedCard` replaces the whole default `cardStyle`, so in a browser `overflow`
    // ends up as `clip` instead of `hidden`.
    getComponent: () => require('./TabStack').TabStack,
    options: [defaultScreenOptions, clippedCard],
  },
  ...accountRoutes,
  ...authRoutes,
  ...boardsRootRoutes,
  ...bookingReceiptRoutes,
  ...bookingsRoutes,
  ...customOfferRoutes,
  ...editListingRoutes,
  ...hostCalendarRoutes,
  ...ideasRoutes,
  ...listingRoutes,
  ...manageBookingRoutes,
  ...messagesRoutes,
  ...newBookingRoutes,
  ...searchRoutes,
  ...surveysRoutes,
  ...updateBookingRoutes,
}

/**
 * `pickRoutes` keeps this order, so `TabStack` comes first, and a React Navigation stack starts on
 * its first screen unless told otherwise. `openInBoardsTab` and `resetSearchTab` also refer to the
 * tabs by that name, so it can't change here alone. A name that `routes` lacks does not compile.
 */
const screens = pickRoutes(routes, [
  'TabStack',
  'StreamMessagesStack',
  'AccountHelpScreen',
  'ReferralCompleteScreen',
  'FilterScreen',
  'KeywordSearchScreen',
  'DeepLinkBoardScreen',
  'DeepLinkBoardsScreen',
  'ViewCollaboratorsScreen',
  'ShareBoardScreen',
  'CreateBoardScreen',
  'EditBoardScreen',
  'AddActivityScreen',
  'AddActivityDateScreen',
  'AddDescriptionScreen',
  'AddLocationScreen',
  'AddCollaboratorsScreen',
  'SearchDateTimeScreen',
  'BlockTimeDateTimeScreen',
  'ImageToggle',
  'FirstLaunchScreen',
  'GuestListScreen',
  'AttendeeInviteScreen',
  'RulesScreen',

  'ManageBooking',
  'CancellationDetails',
  'WithdrawBooking',
  'WithdrawOffer',
  'BookingDetails',
  'DeclineRequestForm',
  'GuestCancelBooking',
  'HostCancelBooking',
  'CorvantiaCredit',
  'ManagePayments',
  'UpdatePayment',
  'SettlePayment',
  'CalendarUpdatedModal',

  'BookingCalendarScreen',
  'CheckoutScreen',
  'BookingDetailsScreen',
  'AddOnsScreen',
  'HostRulesScreen',
  'IdentityVerificationScreen',
  'SelectActivityScreen',
  'ReferralsScreen',
  'SelectBillingScreen',
  'PaymentMethodSelectionScreen',

  'AccountEditScreen',
  'SignUpScreen',
  'SignInScreen',
  'ConfirmEmail',
  'VerifyEmail',
  'ConfirmName',
  'ConfirmAvatar',
  'ConfirmPhone',
  'VerifyPhone',
  'ConfirmProfession',
  'AccountPaymentsCreditsScreen',
  'AddNewCreditCardScreen',
  'NotificationSettings',
  'BillingFormScreen',
  'CreateReviewScreen',
  'LanguageSelectScreen',
  'RNWebView',
  'GuestUpdateBooking',
  'CustomOfferStack',
  'SurveyBottomSheetScreen',
  'TypeFormModal',
  'TosScreen',
  'EditListingScreen',
  'AccountEditVerifyPhone',
  'AccountEditConfirmPhone',
  'ConfirmPhoneScreen',
  'VerifyPhoneScreen',
  'ContactSupportScreen',
  'EventFaqTooltip',
  'PriceModal',
  'EventFaqModal',
  'IdeasBookingSelectionScreen',
  'IdeasPhotoSelectionScreen',
  'IdeasPhotoSubmissionScreen',
  'ConfirmAvailabilityScreen',
])

/** The tabs, and all that opens above them. */
export const rootRoutes = {
  ...screens,
  // The tabs have these routes, too. Opened there, they would close the screen above the tabs that leads to them: a
  // booking or its form, or the board of which this one is a copy.
  MessageChatScreen: messagesRoutes.MessageChatScreen,
  ...chatMenuRoutes,
  BoardScreen: boardsRoutes.BoardScreen,
  BoardsScreen: boardsRoutes.BoardsScreen,
} satisfies ScreenRoutes
