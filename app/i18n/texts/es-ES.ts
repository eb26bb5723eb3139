import { account } from './es-ES/account'
import { accountEdit } from './es-ES/account_edit'
import { accountEditScreen } from './es-ES/account_edit_screen'
import { app } from './es-ES/app'
import { appComponent } from './es-ES/app_component'
import { booking } from './es-ES/booking'
import { bookingDetails } from './es-ES/booking_details'
import { bookings } from './es-ES/bookings'
import { calendar } from './es-ES/calendar'
import { calendarSync } from './es-ES/calendar_sync'
import { common } from './es-ES/common'
import { component } from './es-ES/component'
import { components } from './es-ES/components'
import { createAddon } from './es-ES/create_addon'
import { dateTime } from './es-ES/date_time'
import { eventDetails } from './es-ES/event_details'
import { filter } from './es-ES/filter'
import { firstLaunch } from './es-ES/first_launch'
import { formPlaceholders } from './es-ES/form_placeholders'
import { hostCalendar } from './es-ES/host_calendar'
import { hostMessages } from './es-ES/host_messages'
import { ideasPages } from './es-ES/ideas_pages'
import { imageToggleScreen } from './es-ES/image_toggle_screen'
import { inbox } from './es-ES/inbox'
import { landing } from './es-ES/landing'
import { listItem } from './es-ES/list_item'
import { listToggle } from './es-ES/list_toggle'
import { maintenanceModal } from './es-ES/maintenance_modal'
import { manageBooking } from './es-ES/manage_booking'
import { navigation } from './es-ES/navigation'
import { profileScreen } from './es-ES/profile_screen'
import { rules } from './es-ES/rules'
import { screens } from './es-ES/screens'
import { screensCheckout } from './es-ES/screens_checkout'
import { screensEditListing } from './es-ES/screens_edit_listing'
import { screensListing } from './es-ES/screens_listing'
import { screensListingProperties } from './es-ES/screens_listing_properties'
import { search } from './es-ES/search'
import { searchScreen } from './es-ES/search_screen'
import { signIn } from './es-ES/sign_in'
import { signUp } from './es-ES/sign_up'
import { signUpStepper } from './es-ES/sign_up_stepper'
import { spaceTypeTag } from './es-ES/space_type_tag'
import { toastMessages } from './es-ES/toast_messages'
import { typeLocation } from './es-ES/type_location'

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
  ...hostCalendar,
  ...hostMessages,
  ...ideasPages,
  ...imageToggleScreen,
  ...inbox,
  ...landing,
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
  ...search,
  ...searchScreen,
  ...signIn,
  ...signUp,
  ...signUpStepper,
  ...spaceTypeTag,
  ...toastMessages,
  ...typeLocation,
}
