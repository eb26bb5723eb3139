import { StyleSheet } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'

/** Stands in for a screen that could not load what it shows of its booking. */
export const BookingFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ScreenContainer edges={['bottom']} style={styles.center}>
    <LoadFailure onRetry={onRetry} />
  </ScreenContainer>
)

const styles = StyleSheet.create({ center: { justifyContent: 'center' } })
