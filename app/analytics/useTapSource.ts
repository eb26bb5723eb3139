import type { Properties } from 'app/platform/reports/analyticsClient'
import { useScreenTracking } from './ScreenTrackingProvider'

/** Sets the tap that leads to the next screen, and further properties of that screen's event. */
export function useTapSource() {
  const { changeReferrerSource, setScreenProps } = useScreenTracking()
  return (source: string, properties?: Properties, prefixWithCurrentScreen = false) => {
    changeReferrerSource(source, prefixWithCurrentScreen)
    if (properties) setScreenProps(properties)
  }
}
