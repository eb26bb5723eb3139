import { app } from './fr-FR/app'
import { maintenanceModal } from './fr-FR/maintenance_modal'
import { signUp } from './fr-FR/sign_up'

export const texts = {
  ...app,
  ...maintenanceModal,
  ...signUp,
}
