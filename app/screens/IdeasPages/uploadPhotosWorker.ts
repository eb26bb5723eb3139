import { all, call, cancel, fork, put, select } from 'typed-redux-saga'
import { reportFailure } from 'app/analytics/reportFailure'
import { settings } from 'app/platform/settings/settings'
import { uploadImage } from 'app/services/images/imageService'
import { addOnce } from 'app/services/server/addOnce'
import { ssoIdSelector } from 'app/session/userSelectors'
import type { PhotoToUpload, UgcEligibleBooking } from './ideasRecords'
import { photoSubmissionApi, type UgcPhotoSubmissionPayload } from './ideasRequests'
import {
  selectPhotoSubmissionCaption,
  selectPhotoSubmissionHasKids,
  selectPhotoSubmissionInstagramHandle,
  selectPhotoSubmissionTikTokHandle,
  selectPhotoSubmissionXHandle,
  selectPhotosToUpload,
  selectSelectedUgcBooking,
} from './ideasSelectors'
import { uploadFinished, uploadPhotosError, uploadPhotoSuccess } from './ideasSlice'
import { IdeasPhotoSubmissionSubject$ } from './ideasSubjects'

function* uploadPhoto({ uri, fileName }: PhotoToUpload) {
  const preset = settings.REVIEW_IMAGE_UPLOAD_PRESET
  const { secure_url: url, public_id: externalId } = yield* call(uploadImage, uri, fileName, preset)
  yield* put(uploadPhotoSuccess())
  return { url, externalId }
}

/** A booking with its photos. Their number is part of the id, so that it is another one after each submission. */
const toSubmission = ({ id, numOfImagesUploaded }: UgcEligibleBooking) => ({
  id: `${id} ${numOfImagesUploaded}`,
  bookingId: id,
})

async function fetchSubmissions(ssoId: string) {
  const { bookings } = await photoSubmissionApi.getUgcEligibleBookings({ ssoId })
  return bookings.map(toSubmission)
}

function* submitPhotos() {
  const photos = (yield* select(selectPhotosToUpload)).filter(({ isValidSize }) => isValidSize)
  const booking = yield* select(selectSelectedUgcBooking)
  if (!booking || !photos.length) throw new Error('There is no photo, or no booking to add it to')
  const containsChildren = yield* select(selectPhotoSubmissionHasKids)
  const socialAccounts = {
    instagram: yield* select(selectPhotoSubmissionInstagramHandle),
    twitter: yield* select(selectPhotoSubmissionXHandle),
    tikTok: yield* select(selectPhotoSubmissionTikTokHandle),
  }
  const description = yield* select(selectPhotoSubmissionCaption)
  // What identifies the submission. The URLs can't: every attempt uploads the photos again and gets new ones.
  const values = { photos, containsChildren, socialAccounts, description }
  const ssoId = (yield* select(ssoIdSelector)) ?? ''
  // Another device may have sent some photos since the booking was loaded.
  const lookup = yield* fork(() => fetchSubmissions(ssoId).catch(() => []))
  const images = yield* all(photos.map((photo) => call(uploadPhoto, photo)))
  // Undefined if it is still running: the photos don't wait for it.
  const found = lookup.result() ?? []
  yield* cancel(lookup)
  const submission: UgcPhotoSubmissionPayload = {
    bookingId: booking.id,
    role: booking.role,
    submittedFrom: 'mobile_app',
    containsChildren,
    parentalConsentGiven: containsChildren ? true : null,
    socialAccounts,
    description,
    images,
  }
  yield* call(() =>
    addOnce(
      `photos/${booking.id}`,
      { bookingId: booking.id, ...values },
      {
        send: () => photoSubmissionApi.submitUgcPhotoSubmission(submission),
        fetchExisting: () => fetchSubmissions(ssoId),
        existingIds: [toSubmission(booking), ...found].map(({ id }) => id),
      },
    ),
  )
  IdeasPhotoSubmissionSubject$.next({ success: true })
}

/** Uploads the photos, then submits them with the guest's answers and texts. */
export function* uploadPhotosWorker() {
  try {
    yield* call(submitPhotos)
  } catch (error) {
    yield* put(uploadPhotosError())
    reportFailure('uploadPhotosWorker', error)
  } finally {
    yield* put(uploadFinished())
  }
}
