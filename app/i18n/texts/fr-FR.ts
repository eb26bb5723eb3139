import { account } from './fr-FR/account'
import { app } from './fr-FR/app'
import { booking } from './fr-FR/booking'
import { calendar } from './fr-FR/calendar'
import { common } from './fr-FR/common'
import { maintenanceModal } from './fr-FR/maintenance_modal'
import { signUp } from './fr-FR/sign_up'

export const texts = {
  ...account,
  ...app,
  ...booking,
  ...calendar,
  ...common,
  ...maintenanceModal,
  ...signUp,
}
