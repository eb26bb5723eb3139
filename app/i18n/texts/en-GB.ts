import type { TextGroups } from 'app/i18n/textGroups'
import { account } from './en-GB/account'
import { accountEdit } from './en-GB/account_edit'
import { accountEditScreen } from './en-GB/account_edit_screen'
import { accountPayments } from './en-GB/account_payments'
import { attendeeInvite } from './en-GB/attendee_invite'
import { bookingDetails } from './en-GB/booking_details'
import { bookingPanel } from './en-GB/booking_panel'
import { bookingReview } from './en-GB/booking_review'
import { bookingStatuses } from './en-GB/booking_statuses'
import { bookings } from './en-GB/bookings'
import { checkoutScreen } from './en-GB/checkout_screen'
import { common } from './en-GB/common'
import { eventDetails } from './en-GB/event_details'
import { hostCalendar } from './en-GB/host_calendar'
import { hostMessages } from './en-GB/host_messages'
import { inbox } from './en-GB/inbox'
import { landing } from './en-GB/landing'
import { manageBooking } from './en-GB/manage_booking'
import { navigation } from './en-GB/navigation'
import { notificationCenterScreen } from './en-GB/notification_center_screen'
import { profileScreen } from './en-GB/profile_screen'
import { referrals } from './en-GB/referrals'
import { rules } from './en-GB/rules'
import { screens } from './en-GB/screens'
import { screensCheckout } from './en-GB/screens_checkout'
import { screensEditListing } from './en-GB/screens_edit_listing'
import { screensListing } from './en-GB/screens_listing'
import { screensListingProperties } from './en-GB/screens_listing_properties'
import { signUpStepper } from './en-GB/sign_up_stepper'
import { spaceTypeTag } from './en-GB/space_type_tag'
import { stripePaymentError } from './en-GB/stripe_payment_error'
import { toastMessages } from './en-GB/toast_messages'
import { utils } from './en-GB/utils'
import { viewProfileDetails } from './en-GB/view_profile_details'
import { viewProfileScreen } from './en-GB/view_profile_screen'

export { enGB as dateNames } from 'date-fns/locale/en-GB'

/** Only the texts that differ from the American ones. */
export const texts: TextGroups = {
  account: () => account,
  account_edit: () => accountEdit,
  account_edit_screen: () => accountEditScreen,
  account_payments: () => accountPayments,
  attendee_invite: () => attendeeInvite,
  booking_details: () => bookingDetails,
  booking_panel: () => bookingPanel,
  booking_review: () => bookingReview,
  booking_statuses: () => bookingStatuses,
  bookings: () => bookings,
  checkout_screen: () => checkoutScreen,
  common: () => common,
  event_details: () => eventDetails,
  host_calendar: () => hostCalendar,
  host_messages: () => hostMessages,
  inbox: () => inbox,
  landing: () => landing,
  manage_booking: () => manageBooking,
  navigation: () => navigation,
  notification_center_screen: () => notificationCenterScreen,
  profile_screen: () => profileScreen,
  referrals: () => referrals,
  rules: () => rules,
  screens: () => screens,
  screens_checkout: () => screensCheckout,
  screens_edit_listing: () => screensEditListing,
  screens_listing: () => screensListing,
  screens_listing_properties: () => screensListingProperties,
  sign_up_stepper: () => signUpStepper,
  space_type_tag: () => spaceTypeTag,
  stripe_payment_error: () => stripePaymentError,
  toast_messages: () => toastMessages,
  utils: () => utils,
  view_profile_details: () => viewProfileDetails,
  view_profile_screen: () => viewProfileScreen,
}
