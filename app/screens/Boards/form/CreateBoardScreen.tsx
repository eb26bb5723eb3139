import { useNavigation } from '@react-navigation/native'
import { View, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { getAllBoardsRequest } from 'app/records/boards/allBoardsSlice'
import { useForm } from 'app/services/forms/useForm'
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

/** How long the form takes to close, in milliseconds. */
const CLOSING_TIME = 350

/** Creates a board for the listing that is being saved. */
export function CreateBoardScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { key, stored, namesake } = useBoardForm()
  const { isSubmitting, isSaved } = useForm(key, stored, {
    isKeptUnsaved: true,
    onSubmitError(reason) {
      showErrorToast(reason)
      // If the name is taken, the form offers the board that has it, once the boards are refetched.
      dispatch(getAllBoardsRequest())
    },
  })
  useCreateBoardFocus()
  useRunWhileFocused(() => {
    if (!isSaved) return
    navigation.goBack()
    setTimeout(() => Navigate('ShareBoardScreen'), CLOSING_TIME)
  }, [isSaved])

  return (
    <View style={styles.screen}>
      {isSubmitting && <ScreenLoader />}
      <BoardFormScrollView title={localized('screens.create_board.title')}>
        <BoardNameInput />
        {/* After saving, the new board itself has the name, too. */}
        {!isSaved && namesake?.id && (
          <DuplicatedNameError name={namesake.name.trim()} boardId={namesake.id} />
        )}
        <BoardDetailRows sources={sources} isNew />
      </BoardFormScrollView>
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
