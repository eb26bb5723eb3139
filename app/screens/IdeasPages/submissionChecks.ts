import type { PhotoToUpload, SubmissionPhoto } from './ideasRecords'
import { validateImageSize } from './validateImageSize'

const MAX_PHOTOS = 10

/** At most `MAX_PHOTOS`. The ones that are too large come first. */
export function validatePhotosToUpload(photos: SubmissionPhoto[]): PhotoToUpload[] {
  const checked = photos.slice(0, MAX_PHOTOS).map((photo) => ({
    ...photo,
    isValidSize: validateImageSize(photo),
  }))
  return checked.sort((a, b) => +a.isValidSize - +b.isValidSize)
}

type Text = string | null | undefined

export const validateCaption = (caption: Text) =>
  !caption || (caption.length >= 20 && caption.length <= 200)

/** A handle is optional, and may begin with "@". */
const matches = (pattern: RegExp) => (handle: Text) =>
  !handle || pattern.test(handle.replace('@', ''))

export const validateInstagramHandle = matches(/^[A-Za-z0-9._]{1,30}$/)
export const validateTikTokHandle = matches(/^[A-Za-z0-9._]{1,24}$/)
export const validateXHandle = matches(/^[A-Za-z_]{5,15}$/)

type Submission = {
  isUploading: boolean
  instagramHandle: string
  tikTokHandle: string
  xHandle: string
}

/** Whether the photos can be submitted now. */
export const validateSubmission = (submission: Submission) =>
  !submission.isUploading &&
  validateInstagramHandle(submission.instagramHandle) &&
  validateTikTokHandle(submission.tikTokHandle) &&
  validateXHandle(submission.xHandle)
