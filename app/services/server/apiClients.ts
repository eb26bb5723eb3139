import type { AxiosError, AxiosInstance, AxiosRequestConfig, AxiosResponse } from 'axios'
import { getSsoHandshakeToken } from 'app/services/session/handshake'
import { renewSession } from 'app/services/session/renewSession'
import { bearer, storedSession, type Session } from 'app/services/session/session'
import { mayBeExpired } from './classifyError'
import { anonymousClient, bakedClient, createClient, plainClient, rejectHtml } from './createClient'
import { Endpoints } from './endpoints'
import { trackWrites } from './pendingWrites'

declare module 'axios' {
  interface AxiosRequestConfig {
    /** What is asked again in a moment anyway is sent again only after the session had run out. */
    isPolled?: boolean
  }
  interface InternalAxiosRequestConfig {
    /** The request has been sent again after a new session; it is not sent a third time. */
    isReplay?: boolean
    /** The session that was stored when the request was sent. */
    sentWith?: Session
  }
}

/** The client then authorises as the app itself, not as its user. */
function touchClientHandshake(client: AxiosInstance) {
  client.interceptors.request.use(async (request) => {
    request.headers.set('Authorization', await getSsoHandshakeToken())
    return request
  })
  return client
}

/** At the address of the clients, and past the gateway that they pass. */
const exchangeByClient = (body: object) =>
  apiClients.corvantiaClientHandshakeApi.post(Endpoints.RefreshToken, body)

/**
 * The client then authorises as the signed-in user. The server answers an expired session with a
 * server error, so such a request is sent once more with a new session. One that writes is not, unless
 * the session had run out.
 */
function touchAuthorization(client: AxiosInstance) {
  client.interceptors.request.use(async (request) => {
    const session = await storedSession()
    request.sentWith = session
    if (session.accessToken) request.headers.set('Authorization', bearer(session.accessToken))
    // A replay would otherwise carry the token of a user who has signed out since.
    else request.headers.delete('Authorization')
    return request
  })
  client.interceptors.response.use(undefined, async (failure: AxiosError) => {
    const { config } = failure
    if (!config?.sentWith || config.isReplay || !mayBeExpired(failure)) throw failure
    config.isReplay = true
    if (!(await renewSession(config.sentWith, config, exchangeByClient))) throw failure
    return client.request(config)
  })
  return client
}

type Answer = Promise<AxiosResponse<unknown>>
type Ask = (url: string, config?: AxiosRequestConfig) => Answer
type Send = (url: string, body?: unknown, config?: AxiosRequestConfig) => Answer

/** What an answer holds is not known before it is in shape. */
type ApiClient = { get: Ask; delete: Ask; post: Send; put: Send }

type ClientName =
  | 'corvantiaAnonymousApi'
  | 'corvantiaBakedApi'
  | 'corvantiaAuthApi'
  | 'corvantiaClientHandshakeApi'

export const apiClients: Record<ClientName, ApiClient> = {
  corvantiaAnonymousApi: anonymousClient,
  corvantiaBakedApi: bakedClient,
  corvantiaAuthApi: trackWrites(touchAuthorization(createClient())),
  corvantiaClientHandshakeApi: touchClientHandshake(createClient()),
}

/** A plain client; the request functions set everything themselves. */
export const sharedHttpClient = trackWrites(rejectHtml(plainClient.create()))
