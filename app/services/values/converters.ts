import { text } from './shape'

/** The text's UTF-8 bytes in Base64. */
export const convertToBuffer = (words: string) =>
  btoa(Array.from(new TextEncoder().encode(words), (byte) => String.fromCharCode(byte)).join(''))

export const convertFromBuffer = (base64: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0)))

/** Places and metros of the server and of the places service. */
export const convertLocation = <Place extends { place_id?: string | null }>(
  places?: Place[] | null,
) => (places ?? []).map((place) => ({ ...place, placeId: place.place_id || null }))

type AttachmentRecord = {
  _id?: string | null
  created?: string | null
  value?: string | null
  ns?: string | null
  project_id?: string | null
  created_by_sso_id?: string | null
  data?: { text?: string | null } | null
}

/** A like or dislike of a board's listing. */
export const convertListingReaction = (record: AttachmentRecord) => ({
  id: record._id ?? null,
  created: record.created ?? null,
  /** The board's listing attachment that it is about. */
  attachmentId: record.value ?? null,
  /** "UPVOTE", "DOWNVOTE" or "COMMENT". */
  ns: record.ns ?? null,
  boardId: record.project_id ?? null,
  createdBySsoId: record.created_by_sso_id ?? null,
})

export type ListingReactionModel = ReturnType<typeof convertListingReaction>

export const convertCommentAttachment = (record: AttachmentRecord) => ({
  ...convertListingReaction(record),
  comment: text('')(record.data?.text),
})

export type CommentAttachmentModel = ReturnType<typeof convertCommentAttachment>
