import { LocalesFormatting } from 'app/i18n/datePatterns'
import { formatDateByType } from 'app/i18n/timeUtils'
import { send } from './send'

type Board = {
  id: string | null
  externalId: string | null
  name: string
  description: string
  location: string
  activity: string | null
  coverImageId: string | null
  created: string | number | null
  activityDate: { year: number; month: number; day: number } | null
}

/** Where the user came from. Events contain it twice, as `origin` and as `label`. */
const originProperties = (origin?: string | null) => ({ origin, label: origin })

function boardDate({ activityDate }: Board) {
  if (!activityDate) return null
  const { year, month, day } = activityDate
  return formatDateByType(new Date(year, month - 1, day), LocalesFormatting.MonthDayYear)
}

const transformAnalyticsBoard = (board: Board) => ({
  board_id: board.id,
  board_activity: board.activity,
  board_date: boardDate(board),
  board_location: board.location,
  board_external_id: board.externalId,
  board_name: board.name,
})

type ListingSaved = {
  origin?: string | null
  listingId: string
  boardIds: (string | null | undefined)[]
  isNewBoard?: boolean
  activity?: string
  actionType?: string
}

export const TrackBoardListingSaved = ({
  origin,
  listingId,
  boardIds,
  isNewBoard = false,
  activity,
  actionType = 'saved',
}: ListingSaved) =>
  send(`listing ${actionType} (frontend)`, {
    ...originProperties(origin),
    listing_id: listingId,
    board_ids: boardIds,
    boards_selected: boardIds.length,
    on_board_created: isNewBoard,
    activity: activity || undefined,
  })

type BoardCreated = { origin?: string | null; listingId?: string; board: Board; email?: string }

export const TrackBoardCreated = ({ origin, listingId, board, email }: BoardCreated) =>
  send('board created (frontend)', {
    ...originProperties(origin),
    ...transformAnalyticsBoard(board),
    activity: board.activity,
    board_event_date: board.created,
    email,
    listing_id: listingId || undefined,
  })

export const TrackCreateBoardAttempt = (isCreate = true) =>
  send('form attempt', {
    'form name': isCreate ? 'create project form' : 'project details settings',
  })

type ListingView = { origin?: string | null; activity?: string; listingId?: string | null }

export const TrackBoardFormViewed = ({ origin, activity, listingId }: ListingView) =>
  send('board form viewed', { ...originProperties(origin), listing_id: listingId, activity })

export const TrackBoardListViewed = (view: ListingView & { boardsCount: number }) =>
  send('board list viewed', {
    ...originProperties(view.origin),
    listing_id: view.listingId,
    boards_viewed: view.boardsCount,
    activity: view.activity || undefined,
  })

export const TrackUserBoardsFetched = (boards: unknown[]) => send('user boards fetched', { boards })

type Invite = { origin?: string; board: Board; emailsCount: number; isDefaultMessage: boolean }

export const TrackBoardInvite = ({ origin, board, emailsCount, isDefaultMessage }: Invite) =>
  send('board Invite Sent (frontend)', {
    ...originProperties(origin),
    email_count: emailsCount,
    is_default_message: isDefaultMessage,
    activity: board.activity,
    board_id: board.id,
    board_obj: board,
  })

/** @public */
export const TrackBoardInviteFormViewed = (origin: string | null | undefined, board: Board) =>
  send('board invite form viewed', {
    ...originProperties(origin),
    activity: board.activity,
    board_id: board.id,
    board_obj: board,
  })

export const TrackDuplicatedBoard = (total_listing_count: number, board: Board) =>
  send('board copied', {
    total_listing_count,
    ...transformAnalyticsBoard(board),
    action: 'copy_board',
    label: 'copy_board',
  })

const createDescriptionEvent = (event: string) => (board: Board, character_count?: number) =>
  send(event, {
    ...transformAnalyticsBoard(board),
    action: event,
    label: event,
    source: event,
    total_listing_count: 1,
    character_count,
  })

/** @public */
export const TrackBoardDescriptionAdding = (board: Board) =>
  createDescriptionEvent('add description')(board)
export const TrackBoardDescriptionAdded = createDescriptionEvent('description added')
/** @public */
export const TrackBoardDescriptionEditing = (board: Board) =>
  createDescriptionEvent('edit description')(board)
export const TrackBoardDescriptionEdited = createDescriptionEvent('description edited')

type ListingOnBoard = {
  listingId: string
  board: Board
  commentsCount: number
  votesCount: number
  likesCount: number
  dislikesCount: number
  totalListingCount: number
}

const listingOnBoard = (record: ListingOnBoard, action: string) => ({
  listing_id: record.listingId,
  ...transformAnalyticsBoard(record.board),
  action,
  label: action,
  total_listing_count: record.totalListingCount,
  total_comment_count: record.commentsCount,
  total_vote_count: record.votesCount,
  upvote_count: record.likesCount,
  downvote_count: record.dislikesCount,
})

export const TrackBoardCommentFormViewed = (record: ListingOnBoard) =>
  send('board comment form viewed', listingOnBoard(record, 'comment board thumbnail'))

export const TrackListingCommentSubmitted = (record: ListingOnBoard) =>
  send('board comment submitted (frontend)', listingOnBoard(record, 'commented'))

export const TrackListingReactionSubmitted = (record: ListingOnBoard & { nsType: string }) =>
  send('board voted added', listingOnBoard(record, record.nsType))

export const TrackBoardOptionsClick = () =>
  send('button clicked', { button_name: 'board options', button_location: 'board details page' })

/** @public */
export const TrackBoardInvitationViewed = (board_id: string | null) =>
  send('join_modal_viewed', { board_id })

/** @public */
export const TrackJoinBoardInvitationClick = (board_id: string | null) =>
  send('join_modal_clicked', { board_id })

type Owner = {
  firstName?: string
  lastName?: string
  ssoId?: string | null
  avatarUrl?: string | null
}

/** @public */
export const TrackBoardJoined = (user_id: string, board: Board, owner: Owner) =>
  send('board_joined', {
    user_id,
    board_id: board.id,
    board_title: board.name,
    board_description: board.description,
    cover_img_id: board.coverImageId,
    owner_first_name: owner.firstName,
    owner_ssoid: owner.ssoId,
    owner_last_name: owner.lastName,
    owner_avatar_url: owner.avatarUrl,
    invited: false,
  })
