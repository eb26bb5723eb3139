import axios, { type AxiosResponse } from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { sharedHttpClient } from './apiClients'
import { buildUrl, type PathParams, type Query } from './buildUrl'
import { Endpoints, GrantTypes } from './endpoints'
import { identityHeaders } from './identityHeaders'
import { renewSession } from 'app/services/session/renewSession'
import {
  convertSession,
  getAccessToken,
  getRefreshToken,
  getSsoHandshakeToken,
  validateSession,
  type Session,
} from 'app/services/session/session'

export type RequestOptions = {
  /** Sends the signed-in user's token, and fails without one. This is the rule. */
  useAccessToken?: boolean
  /** Sends the token only when somebody is signed in. */
  useAccessTokenIfPossible?: boolean
  /** The whole Authorization value, in the place of the user's token. */
  authToken?: string | null
  /** Retries already made. */
  attemptCount?: number
  /** Most retries after a server error. A request that must not be repeated takes 0. */
  retryCount?: number
  /** Milliseconds before each retry. */
  retryDelay?: number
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

/** Exchanges the stored refresh token for a new session, which it does not store. */
export async function refreshSessionRequest(): Promise<Session> {
  try {
    const refresh_token = await getRefreshToken()
    if (!refresh_token) throw new Error('No refresh token')
    const headers = { Authorization: await getSsoHandshakeToken() }
    const body = { grant_type: GrantTypes.RefreshToken, refresh_token }
    const { data } = await axios.post(await buildUrl(Endpoints.RefreshToken), body, { headers })
    const session = convertSession(data)
    if (!validateSession(session)) throw new Error('The answer holds no session')
    return session
  } catch (error) {
    reportFailure('refreshSessionRequest', error)
    throw new Error(localized('common.exceptions.something_went_wrong'))
  }
}

type Attempt = Required<Pick<RequestOptions, 'attemptCount' | 'retryCount' | 'retryDelay'>>

/**
 * Waits until the request may be sent again, and gives the Authorization value of the new session.
 * Without one it fails with the request's own failure.
 */
export async function handleError(failure: unknown, attempt: Attempt) {
  const status = axios.isAxiosError(failure) ? (failure.response?.status ?? 0) : 0
  if (status < 500 || attempt.attemptCount >= attempt.retryCount) throw failure
  if (!(await renewSession(refreshSessionRequest))) throw failure
  const authorization = await getAccessToken()
  await new Promise((resolve) => setTimeout(resolve, attempt.retryDelay))
  return authorization
}

/** The Authorization value of one sending; `former` is that of the sending before. */
async function authorize(options: RequestOptions, former?: string) {
  const { useAccessTokenIfPossible, authToken } = options
  const useAccessToken = options.useAccessToken ?? useAccessTokenIfPossible ?? true
  let authorization = former
  if (useAccessToken) {
    try {
      authorization = await getAccessToken()
    } catch (error) {
      if (!useAccessTokenIfPossible) throw error
      authorization = undefined
    }
  }
  return authToken ?? authorization
}

export async function httpRequest<Answer = unknown>(
  method: Method,
  path: string,
  data?: unknown,
  pathParams?: PathParams | null,
  query?: Query | null,
  options: RequestOptions = {},
): Promise<AxiosResponse<Answer>> {
  const url = await buildUrl(path, pathParams, query)
  const attempt = { attemptCount: 0, retryCount: 3, retryDelay: 3000, ...options }
  let authorization = await authorize(options)
  for (;;) {
    try {
      return await sharedHttpClient.request<Answer>({
        method,
        url,
        timeout: 30000,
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
      authorization = await authorize(options, await handleError(failure, attempt))
      attempt.attemptCount++
    }
  }
}

const withoutBody =
  (method: Method) =>
  <Answer = unknown>({ endpoint, params, query, options }: RequestSpec) =>
    httpRequest<Answer>(method, endpoint, null, params, query, options)

const withBody =
  (method: Method) =>
  <Answer = unknown>({ endpoint, data, params, query, options }: RequestSpecWithData) =>
    httpRequest<Answer>(method, endpoint, data, params, query, options)

export const getRequest = withoutBody('GET')
export const deleteRequest = withoutBody('DELETE')
export const postRequest = withBody('POST')
export const putRequest = withBody('PUT')
export const patchRequest = withBody('PATCH')
