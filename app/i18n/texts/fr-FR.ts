import { account } from './fr-FR/account'
import { app } from './fr-FR/app'
import { booking } from './fr-FR/booking'
import { calendar } from './fr-FR/calendar'
import { calendarSync } from './fr-FR/calendar_sync'
import { common } from './fr-FR/common'
import { component } from './fr-FR/component'
import { components } from './fr-FR/components'
import { dateTime } from './fr-FR/date_time'
import { eventDetails } from './fr-FR/event_details'
import { filter } from './fr-FR/filter'
import { formPlaceholders } from './fr-FR/form_placeholders'
import { guestList } from './fr-FR/guest_list'
import { hostMessages } from './fr-FR/host_messages'
import { languages } from './fr-FR/languages'
import { listItem } from './fr-FR/list_item'
import { maintenanceModal } from './fr-FR/maintenance_modal'
import { manageBooking } from './fr-FR/manage_booking'
import { screens } from './fr-FR/screens'
import { signUp } from './fr-FR/sign_up'

export const texts = {
  ...account,
  ...app,
  ...booking,
  ...calendar,
  ...calendarSync,
  ...common,
  ...component,
  ...components,
  ...dateTime,
  ...eventDetails,
  ...filter,
  ...formPlaceholders,
  ...guestList,
  ...hostMessages,
  ...languages,
  ...listItem,
  ...maintenanceModal,
  ...manageBooking,
  ...screens,
  ...signUp,
}
