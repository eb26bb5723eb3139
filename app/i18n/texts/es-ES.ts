import { account } from './es-ES/account'
import { app } from './es-ES/app'
import { booking } from './es-ES/booking'
import { calendar } from './es-ES/calendar'
import { common } from './es-ES/common'
import { maintenanceModal } from './es-ES/maintenance_modal'
import { signUp } from './es-ES/sign_up'

export const texts = {
  ...account,
  ...app,
  ...booking,
  ...calendar,
  ...common,
  ...maintenanceModal,
  ...signUp,
}
