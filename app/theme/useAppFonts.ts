import { useFonts } from 'expo-font'

/**
 * Loads the fonts. Each name that the app uses stands for an open-licensed font. They have loaded long before
 * the loader reveals the first screen.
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
