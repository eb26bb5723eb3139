import { useFonts } from 'expo-font'

/**
 * Loads the faces that the app asks for by name, each served by an open-licensed font. They are there
 * long before the loader uncovers the first screen.
 */
export const useAppFonts = () =>
  useFonts({
    'ABCSocial-Book': require('app/assets/fonts/HankenGrotesk-Regular.ttf'),
    'ABCSocial-Medium': require('app/assets/fonts/HankenGrotesk-Medium.ttf'),
    'ABCSocial-Bold': require('app/assets/fonts/HankenGrotesk-Bold.ttf'),
    'ABCSocialMono-Regular-Trial': require('app/assets/fonts/DMMono-Regular.ttf'),
    'Druk-Bold': require('app/assets/fonts/Anton-Regular.ttf'),
    'corvantia-icons-2017': require('app/assets/fonts/corvantia-icons-2017.ttf'),
  })
