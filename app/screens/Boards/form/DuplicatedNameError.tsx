import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { useDispatch } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { toggleSelectedBoard } from 'app/records/boards/allBoardsSlice'
import { selectSelectedBoardsByListing } from 'app/records/boards/boardsSelectors'
import { openBoardsSheet } from 'app/screens/Boards/BoardsSheetSubject'
import { formGivenUp } from 'app/services/forms/formsSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The time in which the form leaves the screen. */
const LEAVING = 350

/** Offers the board that has the typed name already. */
export function DuplicatedNameError({ name, boardId }: { name: string; boardId: string }) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const selected = useAppSelector(selectSelectedBoardsByListing)

  const saveThere = () => {
    navigation.goBack()
    if (!selected.some((board) => board.boardId === boardId)) dispatch(toggleSelectedBoard(boardId))
    dispatch(formGivenUp({ key: 'newBoard/' }))
    setTimeout(openBoardsSheet, LEAVING)
  }

  return (
    <TouchableOpacity
      role="button"
      activeOpacity={legacyTheme.opacity.active}
      onPress={saveThere}
      style={styles.banner}
    >
      <Text
        style={styles.text}
        testID={resolveTestID(testIDs.screens.boardForm.duplicatedNameInputError)}
      >
        {localizedWithArgs('screens.create_board.input.name.error.duplicated_board_name', name)}
      </Text>
      <ChevronRightIcon color={colors.red} />
    </TouchableOpacity>
  )
}

const { borderRadius, colors, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: borderRadius.regular,
    backgroundColor: colors.red100,
  },
  text: { ...corvantiaTypography.Small, flex: 1, color: colors.red },
})
