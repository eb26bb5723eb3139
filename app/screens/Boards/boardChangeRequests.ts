import type { AxiosResponse } from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { required, record, text, type Infer } from 'app/basics/schema'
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

/** What a refusal says of itself, in the places that the server has for it. */
const refusal = record({
  error: text(),
  body: record({ error: text() }),
  error_id: text(),
  project: record({ external_id: text() }),
})

type Refusal = Infer<typeof refusal>

const written = record({
  message: required(text()),
  project: convertBoard,
  /** What is made together with something else. */
  body: record({ project: convertBoard }, {}),
  attachment: record(boardAttachmentFields, {}),
})

type Written = Infer<typeof written>

/** The server says in words that it has written something. What it refuses may be explained to the user. */
async function write<Result>(
  location: string,
  request: Promise<AxiosResponse<unknown>>,
  convert: (answer: Written) => Result,
  explain: (refusal: Refusal) => Error | undefined = () => undefined,
) {
  try {
    const { data } = await request
    const answer = parseOrThrow(written, data)
    if (answer.message !== 'Success') throw new Error(JSON.stringify(data))
    return convert(answer)
  } catch (error) {
    reportFailure(location, error)
    const reason = parseErrorBody(refusal, error)
    throw (reason && explain(reason)) ?? error
  }
}

const explainName =
  ({ name = '' }: BoardValues) =>
  ({ body, error }: Refusal) =>
    (body?.error ?? error) === NAME_TAKEN
      ? new UserFacingError(
          localizedWithArgs('screens.boards.create_board.exceptions.reserved_name', name),
        )
      : undefined

/** Makes a board that holds the listing from the start. */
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
    explainName(values),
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
    explainName(changes),
  )

export const deleteBoardRequest = (boardId: string) =>
  deleteIfExists(
    write(
      'deleteBoardRequest',
      deleteRequest({ endpoint: Endpoints.DeleteBoard, params: { boardId } }),
      () => {},
    ),
  )

/** The server makes one copy of a board for each user. */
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
  convert: (attachment: Written['attachment']) => Result,
) => write(location, postRequest({ endpoint, data }), ({ attachment }) => convert(attachment))

const { Upvote, Downvote, Comment, Collaborator } = BOARD_ATTACHMENT_NAMESPACES

/** A listing of a board, and who says something of it. */
type Target = { boardId: string; attachmentId: string; ssoId: string }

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

export const commentListingRequest = (
  { boardId, attachmentId, ssoId }: Target,
  text: string,
  held?: unknown[],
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
      read: async () => (await fetchBoardAttachments(boardId)).comments[attachmentId] ?? [],
      held,
    },
  )

type Shared = { boardId: string; externalId: string }

/** Takes the place that an invitation offers. */
export const joinBoardRequest = (
  { boardId, externalId }: Shared,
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

/** Gives the id of what is gone. */
export async function removeReactionRequest(attachmentId: string) {
  const request = deleteRequest({ endpoint: Endpoints.RemoveReaction, params: { attachmentId } })
  await deleteIfExists(requireResponse('removeReactionRequest', request, () => {}))
  return attachmentId
}

export function inviteByEmailToBoardRequest(
  { boardId, externalId }: Shared,
  emails: string[],
  message: string,
  held?: unknown[],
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
    // One of them stands for all: they are invited together.
    { email: emails[0], emails, message },
    {
      send: () => invite(emails),
      // The board lists those who are invited, too.
      async read() {
        const { emails: invited } = await fetchUserBoard(externalId)
        return invited.map((email) => ({ id: email, email, invited }))
      },
      change({ invited }) {
        const others = emails.filter((email) => !invited.includes(email))
        // Whoever is invited by now has the former message.
        return invite(others.length ? others : emails)
      },
      held,
    },
  )
}
