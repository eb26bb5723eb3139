import { account } from './fr-FR/account'
import { accountEdit } from './fr-FR/account_edit'
import { accountEditScreen } from './fr-FR/account_edit_screen'
import { app } from './fr-FR/app'
import { appComponent } from './fr-FR/app_component'
import { booking } from './fr-FR/booking'
import { bookingDetails } from './fr-FR/booking_details'
import { bookings } from './fr-FR/bookings'
import { calendar } from './fr-FR/calendar'
import { calendarSync } from './fr-FR/calendar_sync'
import { common } from './fr-FR/common'
import { component } from './fr-FR/component'
import { components } from './fr-FR/components'
import { createAddon } from './fr-FR/create_addon'
import { dateTime } from './fr-FR/date_time'
import { eventDetails } from './fr-FR/event_details'
import { filter } from './fr-FR/filter'
import { firstLaunch } from './fr-FR/first_launch'
import { formPlaceholders } from './fr-FR/form_placeholders'
import { guestList } from './fr-FR/guest_list'
import { hostCalendar } from './fr-FR/host_calendar'
import { hostMessages } from './fr-FR/host_messages'
import { ideasPages } from './fr-FR/ideas_pages'
import { imageToggleScreen } from './fr-FR/image_toggle_screen'
import { inbox } from './fr-FR/inbox'
import { landing } from './fr-FR/landing'
import { languages } from './fr-FR/languages'
import { listItem } from './fr-FR/list_item'
import { listToggle } from './fr-FR/list_toggle'
import { maintenanceModal } from './fr-FR/maintenance_modal'
import { manageBooking } from './fr-FR/manage_booking'
import { navigation } from './fr-FR/navigation'
import { profileScreen } from './fr-FR/profile_screen'
import { rules } from './fr-FR/rules'
import { screens } from './fr-FR/screens'
import { screensCheckout } from './fr-FR/screens_checkout'
import { screensEditListing } from './fr-FR/screens_edit_listing'
import { screensListing } from './fr-FR/screens_listing'
import { screensListingProperties } from './fr-FR/screens_listing_properties'
import { searchScreen } from './fr-FR/search_screen'
import { signIn } from './fr-FR/sign_in'
import { signUp } from './fr-FR/sign_up'
import { signUpStepper } from './fr-FR/sign_up_stepper'
import { spaceTypeTag } from './fr-FR/space_type_tag'
import { toastMessages } from './fr-FR/toast_messages'
import { typeLocation } from './fr-FR/type_location'

export const texts = {
  ...account,
  ...accountEdit,
  ...accountEditScreen,
  ...app,
  ...appComponent,
  ...booking,
  ...bookingDetails,
  ...bookings,
  ...calendar,
  ...calendarSync,
  ...common,
  ...component,
  ...components,
  ...createAddon,
  ...dateTime,
  ...eventDetails,
  ...filter,
  ...firstLaunch,
  ...formPlaceholders,
  ...guestList,
  ...hostCalendar,
  ...hostMessages,
  ...ideasPages,
  ...imageToggleScreen,
  ...inbox,
  ...landing,
  ...languages,
  ...listItem,
  ...listToggle,
  ...maintenanceModal,
  ...manageBooking,
  ...navigation,
  ...profileScreen,
  ...rules,
  ...screens,
  ...screensCheckout,
  ...screensEditListing,
  ...screensListing,
  ...screensListingProperties,
  ...searchScreen,
  ...signIn,
  ...signUp,
  ...signUpStepper,
  ...spaceTypeTag,
  ...toastMessages,
  ...typeLocation,
}
