import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { actionTypes, changeSource, originTypes } from 'app/analytics/analyticsSlice'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { ActionButton } from 'app/components/buttons/ActionButton'
import { closeGenericSheet, openGenericSheet } from 'app/components/sheets/genericSheet'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import {
  DuplicateIcon,
  PencilIcon,
  ShareIcon,
  TrashIcon,
  TwoPeopleIcon,
} from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { duplicateBoardRequest } from 'app/records/boards/boardSlice'
import { selectIsBoardOwner } from 'app/records/boards/boardsSelectors'
import { useBoardState } from 'app/screens/Boards/useBoardState'
import { useAppSelector } from 'app/session/useAppSelector'
import { DeleteBoardBottomSheet } from './DeleteBoardBottomSheet'
import { useShareBoard } from './useShareBoard'

const ids = testIDs.screens.board
const texts = 'screens.board.menu_bottom_sheet.item'

const BoardMenuFields = {
  editBoard: { Icon: PencilIcon, text: 'edit', testID: ids.editBoardMenuButton },
  shareBoard: { Icon: ShareIcon, text: 'share_board', testID: ids.shareBoardMenuButton },
  duplicateBoard: {
    Icon: DuplicateIcon,
    text: 'duplicate_board',
    testID: ids.duplicateBoardMenuButton,
  },
  viewCollaborators: {
    Icon: TwoPeopleIcon,
    text: 'view_collaborators',
    testID: ids.viewCollaboratorsMenuButton,
  },
  deleteBoard: { Icon: TrashIcon, text: 'delete', testID: ids.deleteBoardMenuButton },
} as const

type Field = keyof typeof BoardMenuFields

/**
 * The owner can edit and delete the board, members can view its collaborators, everybody can share and duplicate it.
 * @internal
 */
export const getModalContentItems = (isOwner = false, hasFullAccess = false): Field[] => [
  ...(isOwner ? (['editBoard'] as const) : []),
  'shareBoard',
  'duplicateBoard',
  ...(hasFullAccess ? (['viewCollaborators'] as const) : []),
  ...(isOwner ? (['deleteBoard'] as const) : []),
]

/** What the user can do with a board. */
export function BoardMenuBottomSheet({ externalId }: { externalId: string }) {
  const dispatch = useDispatch()
  const { changeReferrerSource } = useScreenTracking()
  const { hasFullAccess, isAuthorized } = useBoardState(externalId)
  const isOwner = useAppSelector((state) => selectIsBoardOwner(state, externalId))
  const shareBoard = useShareBoard(externalId)

  const actions: Record<Field, () => unknown> = {
    editBoard() {
      changeReferrerSource(referrerSources.BoardMenuEditBoardButton)
      closeGenericSheet(() => Navigate('EditBoardScreen', { externalId }))
    },
    shareBoard: () => (hasFullAccess ? closeGenericSheet(() => void shareBoard()) : shareBoard()),
    duplicateBoard() {
      dispatch(changeSource({ origin: originTypes.BoardScreen, action: actionTypes.CopyBoard }))
      if (isAuthorized) {
        closeGenericSheet()
        dispatch(duplicateBoardRequest({ externalId }))
      } else {
        // A copy needs an owner, so signed-out users sign up first.
        closeGenericSheet(() => Navigate('SignUpScreen'))
      }
    },
    viewCollaborators: () =>
      closeGenericSheet(() => Navigate('ViewCollaboratorsScreen', { externalId })),
    deleteBoard: () =>
      openGenericSheet(<DeleteBoardBottomSheet externalId={externalId} />, { isDestructive: true }),
  }
  return (
    <View>
      {getModalContentItems(isOwner, hasFullAccess).map((field) => {
        const { Icon, text, testID } = BoardMenuFields[field]
        return (
          <ActionButton
            key={field}
            Icon={Icon}
            title={localized(`${texts}.${text}`)}
            testID={testID}
            onPress={actions[field]}
          />
        )
      })}
    </View>
  )
}
