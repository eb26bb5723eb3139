import { createContext, useContext, useState, type ReactNode } from 'react'
import { createScreenTracking } from './screenTracking'

const ScreenTrackingContext = createContext<ReturnType<typeof createScreenTracking> | null>(null)

export function ScreenTrackingProvider({ children }: { children: ReactNode }) {
  const [tracking] = useState(createScreenTracking)
  return <ScreenTrackingContext value={tracking}>{children}</ScreenTrackingContext>
}

export function useScreenTracking() {
  const tracking = useContext(ScreenTrackingContext)
  if (!tracking) {
    throw new Error('useScreenTracking must be used within a ScreenTrackingProvider')
  }
  return tracking
}
