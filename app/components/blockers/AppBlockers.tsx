import { useState, type ReactNode } from 'react'
import { useDynamicConfig } from 'app/platform/useExperiments'
import { useSubject } from 'app/services/useSubject'
import { AppLoader } from './AppLoader'
import { HideAppLoaderSubject$ } from './hideAppLoaderSubject'
import { MaintenanceModal } from './MaintenanceModal'
import { MandatoryUpdateModal } from './MandatoryUpdateModal'

/** Shows the app under its loader, or during a maintenance that alone. */
export function AppBlockers({ children }: { children: ReactNode }) {
  const maintenance = useDynamicConfig('app_maintenance')
  const [isLoaderShown, setIsLoaderShown] = useState(true)
  useSubject(HideAppLoaderSubject$, () => setIsLoaderShown(false))

  if (maintenance.get('isMaintenance', false)) {
    return <MaintenanceModal time={maintenance.get<number | null>('time', null)} />
  }
  return (
    <>
      {children}
      {isLoaderShown && <AppLoader />}
      <MandatoryUpdateModal />
    </>
  )
}
