/*
 * Builds the messages that confirm a change to boards and hands each to NotifyUser, so callers
 * need only a function call and no component of their own. The listing message gets ids rather
 * than a board and reads the store while it is shown, which decides its text, its destination and
 * whether its undo can be pressed. The other messages are given what they show.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { referrerSources } from 'app/analytics/referrerSources'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { ToastMessage } from 'app/components/toasts/ToastMessage'
import { PRESET_DURATION } from 'app/components/toasts/toastPresets'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { undoChanges, type SavedListing } from 'app/records/boards/allBoardsSlice'
import { selectBoardById, selectCanUndo } from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** How the boards of a listing have changed. */
export const boardChangeActionTypes = {
  Removed: 'removed',
  Saved: 'saved',
  SavedAndRemoved: 'savedAndRemoved',
} as const

type BoardChange = {
  /** Whether several boards were changed. */
  multiple: boolean
  actionType?: (typeof boardChangeActionTypes)[keyof typeof boardChangeActionTypes]
  boardId?: string | null
  listingImageId: string | null
  /** The change that "Undo" reverts. */
  saved?: SavedListing
}

/**
 * Keyed by action type, then by whether several boards changed: 'removed' with multiple false
 * gives the key ending in removed.single. The combined change repeats one key for both, which
 * spares the lookup a special case.
 */
const changeTexts = {
  removed: {
    multiple: 'components.toasts.listing_in_boards_message.title.removed.multiple',
    single: 'components.toasts.listing_in_boards_message.title.removed.single',
  },
  saved: {
    multiple: 'components.toasts.listing_in_boards_message.title.saved.multiple',
    single: 'components.toasts.listing_in_boards_message.title.saved.single',
  },
  savedAndRemoved: {
    multiple: 'components.toasts.listing_in_boards_message.title.saved_and_removed',
    single: 'components.toasts.listing_in_boards_message.title.saved_and_removed',
  },
} as const

/**
 * The default makes a change without an actionType read as saved, with a View button instead of
 * Undo.
 */
function ListingInBoardsMessage({ actionType = 'saved', saved, ...change }: BoardChange) {
  const dispatch = useDispatch()
  const [isUndone, setIsUndone] = useState(false)
  const { changeReferrerSource } = useScreenTracking()
  // A missing id becomes null for the selector. If no board is found, the name falls back to an
  // empty string and view opens the list.
  const board = useAppSelector((state) => selectBoardById(state, change.boardId ?? null))
  const canUndo = useAppSelector((state) => selectCanUndo(state, saved?.changes))
  const isSaved = actionType === boardChangeActionTypes.Saved

  function view() {
    changeReferrerSource(referrerSources.ListingInBoardsToastViewButton, true)
    // Several boards have no single destination, and a board without an externalId cannot be
    // opened, so both cases go to the list.
    if (change.multiple || !board?.externalId) Navigate('BoardsScreen')
    else Navigate('BoardScreen', { externalId: board.externalId })
  }

  function undo() {
    // Once this is set, the next render passes no onPress, so a later press cannot dispatch the
    // same undo again.
    setIsUndone(true)
    if (saved) dispatch(undoChanges(saved))
  }

  return (
    <ToastMessage
      imageId={change.listingImageId}
      subtitle={localizedWithArgs(
        changeTexts[actionType][change.multiple ? 'multiple' : 'single'],
        board?.name ?? '',
      )}
      buttonLabel={
        isSaved
          ? localized('components.toasts.listing_in_boards_message.button.view')
          : localized('components.toasts.listing_in_boards_message.button.undo')
      }
      onPress={isSaved ? view : canUndo && !isUndone ? undo : undefined}
    />
  )
}

const BoardDeletedMessage = ({ name }: { name: string }) => (
  <ToastMessage
    title={name}
    subtitle={localized('components.toasts.board_deleted.title')}
    contentContainerStyle={styles.wholeRow}
  />
)

/**
 * Takes the externalId directly, so opening the copy does not depend on finding it in the store.
 */
function BoardDuplicatedMessage({ name, externalId }: { name: string; externalId: string }) {
  const { changeReferrerSource } = useScreenTracking()
  return (
    <ToastMessage
      title={name}
      subtitle={localized('components.toasts.board_duplicated.title')}
      onPress={() => {
        // Set before navigating, so that the source is in place when the board screen opens.
        changeReferrerSource(referrerSources.BoardDuplicatedToastViewButton, true)
        Navigate('BoardScreen', { externalId })
      }}
    />
  )
}

const InvitedCollaboratorMessage = ({ multiple }: { multiple: boolean }) => (
  <ToastMessage
    title={
      multiple
        ? localized('components.toasts.invited_collaborator.title.multiple')
        : localized('components.toasts.invited_collaborator.title.single')
    }
    subtitle={localized('components.toasts.invited_collaborator.title.added')}
  />
)

export const showListingInBoardsSuccessToast = (change: BoardChange) =>
  NotifyUser(<ListingInBoardsMessage {...change} />, 'warning', PRESET_DURATION)

export const showDeletedBoardSuccessToast = (name: string) =>
  NotifyUser(<BoardDeletedMessage name={name} />, 'warning', PRESET_DURATION)

export const showDuplicatedBoardSuccessToast = (name: string, externalId: string) =>
  NotifyUser(
    <BoardDuplicatedMessage name={name} externalId={externalId} />,
    'warning',
    PRESET_DURATION,
  )

export const showInvitedCollaboratorSuccessToast = (multiple: boolean) =>
  NotifyUser(<InvitedCollaboratorMessage multiple={multiple} />, 'warning', PRESET_DURATION)

/**
 * Defined below its use, which works because styles is read only when the message renders, after
 * the module has loaded.
 */
const styles = StyleSheet.create({ wholeRow: { flexGrow: 1 } })
