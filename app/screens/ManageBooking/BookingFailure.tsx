import { StyleSheet } from 'react-native'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'

/** The error state of a booking's screen whose data could not be loaded. */
export const BookingFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ScreenContainer edges={['bottom']} style={styles.center}>
    <LoadFailure onRetry={onRetry} />
  </ScreenContainer>
)

const styles = StyleSheet.create({ center: { justifyContent: 'center' } })
