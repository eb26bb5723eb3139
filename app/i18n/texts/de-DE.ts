import { account } from './de-DE/account'
import { app } from './de-DE/app'
import { common } from './de-DE/common'
import { maintenanceModal } from './de-DE/maintenance_modal'
import { signUp } from './de-DE/sign_up'

export const texts = {
  ...account,
  ...app,
  ...common,
  ...maintenanceModal,
  ...signUp,
}
