import type { TextGroups } from 'app/i18n/textGroups'
import { account } from './es-ES/account'
import { accountEdit } from './es-ES/account_edit'
import { accountEditScreen } from './es-ES/account_edit_screen'
import { accountPayments } from './es-ES/account_payments'
import { app } from './es-ES/app'
import { appComponent } from './es-ES/app_component'
import { attendeeInvite } from './es-ES/attendee_invite'
import { auth } from './es-ES/auth'
import { banners } from './es-ES/banners'
import { booking } from './es-ES/booking'
import { bookingDetails } from './es-ES/booking_details'
import { bookingPanel } from './es-ES/booking_panel'
import { bookingReview } from './es-ES/booking_review'
import { bookingStatuses } from './es-ES/booking_statuses'
import { bookings } from './es-ES/bookings'
import { calendar } from './es-ES/calendar'
import { calendarSync } from './es-ES/calendar_sync'
import { checkoutScreen } from './es-ES/checkout_screen'
import { common } from './es-ES/common'
import { complete } from './es-ES/complete'
import { component } from './es-ES/component'
import { components } from './es-ES/components'
import { controls } from './es-ES/controls'
import { createAddon } from './es-ES/create_addon'
import { dateTime } from './es-ES/date_time'
import { eventDetails } from './es-ES/event_details'
import { favoritesScreen } from './es-ES/favorites_screen'
import { filter } from './es-ES/filter'
import { firstLaunch } from './es-ES/first_launch'
import { formPlaceholders } from './es-ES/form_placeholders'
import { general } from './es-ES/general'
import { guestList } from './es-ES/guest_list'
import { hostCalendar } from './es-ES/host_calendar'
import { hostMessages } from './es-ES/host_messages'
import { ideasPages } from './es-ES/ideas_pages'
import { imageToggleScreen } from './es-ES/image_toggle_screen'
import { inbox } from './es-ES/inbox'
import { inboxIdCancelBooking } from './es-ES/inbox_id_cancel_booking'
import { landing } from './es-ES/landing'
import { languagesScreen } from './es-ES/languages_screen'
import { listItem } from './es-ES/list_item'
import { listToggle } from './es-ES/list_toggle'
import { maintenanceModal } from './es-ES/maintenance_modal'
import { manageBooking } from './es-ES/manage_booking'
import { messagesChat } from './es-ES/messages_chat'
import { messagesThread } from './es-ES/messages_thread'
import { mySpaces } from './es-ES/my_spaces'
import { navigation } from './es-ES/navigation'
import { notificationCenterScreen } from './es-ES/notification_center_screen'
import { profile } from './es-ES/profile'
import { profileScreen } from './es-ES/profile_screen'
import { referrals } from './es-ES/referrals'
import { referralsConfirm } from './es-ES/referrals_confirm'
import { referralsScreen } from './es-ES/referrals_screen'
import { rules } from './es-ES/rules'
import { screens } from './es-ES/screens'
import { screensCheckout } from './es-ES/screens_checkout'
import { screensEditListing } from './es-ES/screens_edit_listing'
import { screensListing } from './es-ES/screens_listing'
import { screensListingProperties } from './es-ES/screens_listing_properties'
import { search } from './es-ES/search'
import { searchScreen } from './es-ES/search_screen'
import { selectBillingScreen } from './es-ES/select_billing_screen'
import { services } from './es-ES/services'
import { signIn } from './es-ES/sign_in'
import { signUp } from './es-ES/sign_up'
import { signUpStepper } from './es-ES/sign_up_stepper'
import { spaceTypeTag } from './es-ES/space_type_tag'
import { spoken } from './es-ES/spoken'
import { stripePaymentError } from './es-ES/stripe_payment_error'
import { toastMessages } from './es-ES/toast_messages'
import { typeLocation } from './es-ES/type_location'
import { utils } from './es-ES/utils'
import { viewProfileDetails } from './es-ES/view_profile_details'
import { viewProfileScreen } from './es-ES/view_profile_screen'

export { es as dateNames } from 'date-fns/locale/es'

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
