/*
 * Renders a section title as a level-two heading in the shared heading style.
 */
import { Text } from 'react-native'
import { sectionStyles } from './sectionStyles'

export const SectionHeading = ({ children, testID }: { children: string; testID?: string }) => (
  <Text role="heading" aria-level={2} style={sectionStyles.heading} testID={testID}>
    {children}
  </Text>
)
