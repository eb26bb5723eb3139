import { StyleSheet } from 'react-native'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { AnimatedHeader } from 'app/components/layout/AnimatedHeader'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { LoadFailure } from 'app/components/text/LoadFailure'

type Props = { hasFailed: boolean; onRetry: () => void }

/** The loading and error state of a booking's screen that renders its own header. */
export const BookingPlaceholder = ({ hasFailed, onRetry }: Props) => (
  <ScreenContainer>
    <AnimatedHeader />
    {hasFailed ? <LoadFailure onRetry={onRetry} style={styles.center} /> : <BouncyLoader />}
  </ScreenContainer>
)

const styles = StyleSheet.create({ center: { flex: 1, justifyContent: 'center' } })
