import { account } from './fr-FR/account'
import { app } from './fr-FR/app'
import { common } from './fr-FR/common'
import { maintenanceModal } from './fr-FR/maintenance_modal'
import { signUp } from './fr-FR/sign_up'

export const texts = {
  ...account,
  ...app,
  ...common,
  ...maintenanceModal,
  ...signUp,
}
