import { Endpoints } from 'app/services/server/endpoints'
import { getRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'

/** The user's token for the chat service. */
export const fetchStreamToken = (ssoid: string) =>
  requireAnswer(
    'fetchStreamToken',
    getRequest<{ stream_user_token: string }>({
      endpoint: Endpoints.StreamToken,
      query: { ssoid },
    }),
    ({ stream_user_token }) => stream_user_token,
  )
