import { app } from './de-DE/app'
import { maintenanceModal } from './de-DE/maintenance_modal'
import { signUp } from './de-DE/sign_up'

export const texts = {
  ...app,
  ...maintenanceModal,
  ...signUp,
}
