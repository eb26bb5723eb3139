import { StyleSheet, type TextInputProps } from 'react-native'
import { TextArea } from 'app/components/fields/TextArea'

/** The props of a list with an "other" item, which has a field for the user's own text. */
export type OtherTextProps = {
  /** Adds the "other" item, and receives the text at each change. */
  onOtherValueChange?: (text: string) => void
  otherValue?: string
  otherPlaceholder?: string
  /** The event carries the final text. */
  onOtherEndEditing?: TextInputProps['onEndEditing']
}

const MAX_LENGTH = 1000

/** The field below the items while "other" is selected. */
export const OtherTextField = ({
  onOtherValueChange,
  otherValue,
  otherPlaceholder = '',
  onOtherEndEditing,
  testID,
}: OtherTextProps & { testID: string }) => (
  <TextArea
    value={otherValue}
    onChange={onOtherValueChange}
    onEndEditing={onOtherEndEditing}
    placeholder={otherPlaceholder}
    maxLength={MAX_LENGTH}
    containerStyle={styles.field}
    testID={testID}
  />
)

const styles = StyleSheet.create({ field: { marginTop: 20 } })
