/*
 * Lists the members of the route's board in a scrolling sheet, with a header that stays in place.
 * The members, the owner's `ssoId` and the board's id are read from the store by `externalId`;
 * each member becomes a `Collaborator` row, and comparing ids marks the creator. The plus button
 * in the header leads to the invitation form for the same board.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { IconButton } from 'app/components/buttons/IconButton'
import { BottomSheetScreen } from 'app/components/sheets/BottomSheetScreen'
import { resolvePaddingBottom } from 'app/components/sheets/bottomSheetStyles'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import {
  selectActiveBoardOwnerSsoId,
  selectBoardCollaborators,
  selectBoardId,
} from 'app/records/boards/boardsSelectors'
import { useBoard } from 'app/records/boards/useBoard'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Collaborator } from './Collaborator'

const { boardCollaboratorsBottomSheet, bottomSheet } = testIDs.components

/** The members of a board. */
export function ViewCollaboratorsScreen() {
  const { bottom } = useSafeAreaInsets()
  const { changeReferrerSource } = useScreenTracking()
  const { externalId } = useRoute<RouteProp<BoardsParams, 'ViewCollaboratorsScreen'>>().params
  // The list is drawn in the order in which the selector returns the members; nothing is sorted
  // here.
  const collaborators = useAppSelector((state) => selectBoardCollaborators(state, externalId))
  const creatorId = useAppSelector((state) => selectActiveBoardOwnerSsoId(state, externalId))
  // The invitation form's route takes this id along with `externalId`, and it can still be missing
  // from the store.
  const boardId = useAppSelector((state) => selectBoardId(state, externalId))
  useBoard(externalId)

  // Sets the referrer source first, so that it is in place when the form opens. A missing board id
  // is passed as an empty string, while `externalId` is always the route's.
  const invite = () => {
    changeReferrerSource(referrerSources.BoardViewCollaboratorsPlusButton)
    Navigate('AddCollaboratorsScreen', { boardId: boardId ?? '', externalId })
  }
  // The list's header is its first child, which is why index 0 in `stickyHeaderIndices` makes it
  // stick. Keys use `id` and fall back to `ssoId`. A member whose `ssoId` is null is not marked as
  // the creator, even if the owner's id is null too.
  return (
    <BottomSheetScreen scrolls containerStyle={styles.sheet}>
      <FlatList
        data={collaborators}
        keyExtractor={({ id, ssoId }) => id ?? ssoId ?? ''}
        renderItem={({ item }) => (
          <Collaborator
            firstName={item.firstName}
            lastName={item.lastName}
            avatarImageId={item.avatarImageId}
            isCreator={item.ssoId !== null && item.ssoId === creatorId}
          />
        )}
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[0]}
        contentContainerStyle={[styles.list, { paddingBottom: resolvePaddingBottom(bottom) }]}
        testID={resolveTestID(boardCollaboratorsBottomSheet.boardCollaboratorsBottomSheetList)}
        ListHeaderComponent={
          <View style={styles.header} testID={resolveTestID(bottomSheet.bottomSheetHeader)}>
            <CloseButton onPress={GoBack} />
            <Text role="heading" aria-level={1} style={legacyTheme.corvantiaTypography.Medium}>
              {localized('components.view_board_collaborators_sheet.title')}
            </Text>
            <IconButton aria-label={localized('screens.add_collaborators.title')} onPress={invite}>
              <PlusIcon />
            </IconButton>
          </View>
        }
      />
    </BottomSheetScreen>
  )
}

/**
 * The header needs an opaque background, since the rows scroll beneath it. The bottom inset is
 * added to the list's content, so the last row can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  // The list extends into the bottom safe area.
  sheet: { paddingBottom: 0 },
  list: { gap: 16, paddingHorizontal: 16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
    backgroundColor: colorTokens.baseWhite,
  },
})
