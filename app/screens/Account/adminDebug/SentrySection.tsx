import { Pressable, Text } from 'react-native'
import { AlertIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { AdminSection } from './AdminSection'
import { adminStyles } from './adminStyles'

/** Thrown in a timeout: nothing catches it there, so the crash reporter handles it like a real crash. */
const throwTestError = () => {
  setTimeout(() => {
    throw new Error('Test error')
  }, 0)
}

export const SentrySection = () => (
  <AdminSection title="Sentry">
    <Pressable role="button" onPress={throwTestError} style={adminStyles.row}>
      <Text style={[adminStyles.bold, adminStyles.error]}>Throw Test Error</Text>
      <AlertIcon color={colorTokens.red800} />
    </Pressable>
  </AdminSection>
)
