import axios, { type AxiosResponse } from 'axios'
import { keepaliveConfig } from 'app/platform/device/keepaliveConfig'
import { refreshSession } from 'app/services/session/refreshSession'
import { getAccessToken, storedSession, type Session } from 'app/services/session/session'
import { sharedHttpClient } from './apiClients'
import { buildUrl, type PathParams, type Query } from './buildUrl'
import { mayBeExpired } from './classifyError'
import { identityHeaders } from './identityHeaders'

/** How a request is authorised, and retried after a server error. */
export type RequestOptions = {
  /** Sends the user's access token, and throws if nobody is signed in. This is the default. */
  useAccessToken?: boolean
  /** Sends the access token only if a user is signed in. */
  useAccessTokenIfPossible?: boolean
  /** The whole Authorization header, in place of the access token. */
  authToken?: string | null
  /** Retries already made. */
  attemptCount?: number
  /** The maximum number of retries after a server error. */
  retryCount?: number
  /** Milliseconds before each retry. */
  retryDelay?: number
  /** For polling: the request is retried only if the session had expired, since the next poll follows soon. */
  isPolled?: boolean
  /** Sends the request even if the user leaves the page at that moment. */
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
 * Prepares a retry: renews the session, waits, and returns the new session. Throws the original error if the request
 * must not be retried, or if the user has changed in the meantime.
 */
async function handleError(failure: unknown, attempt: Attempt, sent: Session) {
  if (!mayBeExpired(failure) || attempt.attemptCount >= attempt.retryCount) throw failure
  const { config } = axios.isAxiosError(failure) ? failure : {}
  if (!(await refreshSession(sent, config))) throw failure
  await new Promise((resolve) => setTimeout(resolve, attempt.retryDelay))
  const session = await storedSession()
  if (session.ssoid !== sent.ssoid) throw failure
  return session
}

/** The Authorization header of one try. A retry sends the access token even without `useAccessToken`. */
function authorize(options: RequestOptions, session: Session, isRetry: boolean) {
  const { useAccessTokenIfPossible, authToken } = options
  const useAccessToken = options.useAccessToken ?? useAccessTokenIfPossible ?? true
  const isGuest = useAccessTokenIfPossible && session.accessToken === null
  const token = (useAccessToken || isRetry) && !isGuest ? getAccessToken(session) : undefined
  return authToken ?? token
}

/**
 * Sends a request to the server, with a timeout of 30 seconds. After a server error it renews the session and
 * retries, by default up to three times. A request that writes is retried only if the session had expired.
 *
 * There are two ways to the server, whose base URLs differ in all but development builds: these functions use
 * `PRODUCTION_URL`, which depends on the platform, the clients of `apiClients.ts` use `BASE_URL`. Take the one that
 * other requests to the same endpoint take.
 */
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
        // axios removes the Content-Type header of a request whose body is undefined.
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
