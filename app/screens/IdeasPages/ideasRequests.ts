import { TrackError } from 'app/analytics/TrackError'
import { required, object, string } from 'app/basics/schema'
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
  /** The encoded id of a photo. Only photos after it are returned. */
  imagesAfter?: string
  qualityMinimum?: number
  sortBy?: string
}

type FeaturedQuery = { page?: number; pageSize?: number; imagesAfter?: string }

/** The language in which the server returns the names of the tags. */
const language = () => ({ 'Accept-Language': getDeviceLocale() })

/** Guest photos, without authentication. An encoded id is a photo's id in Base64. */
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

  /** The best photos of all categories. */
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

  /** A photo, with the others of its booking. */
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
  /** The handles as entered. "twitter" is the old name of X. */
  socialAccounts: { instagram: string; twitter: string; tikTok: string }
  description: string
  images: { url: string; externalId: string }[]
}

const submissionError = object({ message: required(string()) })

export const photoSubmissionApi = {
  /** The past bookings of the user. */
  getUgcEligibleBookings: ({ ssoId }: { ssoId: string }) =>
    requireResponse(
      'getUgcEligibleBookings',
      getRequest({ endpoint: Endpoints.PastUgcBookings, params: { ssoId } }),
      (response) => parseOrThrow(eligibleBookings, response),
    ),

  async submitUgcPhotoSubmission(data: UgcPhotoSubmissionPayload) {
    try {
      await postRequest({ endpoint: Endpoints.UgcPhotoSubmission, data })
    } catch (error) {
      // Omits the guest's own input.
      const payload = JSON.stringify({ ...data, description: undefined, socialAccounts: undefined })
      const { message } = parseErrorBody(submissionError, error) ?? (error as Error)
      TrackError({ ssoid: '', location: 'submitUgcPhotoSubmission', detail: { payload, message } })
      throw error
    }
  },
}
