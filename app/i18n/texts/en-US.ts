import { account } from './en-US/account'
import { accountEdit } from './en-US/account_edit'
import { accountEditScreen } from './en-US/account_edit_screen'
import { accountPayments } from './en-US/account_payments'
import { app } from './en-US/app'
import { appComponent } from './en-US/app_component'
import { attendeeInvite } from './en-US/attendee_invite'
import { auth } from './en-US/auth'
import { banners } from './en-US/banners'
import { booking } from './en-US/booking'
import { bookingDetails } from './en-US/booking_details'
import { bookingPanel } from './en-US/booking_panel'
import { bookingReview } from './en-US/booking_review'
import { bookingStatuses } from './en-US/booking_statuses'
import { bookings } from './en-US/bookings'
import { calendar } from './en-US/calendar'
import { calendarSync } from './en-US/calendar_sync'
import { checkoutScreen } from './en-US/checkout_screen'
import { common } from './en-US/common'
import { complete } from './en-US/complete'
import { component } from './en-US/component'
import { components } from './en-US/components'
import { controls } from './en-US/controls'
import { createAddon } from './en-US/create_addon'
import { dateTime } from './en-US/date_time'
import { eventDetails } from './en-US/event_details'
import { favoritesScreen } from './en-US/favorites_screen'
import { filter } from './en-US/filter'
import { firstLaunch } from './en-US/first_launch'
import { formPlaceholders } from './en-US/form_placeholders'
import { general } from './en-US/general'
import { guestList } from './en-US/guest_list'
import { hostCalendar } from './en-US/host_calendar'
import { hostMessages } from './en-US/host_messages'
import { ideasPages } from './en-US/ideas_pages'
import { imageToggleScreen } from './en-US/image_toggle_screen'
import { inbox } from './en-US/inbox'
import { inboxIdCancelBooking } from './en-US/inbox_id_cancel_booking'
import { landing } from './en-US/landing'
import { languages } from './en-US/languages'
import { languagesScreen } from './en-US/languages_screen'
import { listItem } from './en-US/list_item'
import { listToggle } from './en-US/list_toggle'
import { maintenanceModal } from './en-US/maintenance_modal'
import { manageBooking } from './en-US/manage_booking'
import { messagesChat } from './en-US/messages_chat'
import { messagesThread } from './en-US/messages_thread'
import { mySpaces } from './en-US/my_spaces'
import { navigation } from './en-US/navigation'
import { notificationCenterScreen } from './en-US/notification_center_screen'
import { profile } from './en-US/profile'
import { profileScreen } from './en-US/profile_screen'
import { referrals } from './en-US/referrals'
import { referralsConfirm } from './en-US/referrals_confirm'
import { referralsScreen } from './en-US/referrals_screen'
import { rules } from './en-US/rules'
import { screens } from './en-US/screens'
import { screensCheckout } from './en-US/screens_checkout'
import { screensEditListing } from './en-US/screens_edit_listing'
import { screensListing } from './en-US/screens_listing'
import { screensListingProperties } from './en-US/screens_listing_properties'
import { searchScreen } from './en-US/search_screen'
import { selectBillingScreen } from './en-US/select_billing_screen'
import { services } from './en-US/services'
import { signIn } from './en-US/sign_in'
import { signUp } from './en-US/sign_up'
import { signUpStepper } from './en-US/sign_up_stepper'
import { spaceTypeTag } from './en-US/space_type_tag'
import { spoken } from './en-US/spoken'
import { stripePaymentError } from './en-US/stripe_payment_error'
import { toastMessages } from './en-US/toast_messages'
import { typeLocation } from './en-US/type_location'
import { utils } from './en-US/utils'
import { viewProfileDetails } from './en-US/view_profile_details'
import { viewProfileScreen } from './en-US/view_profile_screen'

/** Every text by its key; the other languages fall back on these. */
export const texts = {
  ...account,
  ...accountEdit,
  ...accountEditScreen,
  ...accountPayments,
  ...app,
  ...appComponent,
  ...attendeeInvite,
  ...auth,
  ...banners,
  ...booking,
  ...bookingDetails,
  ...bookingPanel,
  ...bookingReview,
  ...bookingStatuses,
  ...bookings,
  ...calendar,
  ...calendarSync,
  ...checkoutScreen,
  ...common,
  ...complete,
  ...component,
  ...components,
  ...controls,
  ...createAddon,
  ...dateTime,
  ...eventDetails,
  ...favoritesScreen,
  ...filter,
  ...firstLaunch,
  ...formPlaceholders,
  ...general,
  ...guestList,
  ...hostCalendar,
  ...hostMessages,
  ...ideasPages,
  ...imageToggleScreen,
  ...inbox,
  ...inboxIdCancelBooking,
  ...landing,
  ...languages,
  ...languagesScreen,
  ...listItem,
  ...listToggle,
  ...maintenanceModal,
  ...manageBooking,
  ...messagesChat,
  ...messagesThread,
  ...mySpaces,
  ...navigation,
  ...notificationCenterScreen,
  ...profile,
  ...profileScreen,
  ...referrals,
  ...referralsConfirm,
  ...referralsScreen,
  ...rules,
  ...screens,
  ...screensCheckout,
  ...screensEditListing,
  ...screensListing,
  ...screensListingProperties,
  ...searchScreen,
  ...selectBillingScreen,
  ...services,
  ...signIn,
  ...signUp,
  ...signUpStepper,
  ...spaceTypeTag,
  ...spoken,
  ...stripePaymentError,
  ...toastMessages,
  ...typeLocation,
  ...utils,
  ...viewProfileDetails,
  ...viewProfileScreen,
}
