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

/** Only the texts that differ from the American ones. */
export const texts = {
  ...account,
  ...accountEdit,
  ...accountEditScreen,
  ...accountPayments,
  ...attendeeInvite,
  ...bookingDetails,
  ...bookingPanel,
  ...bookingReview,
  ...bookingStatuses,
  ...bookings,
  ...checkoutScreen,
  ...common,
  ...eventDetails,
  ...hostCalendar,
  ...hostMessages,
  ...inbox,
  ...landing,
  ...manageBooking,
  ...navigation,
  ...notificationCenterScreen,
  ...profileScreen,
  ...referrals,
  ...rules,
  ...screens,
  ...screensCheckout,
  ...screensEditListing,
  ...screensListing,
  ...screensListingProperties,
  ...signUpStepper,
  ...spaceTypeTag,
  ...stripePaymentError,
  ...toastMessages,
  ...utils,
  ...viewProfileDetails,
  ...viewProfileScreen,
}
