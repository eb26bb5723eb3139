import { PortalProvider } from '@gorhom/portal'
import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Platform, StatusBar } from 'react-native'
import { DeepLinkFollower } from './DeepLinkFollower'
import { ModalStack } from './ModalStack'
import { navigationRef } from './navigationService'
import { PrivacyMask } from './privacyMask'

/** Every screen of the app, and what lies above all of them. */
export function Navigator() {
  const [isReady, setIsReady] = useState(false)

  useEffect(() => {
    // The app draws white below the transparent status bar.
    if (Platform.OS === 'android') StatusBar.setBarStyle('dark-content')
  }, [])

  return (
    <NavigationContainer
      ref={navigationRef}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={() => setIsReady(true)}
    >
      <PortalProvider>
        <ModalStack />
      </PortalProvider>
      <PrivacyMask />
      {isReady && <DeepLinkFollower />}
    </NavigationContainer>
  )
}
