import type { TextGroups } from 'app/i18n/textGroups'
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

export { enUS as dateNames } from 'date-fns/locale/en-US'

/** The texts by the name of their group; the other languages fall back on these. */
export const texts = {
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
  languages: () => languages,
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
} satisfies TextGroups
