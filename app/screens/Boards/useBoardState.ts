/*
 * Combines the stored state of one board with the current user's rights on it. The hook looks up
 * sign-in, invite validity and the collaborator entry, then hands them as plain booleans to
 * getAccessLevel, which decides without reading the store.
 */
import {
  selectAttachedListings,
  selectBoard,
  selectCollaboratorBySsoId,
  selectIsBoardLoading,
  selectIsProjectInviteIdValid,
} from 'app/records/boards/boardsSelectors'
import { selectIsAuthorized } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'

export const boardsAccessLevel = {
  full: 'FULL_ACCESS',
  limitedUnauthorizedInvite: 'LIMITED_UNAUTHORIZED_INVITE',
  limitedAuthorizedInvite: 'LIMITED_AUTHORIZED_INVITE',
  viewOnly: 'VIEW_ONLY',
} as const

export type BoardsAccessLevel = (typeof boardsAccessLevel)[keyof typeof boardsAccessLevel]

/** @internal */
export function getAccessLevel(
  isAuthorized: boolean,
  isCollaborator: boolean,
  isInviteIdValid: boolean,
): BoardsAccessLevel {
  // The order matters: the next check catches every remaining collaborator, so a signed-out
  // collaborator gets viewOnly even with a valid invite. Only a non-collaborator with a valid
  // invite reaches the limited levels, where sign-in picks which one.
  if (isAuthorized && isCollaborator) return boardsAccessLevel.full
  if (isCollaborator || !isInviteIdValid) return boardsAccessLevel.viewOnly
  return isAuthorized
    ? boardsAccessLevel.limitedAuthorizedInvite
    : boardsAccessLevel.limitedUnauthorizedInvite
}

/** A board, and what the user may do on it. */
export function useBoardState(externalId: string) {
  const ssoId = useAppSelector(ssoIdSelector)
  const isAuthorized = useAppSelector(selectIsAuthorized)
  const isInviteIdValid = useAppSelector((state) => selectIsProjectInviteIdValid(state, externalId))
  const collaborator = useAppSelector((state) =>
    selectCollaboratorBySsoId(state, externalId, ssoId),
  )
  // These selectors are hooks inside an object literal, so they must stay unconditional.
  return {
    board: useAppSelector((state) => selectBoard(state, externalId)),
    isLoading: useAppSelector((state) => selectIsBoardLoading(state, externalId)),
    attachedListings: useAppSelector((state) => selectAttachedListings(state, externalId)),
    hasFullAccess: isAuthorized && Boolean(collaborator),
    isInviteIdValid,
    isAuthorized,
    collaborator,
    accessLevel: getAccessLevel(isAuthorized, Boolean(collaborator), isInviteIdValid),
  }
}
