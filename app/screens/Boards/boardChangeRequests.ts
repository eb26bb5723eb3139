import type { AxiosResponse } from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { required, object, string, type Infer } from 'app/basics/schema'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { UserFacingError } from 'app/i18n/UserFacingError'
import {
  boardAttachmentFields,
  BOARD_ATTACHMENT_NAMESPACES,
  convertCommentAttachment,
  convertListingReaction,
} from 'app/records/boards/boardAttachments'
import { combineBoardData, convertBoard, type BoardValues } from 'app/records/boards/boardRecord'
import { addOnce } from 'app/services/server/addOnce'
import { deleteIfExists } from 'app/services/server/deleteIfExists'
import { Endpoints } from 'app/services/server/endpoints'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { deleteRequest, postRequest, putRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { sendOnce } from 'app/services/server/sendOnce'
import { ServerErrorIds } from 'app/services/server/serverErrorIds'
import { fetchBoardAttachments, fetchUserBoard } from './boardsRequests'

const NAME_TAKEN = 'A project by that name already exists'

/** The body of an HTTP error. The server puts the message in `error` or in `body.error`. */
const errorBody = object({
  error: string(),
  body: object({ error: string() }),
  error_id: string(),
  project: object({ external_id: string() }),
})

type ErrorBody = Infer<typeof errorBody>

const writeResponse = object({
  message: required(string()),
  project: convertBoard,
  /** Contains the new board if it was created together with its first listing. */
  body: object({ project: convertBoard }, {}),
  attachment: object(boardAttachmentFields, {}),
})

type WriteResponse = Infer<typeof writeResponse>

/**
 * Sends a change. It has succeeded only if the response contains the `message` "Success". `explain` can turn the body
 * of an HTTP error into an error with a text for the user.
 */
async function write<Result>(
  location: string,
  request: Promise<AxiosResponse<unknown>>,
  convert: (response: WriteResponse) => Result,
  explain: (errorBody: ErrorBody) => Error | undefined = () => undefined,
) {
  try {
    const { data } = await request
    const response = parseOrThrow(writeResponse, data)
    if (response.message !== 'Success') throw new Error(JSON.stringify(data))
    return convert(response)
  } catch (error) {
    reportFailure(location, error)
    const reason = parseErrorBody(errorBody, error)
    throw (reason && explain(reason)) ?? error
  }
}

const explainTakenName =
  ({ name = '' }: BoardValues) =>
  ({ body, error }: ErrorBody) =>
    (body?.error ?? error) === NAME_TAKEN
      ? new UserFacingError(
          localizedWithArgs('screens.boards.create_board.exceptions.reserved_name', name),
        )
      : undefined

/** Creates a board that contains the listing. */
export const createBoardRequest = (listingId: string, values: BoardValues) =>
  write(
    'createBoardRequest',
    postRequest({
      endpoint: Endpoints.CreateBoard,
      data: {
        ns: BOARD_ATTACHMENT_NAMESPACES.Board,
        value: listingId,
        project: combineBoardData(values),
      },
    }),
    ({ body, attachment }) => {
      const board = body.project
      return { board, favBoardAttachment: { listingId, boardId: board.id, id: attachment._id } }
    },
    explainTakenName(values),
  )

/** Sends only the values that are given. */
export const editBoardRequest = (boardId: string, changes: BoardValues) =>
  write(
    'editBoardRequest',
    putRequest({
      endpoint: Endpoints.EditBoard,
      params: { boardId },
      data: combineBoardData(changes),
    }),
    ({ project }) => project,
    explainTakenName(changes),
  )

export const deleteBoardRequest = (boardId: string) =>
  deleteIfExists(
    write(
      'deleteBoardRequest',
      deleteRequest({ endpoint: Endpoints.DeleteBoard, params: { boardId } }),
      () => {},
    ),
  )

/** The server allows each user one copy of a board. `externalId` is that of the existing copy. */
export class AlreadyDuplicated extends UserFacingError {
  constructor(readonly externalId?: string) {
    super(localized('screens.board.duplicated_board_bottom_sheet.title'))
  }
}

export const duplicateBoardRequest = (boardId: string) =>
  write(
    'duplicateBoardRequest',
    postRequest({
      endpoint: Endpoints.DuplicateBoard,
      params: { boardId },
    }),
    ({ project }) => project,
    ({ error_id, project }) =>
      error_id === ServerErrorIds.duplicate_name_error
        ? new AlreadyDuplicated(project?.external_id)
        : undefined,
  )

const attach = <Result>(
  location: string,
  endpoint: string,
  data: { project: string; value: string; ns: string } & Record<string, unknown>,
  convert: (attachment: WriteResponse['attachment']) => Result,
) => write(location, postRequest({ endpoint, data }), ({ attachment }) => convert(attachment))

const { Upvote, Downvote, Comment, Collaborator } = BOARD_ATTACHMENT_NAMESPACES

/** A listing on a board, and the user who comments on it or votes. */
type Target = { boardId: string; attachmentId: string; ssoId: string }

/** Idempotent update: after a lost response, looks for the user's vote on the board. */
const voteRequest =
  (location: string, endpoint: string, ns: string, kind: 'likes' | 'dislikes') =>
  ({ boardId, attachmentId, ssoId }: Target) =>
    sendOnce(
      () =>
        attach(
          location,
          endpoint,
          { project: boardId, value: attachmentId, ns },
          convertListingReaction,
        ),
      async () =>
        (await fetchBoardAttachments(boardId))[kind][attachmentId]?.find(
          ({ createdBySsoId }) => createdBySsoId === ssoId,
        ),
    )

export const likeListingRequest = voteRequest(
  'likeListingRequest',
  Endpoints.LikeListing,
  Upvote,
  'likes',
)

export const dislikeListingRequest = voteRequest(
  'dislikeListingRequest',
  Endpoints.DislikeListing,
  Downvote,
  'dislikes',
)

/** Idempotent create: after a lost response, looks for the new comment on the board. */
export const commentListingRequest = (
  { boardId, attachmentId, ssoId }: Target,
  text: string,
  existingIds?: unknown[],
) =>
  addOnce(
    `comment/${attachmentId}`,
    { comment: text, createdBySsoId: ssoId },
    {
      send: () =>
        attach(
          'commentListingRequest',
          Endpoints.CommentListing,
          { project: boardId, value: attachmentId, ns: Comment, data: { text } },
          convertCommentAttachment,
        ),
      fetchExisting: async () =>
        (await fetchBoardAttachments(boardId)).comments[attachmentId] ?? [],
      existingIds,
    },
  )

type BoardIds = { boardId: string; externalId: string }

/** Accepts an invitation. Idempotent update: after a lost response, looks for the user among the members. */
export const joinBoardRequest = (
  { boardId, externalId }: BoardIds,
  ssoId: string,
  project_invite_id: string | null,
) =>
  sendOnce(
    () =>
      attach(
        'joinBoardRequest',
        Endpoints.JoinBoard,
        { project: boardId, value: ssoId, ns: Collaborator, project_invite_id },
        () => {},
      ),
    async () =>
      (await fetchUserBoard(externalId)).collaborators.some((person) => person.ssoId === ssoId),
  )

/** Returns the id of the removed reaction. */
export async function removeReactionRequest(attachmentId: string) {
  const request = deleteRequest({ endpoint: Endpoints.RemoveReaction, params: { attachmentId } })
  await deleteIfExists(requireResponse('removeReactionRequest', request, () => {}))
  return attachmentId
}

export function inviteByEmailToBoardRequest(
  { boardId, externalId }: BoardIds,
  emails: string[],
  message: string,
  existingIds?: unknown[],
) {
  const invite = (emails: string[]) =>
    requireResponse(
      'inviteByEmailToBoardRequest',
      postRequest({
        endpoint: Endpoints.InviteByEmailToBoard,
        params: { boardId },
        data: { emails, message },
      }),
      () => {},
      'screens.add_collaborators.exception.try_again',
    )
  return addOnce(
    `collaborators/${externalId}`,
    // All addresses are invited in one request, so it is enough to find the first one.
    { email: emails[0], emails, message },
    {
      send: () => invite(emails),
      // The board's members include invited people.
      async fetchExisting() {
        const { emails: invited } = await fetchUserBoard(externalId)
        return invited.map((email) => ({ id: email, email, invited }))
      },
      change({ invited }) {
        const others = emails.filter((email) => !invited.includes(email))
        // Addresses that an earlier try has invited keep its message, unless there are no others to invite.
        return invite(others.length ? others : emails)
      },
      existingIds,
    },
  )
}
