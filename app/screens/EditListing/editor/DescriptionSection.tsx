/*
 * Puts a controlled multi-line field into a titled section, after any children. The section's
 * title is also the field's accessible name, so the two can't drift apart.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { TextArea } from 'app/components/fields/TextArea'
import { SettingsScreenSection } from './SettingsScreenSection'

/**
 * The section's own `testID` is left out because the one given here goes to the text field.
 */
type Props = Omit<ComponentProps<typeof SettingsScreenSection>, 'testID'> & {
  value: string
  onChange: (text: string) => void
  placeholder: string
  testID?: string
}

/** A question with a multi-line text field. */
export const DescriptionSection = ({
  value,
  onChange,
  placeholder,
  testID,
  children,
  ...section
}: Props) => (
  <SettingsScreenSection {...section}>
    {children}
    <TextArea
      aria-label={section.title}
      value={value}
      onChange={onChange}
      placeholder={placeholder}
      style={styles.text}
      testID={testID}
    />
  </SettingsScreenSection>
)

const styles = StyleSheet.create({ text: { borderWidth: 0, paddingHorizontal: 0 } })
