import type { TextGroups } from 'app/i18n/textGroups'
import { account } from './de-DE/account'
import { accountEdit } from './de-DE/account_edit'
import { accountEditScreen } from './de-DE/account_edit_screen'
import { accountPayments } from './de-DE/account_payments'
import { app } from './de-DE/app'
import { appComponent } from './de-DE/app_component'
import { attendeeInvite } from './de-DE/attendee_invite'
import { auth } from './de-DE/auth'
import { banners } from './de-DE/banners'
import { booking } from './de-DE/booking'
import { bookingDetails } from './de-DE/booking_details'
import { bookingPanel } from './de-DE/booking_panel'
import { bookingReview } from './de-DE/booking_review'
import { bookingStatuses } from './de-DE/booking_statuses'
import { bookings } from './de-DE/bookings'
import { calendar } from './de-DE/calendar'
import { calendarSync } from './de-DE/calendar_sync'
import { checkoutScreen } from './de-DE/checkout_screen'
import { common } from './de-DE/common'
import { complete } from './de-DE/complete'
import { component } from './de-DE/component'
import { components } from './de-DE/components'
import { controls } from './de-DE/controls'
import { createAddon } from './de-DE/create_addon'
import { dateTime } from './de-DE/date_time'
import { eventDetails } from './de-DE/event_details'
import { favoritesScreen } from './de-DE/favorites_screen'
import { filter } from './de-DE/filter'
import { firstLaunch } from './de-DE/first_launch'
import { formPlaceholders } from './de-DE/form_placeholders'
import { general } from './de-DE/general'
import { guestList } from './de-DE/guest_list'
import { hostCalendar } from './de-DE/host_calendar'
import { hostMessages } from './de-DE/host_messages'
import { ideasPages } from './de-DE/ideas_pages'
import { imageToggleScreen } from './de-DE/image_toggle_screen'
import { inbox } from './de-DE/inbox'
import { inboxIdCancelBooking } from './de-DE/inbox_id_cancel_booking'
import { landing } from './de-DE/landing'
import { languagesScreen } from './de-DE/languages_screen'
import { listItem } from './de-DE/list_item'
import { listToggle } from './de-DE/list_toggle'
import { maintenanceModal } from './de-DE/maintenance_modal'
import { manageBooking } from './de-DE/manage_booking'
import { messagesChat } from './de-DE/messages_chat'
import { messagesThread } from './de-DE/messages_thread'
import { mySpaces } from './de-DE/my_spaces'
import { navigation } from './de-DE/navigation'
import { notificationCenterScreen } from './de-DE/notification_center_screen'
import { profile } from './de-DE/profile'
import { profileScreen } from './de-DE/profile_screen'
import { referrals } from './de-DE/referrals'
import { referralsConfirm } from './de-DE/referrals_confirm'
import { referralsScreen } from './de-DE/referrals_screen'
import { rules } from './de-DE/rules'
import { screens } from './de-DE/screens'
import { screensCheckout } from './de-DE/screens_checkout'
import { screensEditListing } from './de-DE/screens_edit_listing'
import { screensListing } from './de-DE/screens_listing'
import { screensListingProperties } from './de-DE/screens_listing_properties'
import { search } from './de-DE/search'
import { searchScreen } from './de-DE/search_screen'
import { selectBillingScreen } from './de-DE/select_billing_screen'
import { services } from './de-DE/services'
import { signIn } from './de-DE/sign_in'
import { signUp } from './de-DE/sign_up'
import { signUpStepper } from './de-DE/sign_up_stepper'
import { spaceTypeTag } from './de-DE/space_type_tag'
import { spoken } from './de-DE/spoken'
import { stripePaymentError } from './de-DE/stripe_payment_error'
import { toastMessages } from './de-DE/toast_messages'
import { typeLocation } from './de-DE/type_location'
import { utils } from './de-DE/utils'
import { viewProfileDetails } from './de-DE/view_profile_details'
import { viewProfileScreen } from './de-DE/view_profile_screen'

export { de as dateNames } from 'date-fns/locale/de'

export const texts: TextGroups = {
  account: () => account,
  account_edit: () => accountEdit,
  account_edit_screen: () => accountEditScreen,
  account_payments: () => accountPayments,
  app: () => app,
  app_component: () => appComponent,
  attendee_invite: () => attendeeInvite,
  auth: () => auth,
  banners: () => banners,
  booking: () => booking,
  booking_details: () => bookingDetails,
  booking_panel: () => bookingPanel,
  booking_review: () => bookingReview,
  booking_statuses: () => bookingStatuses,
  bookings: () => bookings,
  calendar: () => calendar,
  calendar_sync: () => calendarSync,
  checkout_screen: () => checkoutScreen,
  common: () => common,
  complete: () => complete,
  component: () => component,
  components: () => components,
  controls: () => controls,
  create_addon: () => createAddon,
  date_time: () => dateTime,
  event_details: () => eventDetails,
  favorites_screen: () => favoritesScreen,
  filter: () => filter,
  first_launch: () => firstLaunch,
  form_placeholders: () => formPlaceholders,
  general: () => general,
  guest_list: () => guestList,
  host_calendar: () => hostCalendar,
  host_messages: () => hostMessages,
  ideas_pages: () => ideasPages,
  image_toggle_screen: () => imageToggleScreen,
  inbox: () => inbox,
  inbox_id_cancel_booking: () => inboxIdCancelBooking,
  landing: () => landing,
  languages_screen: () => languagesScreen,
  list_item: () => listItem,
  list_toggle: () => listToggle,
  maintenance_modal: () => maintenanceModal,
  manage_booking: () => manageBooking,
  messages_chat: () => messagesChat,
  messages_thread: () => messagesThread,
  my_spaces: () => mySpaces,
  navigation: () => navigation,
  notification_center_screen: () => notificationCenterScreen,
  profile: () => profile,
  profile_screen: () => profileScreen,
  referrals: () => referrals,
  referrals_confirm: () => referralsConfirm,
  referrals_screen: () => referralsScreen,
  rules: () => rules,
  screens: () => screens,
  screens_checkout: () => screensCheckout,
  screens_edit_listing: () => screensEditListing,
  screens_listing: () => screensListing,
  screens_listing_properties: () => screensListingProperties,
  search: () => search,
  search_screen: () => searchScreen,
  select_billing_screen: () => selectBillingScreen,
  services: () => services,
  sign_in: () => signIn,
  sign_up: () => signUp,
  sign_up_stepper: () => signUpStepper,
  space_type_tag: () => spaceTypeTag,
  spoken: () => spoken,
  stripe_payment_error: () => stripePaymentError,
  toast_messages: () => toastMessages,
  type_location: () => typeLocation,
  utils: () => utils,
  view_profile_details: () => viewProfileDetails,
  view_profile_screen: () => viewProfileScreen,
}
