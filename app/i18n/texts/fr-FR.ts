import type { TextGroups } from 'app/i18n/textGroups'
import { account } from './fr-FR/account'
import { accountEdit } from './fr-FR/account_edit'
import { accountEditScreen } from './fr-FR/account_edit_screen'
import { accountPayments } from './fr-FR/account_payments'
import { app } from './fr-FR/app'
import { appComponent } from './fr-FR/app_component'
import { attendeeInvite } from './fr-FR/attendee_invite'
import { auth } from './fr-FR/auth'
import { banners } from './fr-FR/banners'
import { booking } from './fr-FR/booking'
import { bookingDetails } from './fr-FR/booking_details'
import { bookingPanel } from './fr-FR/booking_panel'
import { bookingReview } from './fr-FR/booking_review'
import { bookingStatuses } from './fr-FR/booking_statuses'
import { bookings } from './fr-FR/bookings'
import { calendar } from './fr-FR/calendar'
import { calendarSync } from './fr-FR/calendar_sync'
import { checkoutScreen } from './fr-FR/checkout_screen'
import { common } from './fr-FR/common'
import { complete } from './fr-FR/complete'
import { component } from './fr-FR/component'
import { components } from './fr-FR/components'
import { controls } from './fr-FR/controls'
import { createAddon } from './fr-FR/create_addon'
import { dateTime } from './fr-FR/date_time'
import { eventDetails } from './fr-FR/event_details'
import { favoritesScreen } from './fr-FR/favorites_screen'
import { filter } from './fr-FR/filter'
import { firstLaunch } from './fr-FR/first_launch'
import { formPlaceholders } from './fr-FR/form_placeholders'
import { general } from './fr-FR/general'
import { guestList } from './fr-FR/guest_list'
import { hostCalendar } from './fr-FR/host_calendar'
import { hostMessages } from './fr-FR/host_messages'
import { ideasPages } from './fr-FR/ideas_pages'
import { imageToggleScreen } from './fr-FR/image_toggle_screen'
import { inbox } from './fr-FR/inbox'
import { inboxIdCancelBooking } from './fr-FR/inbox_id_cancel_booking'
import { landing } from './fr-FR/landing'
import { languagesScreen } from './fr-FR/languages_screen'
import { listItem } from './fr-FR/list_item'
import { listToggle } from './fr-FR/list_toggle'
import { maintenanceModal } from './fr-FR/maintenance_modal'
import { manageBooking } from './fr-FR/manage_booking'
import { messagesChat } from './fr-FR/messages_chat'
import { messagesThread } from './fr-FR/messages_thread'
import { mySpaces } from './fr-FR/my_spaces'
import { navigation } from './fr-FR/navigation'
import { notificationCenterScreen } from './fr-FR/notification_center_screen'
import { profile } from './fr-FR/profile'
import { profileScreen } from './fr-FR/profile_screen'
import { referrals } from './fr-FR/referrals'
import { referralsConfirm } from './fr-FR/referrals_confirm'
import { referralsScreen } from './fr-FR/referrals_screen'
import { rules } from './fr-FR/rules'
import { screens } from './fr-FR/screens'
import { screensCheckout } from './fr-FR/screens_checkout'
import { screensEditListing } from './fr-FR/screens_edit_listing'
import { screensListing } from './fr-FR/screens_listing'
import { screensListingProperties } from './fr-FR/screens_listing_properties'
import { search } from './fr-FR/search'
import { searchScreen } from './fr-FR/search_screen'
import { selectBillingScreen } from './fr-FR/select_billing_screen'
import { services } from './fr-FR/services'
import { signIn } from './fr-FR/sign_in'
import { signUp } from './fr-FR/sign_up'
import { signUpStepper } from './fr-FR/sign_up_stepper'
import { spaceTypeTag } from './fr-FR/space_type_tag'
import { spoken } from './fr-FR/spoken'
import { stripePaymentError } from './fr-FR/stripe_payment_error'
import { toastMessages } from './fr-FR/toast_messages'
import { typeLocation } from './fr-FR/type_location'
import { utils } from './fr-FR/utils'
import { viewProfileDetails } from './fr-FR/view_profile_details'
import { viewProfileScreen } from './fr-FR/view_profile_screen'

export { fr as dateNames } from 'date-fns/locale/fr'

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
