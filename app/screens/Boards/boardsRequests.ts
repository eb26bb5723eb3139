import { addDays, writeDate } from 'app/i18n/dates'
import {
  convertListingItemProps,
  type ListingItemRecord,
} from 'app/services/listings/convertListingItemProps'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest, postRequest, type RequestSpec } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import { answered, list, record } from 'app/services/values/shape'
import type { SavedListingChange } from 'app/records/boards/allBoardsSlice'
import {
  BOARD_ATTACHMENT_NAMESPACES,
  convertCollaborator,
  parseAttachments,
} from 'app/records/boards/boardAttachments'
import { convertBoard, type Project } from 'app/records/boards/boardRecord'

const MOST_BOARDS = 500

const records = list(record({}))
const boardsAnswer = record({ projects: records, attachments: records, collaborators: records })

/** Boards can be read without a session: a visitor may have been sent a link. */
const read = <Answer, Result>(
  location: string,
  spec: RequestSpec,
  convert: (answer: Answer) => Result,
) =>
  requireAnswer(location, getRequest({ ...spec, options: { useAccessToken: false } }), (answer) =>
    convert(answered(boardsAnswer, answer) as Answer),
  )

const convertProjects = ({ projects }: { projects?: Project[] }) =>
  (projects ?? []).map(convertBoard)

/** The user's boards with listings that changed in the last days. */
export const fetchMyRecentBoards = (createdBySsoId: string, days = 90) =>
  read(
    'fetchMyRecentBoards',
    {
      endpoint: Endpoints.Projects,
      query: {
        created_by_sso_id: createdBySsoId,
        updated_after: writeDate(addDays(new Date(), -days), 'YYYY-MM-DD'),
        hasListings: true,
        obj_state: 'ACTIVE',
      },
    },
    convertProjects,
  )

/** Every board that the user has a part in. */
export const fetchUserBoards = (userId: string, limit = MOST_BOARDS) =>
  read(
    'fetchUserBoards',
    {
      endpoint: Endpoints.UserBoards,
      params: { userId },
      query: { limit, ns_count: BOARD_ATTACHMENT_NAMESPACES.Board },
    },
    convertProjects,
  )

type ProjectWithPeople = Project & { collaborators?: Parameters<typeof convertCollaborator>[0][] }

export const fetchUserBoard = (boardExternalId: string) =>
  read(
    'fetchUserBoard',
    { endpoint: Endpoints.Board, params: { boardExternalId } },
    ({ collaborators, ...project }: ProjectWithPeople) => ({
      board: convertBoard(project),
      collaborators: (collaborators ?? []).map(convertCollaborator),
    }),
  )

type Invite = { disabled?: boolean; data: { project_id?: string; email?: string } }

/** Whether the invitation is one to that board, and to which address it was sent. */
export const verifyBoardInviteIdRequest = (inviteId: string, boardId: string) =>
  read(
    'verifyBoardInviteIdRequest',
    { endpoint: Endpoints.VerifyBoardInviteId, params: { inviteId } },
    ({ disabled, data }: Invite) => ({
      isValid: !disabled && data.project_id === boardId,
      addressedTo: data.email ?? '',
    }),
  )

type Attachment = { _id?: string; project_id?: string; value?: string }

/** Which listings the user has saved, and where. */
export const fetchSelectedBoards = (userId: string, listingId?: string) =>
  read(
    'fetchSelectedBoards',
    {
      endpoint: Endpoints.SelectedBoardsByListing,
      params: { userId },
      query: { limit: MOST_BOARDS, f_values: listingId },
    },
    ({ attachments }: { attachments?: Attachment[] }) =>
      (attachments ?? []).map(({ _id, project_id, value }) => ({
        id: _id ?? null,
        boardId: project_id ?? null,
        listingId: value ?? null,
      })),
  )

type Attachments = Parameters<typeof parseAttachments>[0]

export const fetchBoardAttachments = (boardId: string) =>
  read(
    'fetchBoardAttachments',
    { endpoint: Endpoints.BoardAttachments, query: { project_id: boardId } },
    ({ attachments }: { attachments?: Attachments }) => parseAttachments(attachments ?? []),
  )

/** Servers and what lies between refuse addresses that are much longer. */
const MOST_IDS_IN_ADDRESS = 50

export async function fetchListingsBatch(ids: string[]) {
  const batches = Array.from({ length: Math.ceil(ids.length / MOST_IDS_IN_ADDRESS) }, (_, index) =>
    ids.slice(index * MOST_IDS_IN_ADDRESS, (index + 1) * MOST_IDS_IN_ADDRESS),
  )
  const answers = await Promise.all(
    batches.map((id) =>
      read(
        'fetchListingsBatch',
        { endpoint: Endpoints.Listings, query: { id } },
        ({ hits }: { hits?: { hits?: ListingItemRecord[] } }) =>
          (hits?.hits ?? []).map(convertListingItemProps),
      ),
    ),
  )
  return answers.flat()
}

type BoardsChange = {
  addToBoards: { boardId: string | null }[]
  /** The saved entries to delete. */
  removeFromBoards: { id?: string | null; boardId: string | null }[]
  listingId: string
}

type BatchAnswer = { message?: string; _id?: string; attachment?: Attachment }

/** An item that the server has refused gives nothing. */
function convertChange(
  { listingId, removeFromBoards }: BoardsChange,
  { message, _id = '', attachment }: BatchAnswer,
): SavedListingChange[] {
  if (message === 'attachment deleted') {
    const boardId = removeFromBoards.find(({ id }) => id === _id)?.boardId ?? null
    return [{ id: _id, boardId, listingId, removed: true }]
  }
  if (message !== 'Success' || !attachment) return []
  const { _id: id = null, project_id: boardId = null } = attachment
  return [{ listingId, boardId, id, added: true }]
}

/** Saves a listing to boards and removes it from others, all at once. */
export const updateListingInBoardsRequest = (change: BoardsChange): Promise<SavedListingChange[]> =>
  requireAnswer(
    'updateListingInBoardsRequest',
    postRequest<{ responses: BatchAnswer[] }>({
      endpoint: Endpoints.UpdateListingInBoards,
      data: {
        batch: [
          ...change.addToBoards.map(({ boardId }) => ({
            action: 'create',
            ns: BOARD_ATTACHMENT_NAMESPACES.Board,
            value: change.listingId,
            project: boardId,
          })),
          ...change.removeFromBoards.map(({ id }) => ({ action: 'delete', _id: id })),
        ],
      },
    }),
    ({ responses }) => responses.flatMap((answer) => convertChange(change, answer)),
  )
