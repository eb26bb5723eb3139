import { account } from './de-DE/account'
import { app } from './de-DE/app'
import { booking } from './de-DE/booking'
import { calendar } from './de-DE/calendar'
import { calendarSync } from './de-DE/calendar_sync'
import { common } from './de-DE/common'
import { component } from './de-DE/component'
import { maintenanceModal } from './de-DE/maintenance_modal'
import { signUp } from './de-DE/sign_up'

export const texts = {
  ...account,
  ...app,
  ...booking,
  ...calendar,
  ...calendarSync,
  ...common,
  ...component,
  ...maintenanceModal,
  ...signUp,
}
