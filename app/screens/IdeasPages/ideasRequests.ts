import { TrackError } from 'app/analytics/TrackError'
import { required, record, text } from 'app/basics/schema'
import { getDeviceLocale } from 'app/i18n/localized'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { parseErrorBody } from 'app/services/server/parseErrorBody'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { eligibleBookings, featuredGallery, galleryFilters, ideasGallery } from './ideasRecords'

const categoriesMapping = 'ugc'

type ActivityImagesQuery = {
  activityId: string
  page?: number
  pageSize?: number
  body?: Record<string, unknown>
  /** The coded id of a photo: only those that follow it. */
  imagesAfter?: string
  qualityMinimum?: number
  sortBy?: string
}

type FeaturedQuery = { page?: number; pageSize?: number; imagesAfter?: string }

/** The server names the tags of the photos in this language. */
const language = () => ({ 'Accept-Language': getDeviceLocale() })

/** The guest photos that anybody may read. An encoded id is that of a photo in base 64. */
export const guestPhotosApi = {
  /** The photos of one category, the best first. */
  getActivityImages: ({ activityId, body = {}, ...query }: ActivityImagesQuery) =>
    parseResponse(
      ideasGallery,
      apiClients.corvantiaAnonymousApi.post(
        path`v1/reviews/structured/images/activity-category/${activityId}`,
        body,
        {
          headers: language(),
          params: {
            categoriesMapping,
            page: query.page || undefined,
            pageSize: query.pageSize || undefined,
            imagesAfter: query.imagesAfter || undefined,
            qualityMinimum: query.qualityMinimum || undefined,
            sort: query.sortBy ?? '-quality',
          },
        },
      ),
    ),

  /** The best of all categories. */
  getFeaturedIdeas: ({ page, pageSize, imagesAfter }: FeaturedQuery) =>
    parseResponse(
      featuredGallery,
      apiClients.corvantiaAnonymousApi.get('v1/reviews/structured/images/top-quality', {
        headers: language(),
        params: {
          categoriesMapping,
          page: page || undefined,
          pageSize: pageSize || undefined,
          imagesAfter: imagesAfter || undefined,
        },
      }),
    ),

  getActivityImagesFilters: (activityId: string) =>
    parseResponse(
      galleryFilters,
      apiClients.corvantiaAnonymousApi.get(
        path`v1/reviews/structured/images/filters/${activityId}`,
        { headers: language() },
      ),
    ),

  /** A photo among the others of its booking. */
  getFeaturedImage: (encodedId: string) =>
    parseResponse(
      ideasGallery,
      apiClients.corvantiaAnonymousApi.get(
        `v1/reviews/structured/images/booking/${encodedId}?categoriesMapping=${categoriesMapping}`,
        { headers: language() },
      ),
    ),
}

export type UgcPhotoSubmissionPayload = {
  bookingId: string
  role: string
  submittedFrom: 'mobile_app'
  containsChildren: boolean
  parentalConsentGiven: true | null
  /** The handles as they were typed; "twitter" is the old name of X. */
  socialAccounts: { instagram: string; twitter: string; tikTok: string }
  description: string
  images: { url: string; externalId: string }[]
}

const refusal = record({ message: required(text()) })

export const photoSubmissionApi = {
  /** The past bookings of the user. */
  getUgcEligibleBookings: ({ ssoId }: { ssoId: string }) =>
    requireResponse(
      'getUgcEligibleBookings',
      getRequest({ endpoint: Endpoints.PastUgcBookings, params: { ssoId } }),
      (answer) => parseOrThrow(eligibleBookings, answer),
    ),

  async submitUgcPhotoSubmission(data: UgcPhotoSubmissionPayload) {
    try {
      await postRequest({ endpoint: Endpoints.UgcPhotoSubmission, data })
    } catch (error) {
      // Without what the guest has typed.
      const payload = JSON.stringify({ ...data, description: undefined, socialAccounts: undefined })
      const { message } = parseErrorBody(refusal, error) ?? (error as Error)
      TrackError({ ssoid: '', location: 'submitUgcPhotoSubmission', detail: { payload, message } })
      throw error
    }
  },
}
