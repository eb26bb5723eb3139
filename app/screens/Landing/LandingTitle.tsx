/*
 * Shows a string as a level-two heading, also for screen readers.
 */
import { Text } from 'react-native'
import { typography } from 'app/theme/typography'

export const LandingTitle = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={typography.headline2M}>
    {children}
  </Text>
)
