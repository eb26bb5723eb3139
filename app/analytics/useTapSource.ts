import type { Properties } from 'app/platform/reports/analyticsClient'
import { useScreenTracking } from './ScreenTrackingProvider'

/** Names the tap that leads to the next screen, and what else that screen's event carries. */
export function useTapSource() {
  const { changeReferrerSource, setScreenProps } = useScreenTracking()
  return (source: string, properties?: Properties, prefixWithCurrentScreen = false) => {
    changeReferrerSource(source, prefixWithCurrentScreen)
    if (properties) setScreenProps(properties)
  }
}
