/*
 * Chooses what fills the root, from the maintenance config and a loader flag that falls to false
 * once and is not raised again.
 */
import { useState, type ReactNode } from 'react'
import { useAppMaintenanceConfig } from 'app/analytics/useExperimentValues'
import { useSubject } from 'app/basics/useSubject'
import { AppLoader } from './AppLoader'
import { HideAppLoaderSubject$ } from './HideAppLoaderSubject'
import { MaintenanceModal } from './MaintenanceModal'
import { MandatoryUpdateModal } from './MandatoryUpdateModal'

/** Renders the app below its loader, or during maintenance only the maintenance dialog. */
export function AppBlockers({ children }: { children: ReactNode }) {
  const { isMaintenance, time } = useAppMaintenanceConfig()
  const [isLoaderShown, setIsLoaderShown] = useState(true)
  useSubject(HideAppLoaderSubject$, () => setIsLoaderShown(false))

  // Follows the hooks, so state and subscription outlive a maintenance: a signal to hide the
  // loader that arrives meanwhile still counts. The children are unmounted and start afresh
  // afterwards.
  if (isMaintenance) return <MaintenanceModal time={time} />
  return (
    <>
      {children}
      {isLoaderShown && <AppLoader />}
      <MandatoryUpdateModal />
    </>
  )
}
