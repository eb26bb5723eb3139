import axios, { type AxiosResponse } from 'axios'
import { keepaliveConfig } from 'app/platform/device/pageEnd'
import { renewSession } from 'app/services/session/renewSession'
import { getAccessToken, storedSession, type Session } from 'app/services/session/session'
import { sharedHttpClient } from './apiClients'
import { buildUrl, type PathParams, type Query } from './buildUrl'
import { mayBeExpired } from './classifyError'
import { identityHeaders } from './identityHeaders'

export type RequestOptions = {
  /** Sends the signed-in user's token, and fails without one. This is the rule. */
  useAccessToken?: boolean
  /** Sends the token only when somebody is signed in. */
  useAccessTokenIfPossible?: boolean
  /** The whole Authorization value, in the place of the user's token. */
  authToken?: string | null
  /** Retries already made. */
  attemptCount?: number
  /** Most retries after a server error. */
  retryCount?: number
  /** Milliseconds before each retry. */
  retryDelay?: number
  /** What is asked again in a moment anyway is retried only after the session had run out. */
  isPolled?: boolean
  /** Is sent also where the user leaves the page at that moment. */
  keepalive?: boolean
}

export type RequestSpec = {
  /** A path with placeholders such as ":boardId". */
  endpoint: string
  params?: PathParams | null
  query?: Query | null
  options?: RequestOptions
}

export type RequestSpecWithData = RequestSpec & { data?: unknown }

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

type Attempt = Required<Pick<RequestOptions, 'attemptCount' | 'retryCount' | 'retryDelay'>>

/**
 * Waits until the request may be sent again, and gives the session with which. It fails with the
 * request's own failure when there is none, or when the user has changed meanwhile.
 */
async function handleError(failure: unknown, attempt: Attempt, sent: Session) {
  if (!mayBeExpired(failure) || attempt.attemptCount >= attempt.retryCount) throw failure
  const { config } = axios.isAxiosError(failure) ? failure : {}
  if (!(await renewSession(sent, config))) throw failure
  await new Promise((resolve) => setTimeout(resolve, attempt.retryDelay))
  const session = await storedSession()
  if (session.ssoid !== sent.ssoid) throw failure
  return session
}

/** The Authorization value of one sending. A request that is sent again always takes the token. */
function authorize(options: RequestOptions, session: Session, isRetry: boolean) {
  const { useAccessTokenIfPossible, authToken } = options
  const useAccessToken = options.useAccessToken ?? useAccessTokenIfPossible ?? true
  const isGuest = useAccessTokenIfPossible && session.accessToken === null
  const token = (useAccessToken || isRetry) && !isGuest ? getAccessToken(session) : undefined
  return authToken ?? token
}

export async function httpRequest(
  method: Method,
  path: string,
  data?: unknown,
  pathParams?: PathParams | null,
  query?: Query | null,
  options: RequestOptions = {},
): Promise<AxiosResponse<unknown>> {
  const url = await buildUrl(path, pathParams, query)
  const attempt = { attemptCount: 0, retryCount: 3, retryDelay: 3000, ...options }
  let session = await storedSession()
  for (let isRetry = false; ; isRetry = true) {
    const authorization = authorize(options, session, isRetry)
    try {
      return await sharedHttpClient.request<unknown>({
        method,
        url,
        timeout: 30000,
        isPolled: options.isPolled,
        ...(options.keepalive && keepaliveConfig),
        headers: {
          'Content-type': 'application/json',
          'Cache-Control': 'no-store',
          ...identityHeaders(),
          ...(authorization && { Authorization: authorization }),
        },
        // The library drops the content type of a request whose body is undefined.
        transformRequest: () => (data ? JSON.stringify(data) : null),
      })
    } catch (failure) {
      session = await handleError(failure, attempt, session)
      attempt.attemptCount++
    }
  }
}

const withoutBody =
  (method: Method) =>
  ({ endpoint, params, query, options }: RequestSpec) =>
    httpRequest(method, endpoint, null, params, query, options)

const withBody =
  (method: Method) =>
  ({ endpoint, data, params, query, options }: RequestSpecWithData) =>
    httpRequest(method, endpoint, data, params, query, options)

export const getRequest = withoutBody('GET')
export const deleteRequest = withoutBody('DELETE')
export const postRequest = withBody('POST')
export const putRequest = withBody('PUT')
/** @public */
export const patchRequest = withBody('PATCH')
