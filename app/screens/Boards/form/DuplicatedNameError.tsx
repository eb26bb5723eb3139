/*
 * Shows a banner that leads from the new board's form to the boards sheet, with the existing board
 * selected for the listing. A tap closes the form, discards its values and, once the closing time
 * has passed, opens the sheet. That last step runs outside rendering, so it reads the store
 * directly rather than values selected during a render.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text } from 'react-native'
import { useStore } from 'react-redux'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { changeListing, toggleSelectedBoard } from 'app/records/boards/allBoardsSlice'
import {
  selectBoardsActiveListingId,
  selectBoardsOrigin,
  selectSelectedBoardsByListing,
} from 'app/records/boards/boardsSelectors'
import { selectListing } from 'app/records/listings/listingSelectors'
import { openBoardsSheet } from 'app/screens/Boards/BoardsSheetSubject'
import { formDiscarded } from 'app/services/forms/formsSlice'
import type { RootState } from 'app/session/rootState'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { useBoardForm } from './useBoardForm'

/** How long the form takes to close, in milliseconds. */
const CLOSING_TIME = 350

/** Offers to save the listing to the existing board that has the entered name. */
export function DuplicatedNameError({ name, boardId }: { name: string; boardId: string }) {
  // The store itself is needed because `openSheet` runs after a delay, when values from the last
  // render could be outdated.
  const { dispatch, getState } = useStore<RootState>()
  const navigation = useNavigation()
  const { key, listingId } = useBoardForm()

  function openSheet() {
    const state = getState()
    // The sheet works on the active listing, so it can open as it is only if that is still the
    // form's listing.
    if (selectBoardsActiveListingId(state) === listingId) {
      openBoardsSheet()
    } else {
      // The user has tapped the heart of another listing since. `changeListing` opens the sheet, too.
      const { images, title = '' } = selectListing(state, listingId)
      // A listing without images gets null as its image, and one without a title an empty name.
      const listing = { id: listingId, imageId: images[0]?.external_id ?? null, name: title }
      dispatch(changeListing({ listing, origin: selectBoardsOrigin(state) }))
    }
    // Read afresh, not from `state`: `changeListing` may just have been dispatched, and the
    // earlier snapshot wouldn't show its effect.
    const ticked = selectSelectedBoardsByListing(getState())
    // The action toggles, so dispatching it for a board that is already ticked would untick it.
    // With boards A and B ticked, choosing B dispatches nothing, while choosing C adds C.
    if (!ticked.some((board) => board.boardId === boardId)) dispatch(toggleSelectedBoard(boardId))
  }
  // `key` and `listingId` come from the render in which the user tapped, so `openSheet` still has
  // the right listing after the form is discarded and closed.
  const saveThere = () => {
    navigation.goBack()
    dispatch(formDiscarded({ key }))
    setTimeout(openSheet, CLOSING_TIME)
  }

  return (
    <TouchableOpacity
      role="button"
      activeOpacity={opacityTokens.active}
      onPress={saveThere}
      style={styles.banner}
    >
      <Text
        style={styles.text}
        testID={resolveTestID(testIDs.screens.boardForm.duplicatedNameInputError)}
      >
        {localizedWithArgs('screens.create_board.input.name.error.duplicated_board_name', name)}
      </Text>
      <ChevronRightIcon color={colorTokens.red800} />
    </TouchableOpacity>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.red100,
  },
  text: { ...corvantiaTypography.Small, flex: 1, color: colorTokens.red800 },
})
