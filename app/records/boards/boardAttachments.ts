import { array, object, string, type Infer } from 'app/basics/schema'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

/** The types of a board's attachments (`ns`). A saved listing is `Board` in requests, and `Listing` when parsed. */
export const BOARD_ATTACHMENT_NAMESPACES = {
  Board: 'FAV_BOARD',
  Listing: 'FAV_BOARD',
  Collaborator: 'COLLABORATOR',
  Comment: 'COMMENT',
  Upvote: 'UPVOTE',
  Downvote: 'DOWNVOTE',
} as const

/** One listing saved in one board. */
export type FavBoardAttachment = {
  id: string | null
  boardId: string | null
  listingId: string | null
  /** The server's time of the save. Missing if this device has saved it since the last load. */
  created?: string | null
  added?: boolean
}

/** `all` without the items in `some`. */
export const excludeById = <Attached extends { id: string | null }>(
  some: { id: string | null }[],
  all: Attached[],
) => (some.length ? all.filter(({ id }) => !some.some((one) => one.id === id)) : all)

const collaborator = object(
  {
    _id: string(null),
    SSOid: string(null),
    ns: string(null),
    first_name: string(''),
    last_name: string(''),
    avatar_url: string(null),
    avatar_id: string(null),
    email: string(''),
  },
  {},
)

export function convertCollaborator(response: unknown) {
  const person = collaborator(response)
  return {
    id: person._id,
    ssoId: person.SSOid,
    ns: person.ns,
    firstName: person.first_name,
    lastName: person.last_name,
    avatarUrl: person.avatar_url,
    avatarImageId: person.avatar_id,
    email: person.email,
  }
}

export type BoardCollaborator = ReturnType<typeof convertCollaborator>

export const boardAttachmentFields = {
  _id: string(null),
  created: string(null),
  value: string(null),
  ns: string(null),
  project_id: string(null),
  created_by_sso_id: string(null),
  data: object({ text: string('') }, {}),
}

const attachments = array(object(boardAttachmentFields), [])

type Attachment = Infer<typeof attachments>[number]

/** A like or dislike of a board's listing. */
export const convertListingReaction = (attachment: Attachment) => ({
  id: attachment._id,
  created: attachment.created,
  /** The id of the listing's attachment that it is about. */
  attachmentId: attachment.value,
  /** "UPVOTE", "DOWNVOTE" or "COMMENT". */
  ns: attachment.ns,
  boardId: attachment.project_id,
  createdBySsoId: attachment.created_by_sso_id,
})

export type ListingReactionModel = ReturnType<typeof convertListingReaction>

export const convertCommentAttachment = (attachment: Attachment) => ({
  ...convertListingReaction(attachment),
  comment: attachment.data.text,
})

export type CommentAttachmentModel = ReturnType<typeof convertCommentAttachment>

/** The comments or reactions of each listing, by the id of its attachment to the board. */
type Grouped<T> = Record<string, T[] | undefined>

export type ParsedBoardAttachments = {
  listingsIds: string[]
  /** The id of each listing's attachment, by the listing's id. */
  idBindings: Record<string, string | undefined>
  comments: Grouped<CommentAttachmentModel>
  likes: Grouped<ListingReactionModel>
  dislikes: Grouped<ListingReactionModel>
}

const { Listing, Comment, Upvote, Downvote } = BOARD_ATTACHMENT_NAMESPACES

const isVote = ({ ns }: Attachment) => ns === Upvote || ns === Downvote

/**
 * Two members may have saved the same listing at the same time. It has two attachments then, whose comments and
 * reactions are merged under the id of the first one.
 */
export function parseAttachments(response: unknown): ParsedBoardAttachments {
  const all = attachments(response)
  const listingsIds: string[] = []
  const idBindings: ParsedBoardAttachments['idBindings'] = {}
  const firstAttachmentIds: Record<string, string | undefined> = {}
  for (const { ns, value, _id } of all) {
    if (ns !== Listing || value == null || _id == null) continue
    if (!idBindings[value]) listingsIds.push(value)
    firstAttachmentIds[_id] = idBindings[value] ??= _id
  }
  const getFirstAttachmentId = ({ value }: Attachment) =>
    firstAttachmentIds[String(value)] ?? String(value)

  /** Each member has one vote on a listing. The one on its first attachment wins: they see and change that one. */
  const isCounted = (vote: Attachment) =>
    vote.value === getFirstAttachmentId(vote) ||
    !all.some(
      (other) =>
        isVote(other) &&
        other.value === getFirstAttachmentId(vote) &&
        other.created_by_sso_id === vote.created_by_sso_id,
    )

  function group<T>(list: Attachment[], convert: (attachment: Attachment) => T) {
    const groups: Grouped<T> = {}
    for (const attachment of list)
      (groups[getFirstAttachmentId(attachment)] ??= []).push(convert(attachment))
    return groups
  }
  const ofKind = (kind: string) => all.filter(({ ns }) => ns === kind)
  return {
    listingsIds,
    idBindings,
    comments: group(ofKind(Comment), convertCommentAttachment),
    likes: group(ofKind(Upvote).filter(isCounted), convertListingReaction),
    dislikes: group(ofKind(Downvote).filter(isCounted), convertListingReaction),
  }
}

const isBy = (ssoId: string) => (reaction: ListingReactionModel) =>
  reaction.createdBySsoId === ssoId

type Votes = { likes: ListingReactionModel[]; dislikes: ListingReactionModel[] }

/** The votes on a listing, as its card shows them. */
export const countVotes = ({ likes, dislikes }: Votes, ssoId: string) => ({
  likedByMe: likes.some(isBy(ssoId)),
  dislikedByMe: dislikes.some(isBy(ssoId)),
  likesCount: likes.length,
  dislikesCount: dislikes.length,
})

/** The board's listings with their comments and reactions, in the order of the listings. */
export const parseAttachedListings = (
  listings: ListingCardModel[],
  parsed: ParsedBoardAttachments,
  ssoId: string,
) =>
  listings.flatMap((listing) => {
    const id = listing.id ? parsed.idBindings[listing.id] : undefined
    if (!id) return []
    const votes = { likes: parsed.likes[id] ?? [], dislikes: parsed.dislikes[id] ?? [] }
    return [
      {
        id,
        listing,
        comments: parsed.comments[id] ?? [],
        ...votes,
        ...countVotes(votes, ssoId),
      },
    ]
  })

export type AttachedListingRecord = ReturnType<typeof parseAttachedListings>[number]
