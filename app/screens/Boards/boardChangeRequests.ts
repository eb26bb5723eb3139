import { isAxiosError, type AxiosResponse } from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Endpoints } from 'app/services/server/endpoints'
import { deleteRequest, postRequest, putRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import { ServerErrorIds } from 'app/services/server/serverErrorIds'
import { convertCommentAttachment, convertListingReaction } from 'app/services/values/converters'
import { BOARD_ATTACHMENT_NAMESPACES } from 'app/records/boards/boardAttachments'
import {
  combineBoardData,
  convertBoard,
  type BoardValues,
  type Project,
} from 'app/records/boards/boardRecord'

const NAME_TAKEN = 'A project by that name already exists'

/** What a refusal says of itself, in the places that the server has for it. */
type Refusal = {
  error?: string
  body?: { error?: string }
  error_id?: string
  project?: { external_id?: string }
}

/** The server says in words that it has written something. Fails with a text for the user. */
async function write<Answer extends { message?: string }, Result>(
  location: string,
  request: Promise<AxiosResponse<Answer>>,
  convert: (answer: Answer) => Result,
  explain: (refusal: Refusal) => Error | undefined = () => undefined,
) {
  try {
    const { data } = await request
    if (data.message !== 'Success') throw new Error(JSON.stringify(data))
    return convert(data)
  } catch (error) {
    reportFailure(location, error)
    const refusal = isAxiosError<Refusal>(error) ? error.response?.data : undefined
    throw (
      (refusal && explain(refusal)) ??
      new Error(localized('common.exceptions.something_went_wrong'))
    )
  }
}

const explainName =
  ({ name = '' }: BoardValues) =>
  ({ body, error }: Refusal) =>
    (body?.error ?? error) === NAME_TAKEN
      ? new Error(localizedWithArgs('screens.boards.create_board.exceptions.reserved_name', name))
      : undefined

type Created = { message?: string; body?: { project?: Project }; attachment?: { _id?: string } }

/** Makes a board that holds the listing from the start. */
export const createBoardRequest = (listingId: string, values: BoardValues) =>
  write(
    'createBoardRequest',
    postRequest<Created>({
      endpoint: Endpoints.CreateBoard,
      data: {
        ns: BOARD_ATTACHMENT_NAMESPACES.Board,
        value: listingId,
        project: combineBoardData(values),
      },
    }),
    ({ body, attachment }) => {
      const board = convertBoard(body?.project)
      const favBoardAttachment = { listingId, boardId: board.id, id: attachment?._id ?? null }
      return { board, favBoardAttachment }
    },
    explainName(values),
  )

/** Sends only the values that are given. */
export const editBoardRequest = (boardId: string, changes: BoardValues) =>
  write(
    'editBoardRequest',
    putRequest<{ message?: string; project?: Project }>({
      endpoint: Endpoints.EditBoard,
      params: { boardId },
      data: combineBoardData(changes),
    }),
    ({ project }) => convertBoard(project),
    explainName(changes),
  )

export const deleteBoardRequest = (boardId: string) =>
  write(
    'deleteBoardRequest',
    deleteRequest<{ message?: string }>({ endpoint: Endpoints.DeleteBoard, params: { boardId } }),
    () => {},
  )

/** The server makes one copy of a board for each user. */
export class AlreadyDuplicated extends Error {
  constructor(readonly externalId?: string) {
    super(localized('screens.board.duplicated_board_bottom_sheet.title'))
  }
}

export const duplicateBoardRequest = (boardId: string) =>
  write(
    'duplicateBoardRequest',
    postRequest<{ message?: string; project?: Project }>({
      endpoint: Endpoints.DuplicateBoard,
      params: { boardId },
    }),
    ({ project }) => convertBoard(project),
    ({ error_id, project }) =>
      error_id === ServerErrorIds.duplicate_name_error
        ? new AlreadyDuplicated(project?.external_id)
        : undefined,
  )

type Attached = { message?: string; attachment?: Parameters<typeof convertCommentAttachment>[0] }

const attach = <Result>(
  location: string,
  endpoint: string,
  data: { project: string; value: string; ns: string } & Record<string, unknown>,
  convert: (attachment: NonNullable<Attached['attachment']>) => Result,
) =>
  write(location, postRequest<Attached>({ endpoint, data }), ({ attachment = {} }) =>
    convert(attachment),
  )

const { Upvote, Downvote, Comment, Collaborator } = BOARD_ATTACHMENT_NAMESPACES

type Target = { boardId: string; attachmentId: string }

export const likeListingRequest = ({ boardId: project, attachmentId: value }: Target) =>
  attach(
    'likeListingRequest',
    Endpoints.LikeListing,
    { project, value, ns: Upvote },
    convertListingReaction,
  )

export const dislikeListingRequest = ({ boardId: project, attachmentId: value }: Target) =>
  attach(
    'dislikeListingRequest',
    Endpoints.DislikeListing,
    { project, value, ns: Downvote },
    convertListingReaction,
  )

export const commentListingRequest = (
  { boardId: project, attachmentId: value }: Target,
  text: string,
) =>
  attach(
    'commentListingRequest',
    Endpoints.CommentListing,
    { project, value, ns: Comment, data: { text } },
    convertCommentAttachment,
  )

/** Takes the place that an invitation offers. */
export const joinBoardRequest = (
  boardId: string,
  ssoId: string,
  project_invite_id: string | null,
) =>
  attach(
    'joinBoardRequest',
    Endpoints.JoinBoard,
    { project: boardId, value: ssoId, ns: Collaborator, project_invite_id },
    () => {},
  )

/** Gives the id of what is gone. */
export const removeReactionRequest = (attachmentId: string) =>
  requireAnswer(
    'removeReactionRequest',
    deleteRequest<{ _id?: string }>({
      endpoint: Endpoints.RemoveReaction,
      params: { attachmentId },
    }),
    ({ _id }) => _id,
  )

export const inviteByEmailToBoardRequest = (boardId: string, emails: string[], message: string) =>
  requireAnswer(
    'inviteByEmailToBoardRequest',
    postRequest({
      endpoint: Endpoints.InviteByEmailToBoard,
      params: { boardId },
      data: { emails, message },
    }),
    () => {},
    'screens.add_collaborators.exception.try_again',
  )
