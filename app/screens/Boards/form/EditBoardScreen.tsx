import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { Divider } from 'app/components/layout/Divider'
import { RadioButton } from 'app/components/selection/RadioButton'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import {
  selectBoardDescription,
  selectBoardFormSuccess,
  selectBoardName,
  selectBoardWithDuplicatedName,
  selectIsNotificationsEnabled,
} from 'app/screens/Boards/boardFormSelectors'
import {
  changeBoardIsNotificationsEnabled,
  changeBoardNameError,
} from 'app/records/boards/boardFormSlice'
import { selectBoardId } from 'app/records/boards/boardsSelectors'
import { useBoard } from 'app/records/boards/useBoard'
import { BoardDetailRows } from './BoardDetailRows'
import { BoardFormRow } from './BoardFormRow'
import { BoardFormScrollView } from './BoardFormScrollView'
import { BoardNameInput } from './BoardNameInput'
import { useBoardForm, useFormBoardId } from './useBoardForm'

const ids = testIDs.screens.boardForm
const sources = {
  activity: referrerSources.EditBoardActivityRow,
  date: referrerSources.EditBoardActivityDateRow,
  location: referrerSources.EditBoardLocationRow,
}

/** Refuses the name of another board of the user's. */
function useDuplicatedNameCheck() {
  const dispatch = useDispatch()
  const externalId = useFormBoardId()
  const { value: name } = useBoardForm(selectBoardName)
  const ownId = useBoardForm(selectBoardId)
  const duplicateId = useBoardForm(selectBoardWithDuplicatedName)
  useEffect(() => {
    if (duplicateId === null || duplicateId === ownId) return
    const value = localized('screens.edit_board.input.name.error.duplicated_board_name')
    dispatch(changeBoardNameError({ externalId, value }))
  }, [dispatch, externalId, name, ownId, duplicateId])
}

/** Changes a board's details. */
export function EditBoardScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const externalId = useFormBoardId()
  const { value: description } = useBoardForm(selectBoardDescription)
  const isNotified = useBoardForm(selectIsNotificationsEnabled)
  const isSaved = useBoardForm(selectBoardFormSuccess)
  useBoard(externalId)
  useDuplicatedNameCheck()
  useRunWhileFocused(() => {
    if (isSaved) navigation.goBack()
  }, [isSaved])

  const setNotified = (value: boolean) =>
    void dispatch(changeBoardIsNotificationsEnabled({ externalId, value }))
  return (
    <BoardFormScrollView title={localized('screens.edit_board.title')}>
      <BoardNameInput />
      <BoardDetailRows sources={sources} />
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.edit_board.row.description.title')}
        displayValue={description || localized('screens.edit_board.row.description.placeholder')}
        isPlaceholder={!description}
        showArrowIcon={false}
        showEditButton
        navigateTo="AddDescriptionScreen"
        referrerSource={referrerSources.EditBoardDescriptionRow}
        testID={ids.descriptionRowContainer}
      />
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.edit_board.row.notifications.title')}
        displayValue={localized('screens.edit_board.row.notifications.description')}
        showArrowIcon={false}
        testID={ids.notificationsRowContainer}
      />
      <View role="radiogroup" style={styles.choices}>
        <RadioButton
          label={localized('screens.edit_board.row.notifications.radio_button.on')}
          value={true}
          isSelected={isNotified}
          onChange={setNotified}
        />
        <RadioButton
          label={localized('screens.edit_board.row.notifications.radio_button.off')}
          value={false}
          isSelected={!isNotified}
          onChange={setNotified}
        />
      </View>
    </BoardFormScrollView>
  )
}

const styles = StyleSheet.create({ choices: { gap: 16, marginTop: 16 } })
