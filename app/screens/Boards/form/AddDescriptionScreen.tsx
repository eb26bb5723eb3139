/*
 * Edits the board's description. Unlike the activity and location pickers, it has no list and no
 * local draft: each change of the text goes straight to the form, so nothing needs confirming
 * before the user leaves.
 */
import { StyleSheet } from 'react-native'
import { TextArea } from 'app/components/fields/TextArea'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { isDescriptionValid } from './boardFormRules'
import { BoardPickerScreen } from './BoardPickerScreen'
import { useBoardForm } from './useBoardForm'

/**
 * Limits what can be typed. Whether the error shows is decided separately, by
 * `isDescriptionValid`.
 */
const MAX_LENGTH = 130

export function AddDescriptionScreen() {
  const { values, updateValues } = useBoardForm()
  // A description that isn't set becomes an empty text, so both the input and the check get a
  // string.
  const { description = '' } = values
  const title = localized('screens.add_description.title')
  return (
    <BoardPickerScreen
      title={title}
      field={
        <TextArea
          value={description}
          onChange={(text) => updateValues({ description: text })}
          aria-label={title}
          placeholder={localized('screens.add_description.text_area.placeholder')}
          maxLength={MAX_LENGTH}
          hasError={!isDescriptionValid(description)}
          errorMessage={localized('screens.add_description.text_area.error_message.max_length')}
          autoCorrect={false}
          autoFocus
          selectTextOnFocus
          style={styles.text}
          testID={testIDs.screens.addDescription.enterDescriptionInput}
        />
      }
    />
  )
}

const styles = StyleSheet.create({ text: { borderWidth: 0, paddingHorizontal: 0 } })
