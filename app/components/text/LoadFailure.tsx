import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { localized } from 'app/i18n/localized'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { AlertText } from './AlertText'

type Props = {
  onRetry: () => void
  /** Another try is on its way. */
  isRetrying?: boolean
  /** What failed, where the general text says too little. */
  message?: string
  /** Another try would send something, so only the user may begin it. */
  isSubmitting?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Stands where something could not be loaded, or below what was shown before. It tries again by itself
 * once the connection is back.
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
      <Button
        // The ring of a black one is white, and this button has no body to show it on.
        appearance={isRetrying ? 'white' : 'black'}
        variant="underline-m"
        text={localized('components.load_failure.try_again')}
        loading={isRetrying}
        onPress={isRetrying ? undefined : onRetry}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, paddingVertical: 24, paddingHorizontal: 24 },
  message: {
    ...typography.body1Long,
    // On phones, in a row, a long one would push the button off the screen.
    flexShrink: 1,
    color: colorTokens.gray600,
    textAlign: 'center',
  },
})
