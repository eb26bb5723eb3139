/*
 * Fills the screen when a listing could not be shown, under an opaque header whose arrow leads
 * back. A missing listing gets an explanation and a second way back, while other failures get a
 * retry. Loading and navigation stay with the parent, which passes in the flags and callbacks.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { HeroAnimatedHeader } from './HeroAnimatedHeader'

type Props = {
  /** The listing doesn't exist: a retry is of no use. */
  isNotFound: boolean
  /**
   * Has no effect when the listing was not found, since that branch offers no retry.
   */
  isRetrying: boolean
  retry: () => void
  /**
   * Shared by the header arrow and the button of the not-found message, so both lead to the same
   * place.
   */
  goBack: () => void
}

/** The error state of a listing that failed to load. */
export const ListingFailure = ({ isNotFound, isRetrying, retry, goBack }: Props) => (
  <ScreenContainer edges={['bottom']}>
    <HeroAnimatedHeader goBackToPreviousScreen={goBack} backgroundColor={colorTokens.baseWhite} />
    <View style={styles.center}>
      {isNotFound ? (
        <>
          <Text role="heading" aria-level={1} style={styles.title}>
            {localized('favorites_screen.error.title')}
          </Text>
          <Text style={styles.message}>{localized('favorites_screen.error.message')}</Text>
          <Button text={localized('components.screen_loader.button.go_back')} onPress={goBack} />
        </>
      ) : (
        <LoadFailure onRetry={retry} isRetrying={isRetrying} />
      )}
    </View>
  </ScreenContainer>
)

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 24,
    // Centres the content on the whole screen, header included.
    paddingBottom: 64,
  },
  title: { ...typography.headline3M, textAlign: 'center' },
  message: { ...typography.body1Long, textAlign: 'center', marginBottom: 16 },
})
