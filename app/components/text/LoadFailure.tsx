import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { TryAgainButton } from 'app/components/buttons/TryAgainButton'
import { localized } from 'app/i18n/localized'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { AlertText } from './AlertText'

type Props = {
  onRetry: () => void
  /** A retry is pending. */
  isRetrying?: boolean
  /** What failed, if the default text is too general. */
  message?: string
  /** The retry submits something, so only the user may start it. */
  isSubmitting?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The error message with a retry button, shown instead of content that failed to load, or below the previous
 * content. Retries automatically when the connection is back.
 */
export function LoadFailure({
  onRetry,
  isRetrying = false,
  message = localized('components.load_failure.message'),
  isSubmitting = false,
  style,
}: Props) {
  useRetryOnReconnect(!isRetrying && !isSubmitting, onRetry)
  return (
    <View style={[styles.block, style]}>
      <AlertText style={styles.message}>{message}</AlertText>
      <TryAgainButton
        // The spinner of a black button is white: invisible here, since this variant has no background.
        appearance={isRetrying ? 'white' : 'black'}
        variant="underline-m"
        loading={isRetrying}
        onPress={onRetry}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingVertical: 24, paddingHorizontal: 24 },
  message: {
    ...typography.body1Long,
    // On phones, a long message in a row would push the button off the screen.
    flexShrink: 1,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
})
