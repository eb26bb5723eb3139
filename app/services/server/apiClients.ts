import type { AxiosError, AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios'
import { getSsoHandshakeToken } from 'app/services/session/handshake'
import { refreshSession } from 'app/services/session/refreshSession'
import { bearer, storedSession, type Session } from 'app/services/session/session'
import { mayBeExpired } from './classifyError'
import { anonymousClient, bakedClient, createClient, plainClient, rejectHtml } from './createClient'
import { Endpoints } from './endpoints'
import { trackWrites } from './pendingWrites'

declare module 'axios' {
  interface AxiosRequestConfig {
    /** For polling: the request is retried only if the session had expired, since the next poll follows soon. */
    isPolled?: boolean
  }
  interface InternalAxiosRequestConfig {
    /** The request is a retry with a renewed session. It is not retried again. */
    isReplay?: boolean
    /** The session that was stored when the request was sent. */
    sentWith?: Session
  }
}

/** Adds an interceptor that authorises as the app itself, not as its user. */
function touchClientHandshake(client: AxiosInstance) {
  client.interceptors.request.use(async (request) => {
    request.headers.set('Authorization', await getSsoHandshakeToken())
    return request
  })
  return client
}

/** Exchanges the refresh token at the base URL of these clients, with the headers that the test servers require. */
const exchangeByClient = (body: object) =>
  apiClients.corvantiaClientHandshakeApi.post(Endpoints.RefreshToken, body)

/**
 * Adds interceptors that authorise as the signed-in user, and renew the session. The server responds to an expired
 * session with a server error, so a request that fails this way is retried once with a new session. One that writes
 * is retried only if the session had expired.
 */
function touchAuthorization(client: AxiosInstance) {
  client.interceptors.request.use(async (request) => {
    const session = await storedSession()
    request.sentWith = session
    if (session.accessToken) request.headers.set('Authorization', bearer(session.accessToken))
    // A retry would otherwise carry the token of a user who has signed out since.
    else request.headers.delete('Authorization')
    return request
  })
  client.interceptors.response.use(undefined, async (failure: AxiosError) => {
    const { config } = failure
    if (!config?.sentWith || config.isReplay || !mayBeExpired(failure)) throw failure
    config.isReplay = true
    if (!(await refreshSession(config.sentWith, config, exchangeByClient))) throw failure
    return client.request(config)
  })
  return client
}

type PendingResponse = Promise<AxiosResponse<unknown>>
type WithoutBody = (url: string, config?: AxiosRequestConfig) => PendingResponse
type WithBody = (url: string, body?: unknown, config?: AxiosRequestConfig) => PendingResponse

/** The body of a response is unknown until a schema has parsed it. */
type ApiClient = { get: WithoutBody; delete: WithoutBody; post: WithBody; put: WithBody }

type ClientName =
  | 'corvantiaAnonymousApi'
  | 'corvantiaBakedApi'
  | 'corvantiaAuthApi'
  | 'corvantiaClientHandshakeApi'

/**
 * The axios clients, by their authorization: none, the credential of this build, the user, or the app itself. Unlike
 * the functions of `request.ts`, they retry once at most and have a timeout of a minute, which suits uploads and slow
 * requests. Write their paths as `` path`/v1/reviews/${id}` ``, which escapes the values.
 */
export const apiClients: Record<ClientName, ApiClient> = {
  corvantiaAnonymousApi: anonymousClient,
  corvantiaBakedApi: bakedClient,
  corvantiaAuthApi: trackWrites(touchAuthorization(createClient())),
  corvantiaClientHandshakeApi: touchClientHandshake(createClient()),
}

/** A plain client; the request functions set everything themselves. */
export const sharedHttpClient = trackWrites(rejectHtml(plainClient.create()))
