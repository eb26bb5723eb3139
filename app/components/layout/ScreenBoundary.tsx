import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { TryAgainButton } from 'app/components/buttons/TryAgainButton'
import { LanguageProvider } from 'app/i18n/LanguageProvider'
import { localized } from 'app/i18n/localized'
import { hidePageLoader } from 'app/platform/views/pageLoader'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { ErrorBoundary } from './ErrorBoundary'

/** The fallback for a screen, or for the whole app: a general error text. */
function BrokenScreen({ tryAgain, goBack }: { tryAgain: () => void; goBack?: () => void }) {
  return (
    <View style={styles.screen}>
      <Text role="heading" aria-level={1} style={styles.title}>
        {localized('common.exceptions.something_went_wrong_2')}
      </Text>
      <TryAgainButton size="large" onPress={tryAgain} />
      {goBack && (
        <Button
          variant="underline-m"
          text={localized('components.screen_loader.button.go_back')}
          onPress={goBack}
        />
      )}
    </View>
  )
}

function BrokenRoute({ tryAgain }: { tryAgain: () => void }) {
  const navigation = useNavigation()
  // In a browser, the screen's chunk may have failed to load.
  useRetryOnReconnect(true, tryAgain)
  // A pre-rendered screen may have failed long before the user opens it.
  const isFocused = useIsFocused()
  const [hasFailedOffscreen] = useState(!isFocused)
  const shouldRetry = hasFailedOffscreen && isFocused
  const retry = useEffectEvent(tryAgain)
  useEffect(() => {
    if (shouldRetry) retry()
  }, [shouldRetry])
  return (
    <BrokenScreen
      tryAgain={tryAgain}
      goBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
    />
  )
}

function BrokenApp({ tryAgain }: { tryAgain: () => void }) {
  // It would cover the error, if the app has failed before it could hide the loader.
  useEffect(hidePageLoader, [])
  return <BrokenScreen tryAgain={tryAgain} />
}

type Props = { children: ReactNode }

/** Keeps an error in one screen from breaking the others. */
export const ScreenBoundary = ({ children }: Props) => (
  <ErrorBoundary renderFallback={(tryAgain) => <BrokenRoute tryAgain={tryAgain} />}>
    {children}
  </ErrorBoundary>
)

/** Around the whole app: provides the language, and catches errors outside of all screens. */
export const AppBoundary = ({ children }: Props) => (
  <LanguageProvider>
    <ErrorBoundary renderFallback={(tryAgain) => <BrokenApp tryAgain={tryAgain} />}>
      {children}
    </ErrorBoundary>
  </LanguageProvider>
)

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: colorTokens.baseWhite,
  },
  title: { ...typography.headline3M, textAlign: 'center', marginBottom: 8 },
})
