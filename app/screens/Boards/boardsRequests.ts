import {
  boolean,
  array,
  required,
  object,
  string,
  type Schema,
  type Infer,
} from 'app/basics/schema'
import { addDays, formatDateAs } from 'app/i18n/dates'
import {
  boardAttachmentFields,
  BOARD_ATTACHMENT_NAMESPACES,
  convertCollaborator,
  parseAttachments,
} from 'app/records/boards/boardAttachments'
import { convertBoard } from 'app/records/boards/boardRecord'
import type { SavedListingChange } from 'app/records/boards/savedListingChange'
import { convertListingItemProps } from 'app/services/listings/convertListingItemProps'
import { MAX_IDS_IN_URL } from 'app/services/server/buildUrl'
import { isNotFound } from 'app/services/server/classifyError'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest, postRequest, type RequestSpec } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'

const MAX_BOARDS = 500

const records = array(object({}), [])

/** Needs no session by default: a link to a board also works for signed-out users. */
const read = <Body, Result>(
  location: string,
  spec: RequestSpec,
  schema: Schema<Body>,
  convert: (body: Exclude<Body, undefined>) => Result,
) =>
  requireResponse(location, getRequest({ options: { useAccessToken: false }, ...spec }), (body) =>
    convert(parseOrThrow(schema, body)),
  )

const boards = object({ projects: records })

const convertProjects = ({ projects }: Infer<typeof boards>) => projects.map(convertBoard)

/** The user's active boards that have listings and were updated in the last `days`. */
export const fetchMyRecentBoards = (createdBySsoId: string, days = 90) =>
  read(
    'fetchMyRecentBoards',
    {
      endpoint: Endpoints.Projects,
      query: {
        created_by_sso_id: createdBySsoId,
        updated_after: formatDateAs(addDays(new Date(), -days), 'YYYY-MM-DD'),
        hasListings: true,
        obj_state: 'ACTIVE',
      },
    },
    boards,
    convertProjects,
  )

/** All boards that the user is a member of, including their own. */
export const fetchUserBoards = (userId: string, limit = MAX_BOARDS) =>
  read(
    'fetchUserBoards',
    {
      endpoint: Endpoints.UserBoards,
      params: { userId },
      query: { limit, ns_count: BOARD_ATTACHMENT_NAMESPACES.Board },
    },
    boards,
    convertProjects,
  )

export const fetchUserBoard = (boardExternalId: string) =>
  read(
    'fetchUserBoard',
    {
      endpoint: Endpoints.Board,
      params: { boardExternalId },
      // The server returns the members' email addresses only to members.
      options: { useAccessTokenIfPossible: true },
    },
    object({ collaborators: records }),
    ({ collaborators, ...project }) => {
      const people = collaborators.map(convertCollaborator)
      return {
        board: convertBoard(project),
        // Invited people have only an email address until they join.
        collaborators: people.filter(({ ssoId }) => ssoId),
        emails: people.map(({ email }) => email),
      }
    },
  )

/** Null if the board no longer exists. */
export const findUserBoard = (boardExternalId: string) =>
  fetchUserBoard(boardExternalId).catch((error: unknown) => {
    if (isNotFound(error)) return null
    throw error
  })

const invite = object({
  disabled: boolean(false),
  data: required(object({ project_id: string(), email: string('') })),
})

/** Whether the invitation is valid for that board, and the email address that it was sent to. */
export const verifyBoardInviteIdRequest = (inviteId: string, boardId: string) =>
  read(
    'verifyBoardInviteIdRequest',
    { endpoint: Endpoints.VerifyBoardInviteId, params: { inviteId } },
    invite,
    ({ disabled, data }) => ({
      isValid: !disabled && data.project_id === boardId,
      addressedTo: data.email,
    }),
  )

/** The listings that the user has saved, each with its board. */
export const fetchSelectedBoards = (userId: string, listingId?: string) =>
  read(
    'fetchSelectedBoards',
    {
      endpoint: Endpoints.SelectedBoardsByListing,
      params: { userId },
      query: { limit: MAX_BOARDS, f_values: listingId },
    },
    object({ attachments: array(object(boardAttachmentFields), []) }),
    ({ attachments }) =>
      attachments.map(({ _id: id, project_id: boardId, value: listingId, created }) => ({
        id,
        boardId,
        listingId,
        created,
      })),
  )

export const fetchBoardAttachments = (boardId: string) =>
  read(
    'fetchBoardAttachments',
    { endpoint: Endpoints.BoardAttachments, query: { project_id: boardId } },
    object({ attachments: parseAttachments }),
    ({ attachments }) => attachments,
  )

export async function fetchListingsBatch(ids: string[]) {
  const batches = Array.from({ length: Math.ceil(ids.length / MAX_IDS_IN_URL) }, (_, index) =>
    ids.slice(index * MAX_IDS_IN_URL, (index + 1) * MAX_IDS_IN_URL),
  )
  const results = await Promise.all(
    batches.map((id) =>
      read(
        'fetchListingsBatch',
        { endpoint: Endpoints.Listings, query: { id } },
        object({ hits: object({ hits: records }, {}) }),
        ({ hits }) => hits.hits.map(convertListingItemProps),
      ),
    ),
  )
  return results.flat()
}

type BoardsChange = {
  addToBoards: { boardId: string | null }[]
  /** The listing's attachments to delete. */
  removeFromBoards: { id?: string | null; boardId: string | null }[]
  listingId: string
}

const change = object({
  message: string(),
  /** The id of a deleted attachment. */
  _id: string(''),
  attachment: object(boardAttachmentFields),
})

const changes = object({ responses: required(array(change)) })

/** Returns an empty list if the server has neither added nor deleted anything. */
function convertChange(
  { listingId, removeFromBoards }: BoardsChange,
  { message, _id, attachment }: Infer<typeof change>,
): SavedListingChange[] {
  if (message === 'attachment deleted') {
    const boardId = removeFromBoards.find(({ id }) => id === _id)?.boardId ?? null
    return [{ id: _id, boardId, listingId, removed: true }]
  }
  if (message !== 'Success' || !attachment) return []
  const { _id: id, project_id: boardId } = attachment
  return [{ listingId, boardId, id, added: true }]
}

/** Saves a listing to boards and removes it from others, in one request. */
export const updateListingInBoardsRequest = (
  requested: BoardsChange,
): Promise<SavedListingChange[]> =>
  requireResponse(
    'updateListingInBoardsRequest',
    postRequest({
      endpoint: Endpoints.UpdateListingInBoards,
      // Pending removals are sent at the latest when the page is closed.
      options: { keepalive: true },
      data: {
        batch: [
          ...requested.addToBoards.map(({ boardId }) => ({
            action: 'create',
            ns: BOARD_ATTACHMENT_NAMESPACES.Board,
            value: requested.listingId,
            project: boardId,
          })),
          ...requested.removeFromBoards.map(({ id }) => ({ action: 'delete', _id: id })),
        ],
      },
    }),
    (body) => parseOrThrow(changes, body).responses.flatMap((one) => convertChange(requested, one)),
  )
