import { useFonts } from 'expo-font'

/**
 * The faces that the app asks for by name, each served by an open-licensed font. Ready, or failed, is
 * true: a missing face must not keep the app from showing.
 */
export function useAppFonts() {
  const [areLoaded, error] = useFonts({
    'ABCSocial-Book': require('app/assets/fonts/HankenGrotesk-Regular.ttf'),
    'ABCSocial-Medium': require('app/assets/fonts/HankenGrotesk-Medium.ttf'),
    'ABCSocial-Bold': require('app/assets/fonts/HankenGrotesk-Bold.ttf'),
    'ABCSocialMono-Regular-Trial': require('app/assets/fonts/DMMono-Regular.ttf'),
    'Druk-Bold': require('app/assets/fonts/Anton-Regular.ttf'),
    'corvantia-icons-2017': require('app/assets/fonts/corvantia-icons-2017.ttf'),
  })
  return areLoaded || Boolean(error)
}
