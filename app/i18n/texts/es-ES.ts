import { app } from './es-ES/app'
import { maintenanceModal } from './es-ES/maintenance_modal'
import { signUp } from './es-ES/sign_up'

export const texts = {
  ...app,
  ...maintenanceModal,
  ...signUp,
}
