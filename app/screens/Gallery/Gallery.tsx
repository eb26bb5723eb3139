/*
 * Mounts the gallery as a small app of its own: one route in a navigation container, with the
 * shared sheets and the toast host beside it. `navigationRef` is attached to this container, so
 * navigation through the service acts on it.
 */
import { PortalProvider } from '@gorhom/portal'
import { NavigationContainer } from '@react-navigation/native'
import { GenericBottomSheet } from 'app/components/sheets/GenericBottomSheet'
import { TooltipBottomSheet } from 'app/components/sheets/TooltipBottomSheet'
import { ToastHost } from 'app/components/toasts/ToastHost'
import { navigationRef } from 'app/navigation/navigationService'
import { RouteStack } from 'app/navigation/RouteStack'
import { defaultScreenOptions } from 'app/navigation/screenPresets'
import { GalleryScreen } from './GalleryScreen'

const routes = {
  GalleryScreen: { getComponent: () => GalleryScreen, options: [defaultScreenOptions] },
}

/** The gallery inside the providers and shared sheets that components need. */
export function Gallery() {
  // With `documentTitle` disabled, React Navigation leaves the title of the browser page alone.
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <PortalProvider>
        <RouteStack routes={routes} isTracked={false} />
        <TooltipBottomSheet />
        <GenericBottomSheet />
      </PortalProvider>
      <ToastHost />
    </NavigationContainer>
  )
}
