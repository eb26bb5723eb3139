import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { TextArea } from 'app/components/fields/TextArea'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectBoardDescription } from 'app/screens/Boards/boardFormSelectors'
import { changeBoardDescription } from 'app/records/boards/boardFormSlice'
import { BoardPickerScreen } from './BoardPickerScreen'
import { useBoardForm, useFormBoardId } from './useBoardForm'

const MOST_LETTERS = 130

export function AddDescriptionScreen() {
  const dispatch = useDispatch()
  const externalId = useFormBoardId()
  const { value, isValid } = useBoardForm(selectBoardDescription)
  const title = localized('screens.add_description.title')
  return (
    <BoardPickerScreen
      title={title}
      field={
        <TextArea
          value={value}
          onChange={(text) => dispatch(changeBoardDescription({ externalId, value: text }))}
          aria-label={title}
          placeholder={localized('screens.add_description.text_area.placeholder')}
          maxLength={MOST_LETTERS}
          hasError={!isValid}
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
