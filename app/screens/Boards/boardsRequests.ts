import { reportFailure } from 'app/analytics/reportFailure'
import { addDays, writeDate } from 'app/i18n/dates'
import { localized } from 'app/i18n/localized'
import { Endpoints } from 'app/services/endpoints'
import { getRequest } from 'app/services/request'
import { convertBoard, type Project } from './boardRecord'

/** The user's boards with listings that changed in the last days. */
export async function fetchMyRecentBoards(createdBySsoId: string, days = 90) {
  try {
    const { status, data } = await getRequest<{ projects?: Project[] }>({
      endpoint: Endpoints.Projects,
      query: {
        created_by_sso_id: createdBySsoId,
        updated_after: writeDate(addDays(new Date(), -days), 'YYYY-MM-DD'),
        hasListings: true,
        obj_state: 'ACTIVE',
      },
      options: { useAccessToken: false },
    })
    if (status !== 200) throw new Error(JSON.stringify(data))
    return (data.projects ?? []).map(convertBoard)
  } catch (error) {
    reportFailure('fetchMyRecentBoards', error, 'Unknown error occurred')
    throw new Error(localized('common.exceptions.something_went_wrong'))
  }
}
