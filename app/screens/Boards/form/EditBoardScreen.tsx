import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { Divider } from 'app/components/layout/Divider'
import { RadioButton } from 'app/components/selection/RadioButton'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { localized } from 'app/i18n/localized'
import {
  selectBoardDescription,
  selectBoardName,
  selectBoardWithDuplicatedName,
  selectIsNotificationsEnabled,
} from 'app/screens/Boards/boardFormSelectors'
import {
  changeBoardIsNotificationsEnabled,
  changeBoardNameError,
} from 'app/records/boards/boardFormSlice'
import { selectActiveBoardName } from 'app/records/boards/boardsSelectors'
import { useOwnBoard } from 'app/screens/Boards/useOwnBoard'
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
function useDuplicatedNameCheck(isBoardHeld: boolean) {
  const dispatch = useDispatch()
  const { value } = useAppSelector(selectBoardName)
  const ownName = useAppSelector(selectActiveBoardName)
  const duplicateId = useAppSelector(selectBoardWithDuplicatedName)
  useEffect(() => {
    if (!isBoardHeld || duplicateId === null || value === ownName) return
    dispatch(
      changeBoardNameError(localized('screens.edit_board.input.name.error.duplicated_board_name')),
    )
  }, [dispatch, isBoardHeld, value, ownName, duplicateId])
}

/** Changes the open board's details. */
export function EditBoardScreen() {
  const dispatch = useDispatch()
  const { value: description } = useAppSelector(selectBoardDescription)
  const isNotified = useAppSelector(selectIsNotificationsEnabled)
  const { isHeld, hasFailed, load } = useOwnBoard()
  useDuplicatedNameCheck(isHeld)

  const setNotified = (value: boolean) => void dispatch(changeBoardIsNotificationsEnabled(value))
  return (
    <BoardFormScrollView title={localized('screens.edit_board.title')}>
      {hasFailed && <LoadFailure onRetry={load} />}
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
