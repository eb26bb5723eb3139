import { useNavigation } from '@react-navigation/native'
import { View, StyleSheet } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { BoardCreatedSubject$ } from 'app/screens/Boards/BoardCreatedSubject'
import {
  selectBoardFormLoading,
  selectBoardName,
  selectBoardWithDuplicatedName,
} from 'app/screens/Boards/boardFormSelectors'
import { useSubject } from 'app/services/state/useSubject'
import { BoardDetailRows } from './BoardDetailRows'
import { BoardFormScrollView } from './BoardFormScrollView'
import { BoardNameInput } from './BoardNameInput'
import { DuplicatedNameError } from './DuplicatedNameError'
import { useBoardForm } from './useBoardForm'
import { useCreateBoardFocus } from './useCreateBoardFocus'

const sources = {
  activity: referrerSources.CreateBoardActivityRow,
  date: referrerSources.CreateBoardActivityDateRow,
  location: referrerSources.CreateBoardLocationRow,
}

/** The time in which the form leaves the screen. */
const LEAVING = 350

/** Makes a board for the listing that is being saved. */
export function CreateBoardScreen() {
  const navigation = useNavigation()
  const isLoading = useBoardForm(selectBoardFormLoading)
  const { value: name } = useBoardForm(selectBoardName)
  const duplicateId = useBoardForm(selectBoardWithDuplicatedName)
  useCreateBoardFocus()
  useSubject(BoardCreatedSubject$, () => {
    navigation.goBack()
    setTimeout(() => Navigate('ShareBoardScreen'), LEAVING)
  })

  return (
    <View style={styles.screen}>
      {isLoading && <ScreenLoader />}
      <BoardFormScrollView title={localized('screens.create_board.title')}>
        <BoardNameInput />
        {duplicateId !== null && <DuplicatedNameError name={name.trim()} boardId={duplicateId} />}
        <BoardDetailRows sources={sources} />
      </BoardFormScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
