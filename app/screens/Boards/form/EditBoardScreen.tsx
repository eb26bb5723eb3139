import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { Divider } from 'app/components/layout/Divider'
import { RadioButton } from 'app/components/selection/RadioButton'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import {
  selectFormBoard,
  selectBoardDescription,
  selectBoardName,
  selectBoardWithDuplicatedName,
  selectIsNotificationsEnabled,
} from 'app/screens/Boards/boardFormSelectors'
import {
  changeBoardIsNotificationsEnabled,
  changeBoardNameError,
} from 'app/records/boards/boardFormSlice'
import { useBoard } from 'app/records/boards/useBoard'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { useAppSelector } from 'app/session/useAppSelector'
import { BoardDetailRows } from './BoardDetailRows'
import { BoardFormRow } from './BoardFormRow'
import { BoardFormScrollView } from './BoardFormScrollView'
import { BoardNameInput } from './BoardNameInput'

const ids = testIDs.screens.boardForm
const sources = {
  activity: referrerSources.EditBoardActivityRow,
  date: referrerSources.EditBoardActivityDateRow,
  location: referrerSources.EditBoardLocationRow,
}

/** Refuses the name of another board of the user's. */
function useDuplicatedNameCheck() {
  const dispatch = useDispatch()
  const { value } = useAppSelector(selectBoardName)
  const ownName = useAppSelector(selectFormBoard)?.name
  const duplicateId = useAppSelector(selectBoardWithDuplicatedName)
  useEffect(() => {
    if (duplicateId === null || value === ownName) return
    dispatch(
      changeBoardNameError(localized('screens.edit_board.input.name.error.duplicated_board_name')),
    )
  }, [dispatch, value, ownName, duplicateId])
}

/** Changes a board's details. */
export function EditBoardScreen() {
  const dispatch = useDispatch()
  const { value: description } = useAppSelector(selectBoardDescription)
  const isNotified = useAppSelector(selectIsNotificationsEnabled)
  useBoard(useRoute<RouteProp<BoardsParams, 'EditBoardScreen'>>().params.externalId)
  useDuplicatedNameCheck()

  const setNotified = (value: boolean) => void dispatch(changeBoardIsNotificationsEnabled(value))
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
