import { avatarId } from './responses/people'
import { createAttachment, type Board } from './seed/boards'
import { listings } from './seed/listings'
import type { ServerState } from './state'

export const attachmentsOf = (state: ServerState, boardId: string, kind: string) =>
  state.attachments.filter(({ ns, project_id }) => ns === kind && project_id === boardId)

/** The owner, then the collaborators in the order in which they joined. */
const memberIds = (state: ServerState, board: Board) => [
  board.created_by_sso_id,
  ...attachmentsOf(state, board._id, 'COLLABORATOR').map(({ value }) => value),
]

/** The boards that a user created or joined. */
export const boardsOf = (state: ServerState, userId: string) =>
  state.boards.filter((board) => memberIds(state, board).includes(userId))

/**
 * The members of a board, then pending invitations, which are only an e-mail address. Non-members see neither
 * invitations nor addresses.
 */
export function collaboratorsOf(state: ServerState, board: Board, readerId = '') {
  const ns = 'COLLABORATOR'
  const members = memberIds(state, board).flatMap((id) => {
    const profile = state.profiles.get(id)
    if (!profile) return []
    const { SSOid, first_name, last_name, avatar_url, email } = profile
    const avatar_id = avatarId(profile)
    return [{ _id: SSOid, SSOid, ns, first_name, last_name, avatar_url, avatar_id, email }]
  })
  if (!memberIds(state, board).includes(readerId)) {
    return members.map(({ email: _, ...member }) => member)
  }
  // The address serves as the id here: anyone who knows an invitation's own id can join the board.
  const invited = [...state.boardInvites.values()]
    .filter(({ project_id }) => project_id === board._id)
    .filter(({ email }) => !members.some((member) => member.email === email))
    .map(({ email }) => ({ _id: email, ns, email }))
  return [...members, ...invited]
}

/** A board shows the first photo of its first listing. */
export function withCover(state: ServerState, board: Board) {
  const [first] = attachmentsOf(state, board._id, 'FAV_BOARD')
  const listing = listings.find(({ id }) => id === first?.value)
  return { ...board, cover_img_id: listing?.pictures[0] ?? null }
}

/** Adds the user to the members. Undefined without an invitation to this board. */
export function joinBoard(state: ServerState, boardId: string, userId: string, inviteId = '') {
  const board = state.boards.find(({ _id }) => _id === boardId)
  if (!board || state.boardInvites.get(inviteId)?.project_id !== boardId) return undefined
  const joined = attachmentsOf(state, boardId, 'COLLABORATOR').find(({ value }) => value === userId)
  if (joined) return joined
  const attachment = createAttachment(boardId, userId, userId, 'COLLABORATOR')
  state.attachments.push(attachment)
  return attachment
}
