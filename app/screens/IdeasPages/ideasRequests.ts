import type { GuestPhoto } from 'app/screens/Landing/landingSlice'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'

type ActivityImagesQuery = {
  activityId: string
  page?: number
  pageSize?: number
  body?: Record<string, unknown>
  imagesAfter?: string
  qualityMinimum?: number
  sortBy?: string
}

export type ActivityImage = GuestPhoto & { listing_id?: string }

/** Guest photos of one category, the best first. */
export const getActivityImages = ({ activityId, body = {}, ...query }: ActivityImagesQuery) =>
  apiClients.corvantiaAnonymousApi.post<{ images?: ActivityImage[] }>(
    path`v1/reviews/structured/images/activity-category/${activityId}`,
    body,
    {
      params: {
        categoriesMapping: 'ugc',
        page: query.page,
        pageSize: query.pageSize,
        imagesAfter: query.imagesAfter,
        qualityMinimum: query.qualityMinimum,
        sort: query.sortBy ?? '-quality',
      },
    },
  )
