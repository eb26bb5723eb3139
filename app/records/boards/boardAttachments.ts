import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'
import {
  convertCommentAttachment,
  convertListingReaction,
  type CommentAttachmentModel,
  type ListingReactionModel,
} from 'app/services/values/converters'

/** What hangs on a board. A listing is written as `Board` and read as `Listing`. */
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
  added?: boolean
}

export type BoardCollaborator = {
  id: string | null
  ssoId: string | null
  ns: string | null
  firstName: string
  lastName: string
  avatarUrl: string | null
  avatarImageId: string | null
  email: string
}

type CollaboratorRecord = Partial<
  Record<
    '_id' | 'SSOid' | 'ns' | 'first_name' | 'last_name' | 'avatar_url' | 'avatar_id' | 'email',
    string | null
  >
>

export const convertCollaborator = (person: CollaboratorRecord): BoardCollaborator => ({
  id: person._id ?? null,
  ssoId: person.SSOid ?? null,
  ns: person.ns ?? null,
  firstName: person.first_name ?? '',
  lastName: person.last_name ?? '',
  avatarUrl: person.avatar_url ?? null,
  avatarImageId: person.avatar_id ?? null,
  email: person.email ?? '',
})

type AttachmentRecord = Parameters<typeof convertCommentAttachment>[0] & {
  _id?: string | null
  ns?: string | null
  value?: string | null
}

/** What hangs on a saved listing, by the id of its attachment to the board. */
type Grouped<T> = Record<string, T[] | undefined>

export type ParsedBoardAttachments = {
  listingsIds: string[]
  /** The attachment of each listing, by the listing's id. */
  idBindings: Record<string, string | undefined>
  comments: Grouped<CommentAttachmentModel>
  likes: Grouped<ListingReactionModel>
  dislikes: Grouped<ListingReactionModel>
}

function append<T extends { attachmentId?: unknown }>(groups: Grouped<T>, item: T) {
  const list = (groups[String(item.attachmentId)] ??= [])
  list.push(item)
}

export function parseAttachments(attachments: AttachmentRecord[]): ParsedBoardAttachments {
  const parsed: ParsedBoardAttachments = {
    listingsIds: [],
    idBindings: {},
    comments: {},
    likes: {},
    dislikes: {},
  }
  for (const attachment of attachments) {
    const { ns, value, _id } = attachment
    const isListing = ns === BOARD_ATTACHMENT_NAMESPACES.Listing && value != null && _id != null
    // One that was saved twice keeps what was said about it at first.
    if (isListing && !parsed.idBindings[value]) {
      parsed.listingsIds.push(value)
      parsed.idBindings[value] = _id
    }
    if (ns === BOARD_ATTACHMENT_NAMESPACES.Comment) {
      append(parsed.comments, convertCommentAttachment(attachment))
    }
    if (ns === BOARD_ATTACHMENT_NAMESPACES.Upvote) {
      append(parsed.likes, convertListingReaction(attachment))
    }
    if (ns === BOARD_ATTACHMENT_NAMESPACES.Downvote) {
      append(parsed.dislikes, convertListingReaction(attachment))
    }
  }
  return parsed
}

const isBy = (ssoId: string) => (reaction: ListingReactionModel) =>
  reaction.createdBySsoId === ssoId

/** The board's listings with their comments and reactions, in the order of the listings. */
export const parseAttachedListings = (
  listings: ListingCardModel[],
  parsed: ParsedBoardAttachments,
  ssoId: string,
) =>
  listings.flatMap((listing) => {
    const id = listing.id ? parsed.idBindings[listing.id] : undefined
    if (!id) return []
    const likes = parsed.likes[id] ?? []
    const dislikes = parsed.dislikes[id] ?? []
    return [
      {
        id,
        listing,
        comments: parsed.comments[id] ?? [],
        likes,
        dislikes,
        likedByMe: likes.some(isBy(ssoId)),
        dislikedByMe: dislikes.some(isBy(ssoId)),
        likesCount: likes.length,
        dislikesCount: dislikes.length,
      },
    ]
  })

export type AttachedListingRecord = ReturnType<typeof parseAttachedListings>[number]
