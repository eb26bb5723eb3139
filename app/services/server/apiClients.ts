import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type CreateAxiosDefaults,
} from 'axios'
import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { settings } from 'app/platform/settings/settings'
import { getBaseURL } from './baseAddress'
import { Endpoints } from './endpoints'
import { identityHeaders } from './identityHeaders'
import { isPage, mayBeExpired } from './readFailure'
import { followWrites } from './writesUnderWay'
import { renewSession } from 'app/services/session/renewSession'
import { bearer, readHandshake, storedSession, type Session } from 'app/services/session/session'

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

type Factory = { create(options?: CreateAxiosDefaults): AxiosInstance }

/**
 * Clients of the marketplace server. One made from another client keeps that one's options.
 * @internal
 */
export const createWithBaseURL =
  (factory: Factory) =>
  (options: CreateAxiosDefaults): AxiosInstance => {
    const client = factory.create(options)
    if (isDevBuild()) {
      client.interceptors.request.use(async (request) => {
        request.baseURL = await getBaseURL()
        return request
      })
    } else {
      client.defaults.baseURL = settings.BASE_URL
    }
    Object.assign(client.defaults.headers.common, identityHeaders())
    return client
  }

/** The client then authorises as the app itself, not as its user. */
function touchClientHandshake(client: AxiosInstance) {
  client.interceptors.request.use(async (request) => {
    const handshake = await readHandshake()
    if (handshake) request.headers.set('Authorization', handshake)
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

const defaults = (headers = {}): CreateAxiosDefaults => ({
  timeout: 60000,
  headers: {
    'Cache-Control': 'no-store',
    // The gateway before the servers under test lets only these in.
    ...(isDevBuild() &&
      settings.CLOUDFLARE_CLIENT_ID && {
        'CF-Access-Client-Id': settings.CLOUDFLARE_CLIENT_ID,
        'CF-Access-Client-Secret': settings.CLOUDFLARE_CLIENT_SECRET,
      }),
    ...headers,
  },
})

/** A gateway's page would look like a success. */
function refusePages(client: AxiosInstance) {
  client.interceptors.response.use((answer) => {
    if (!isPage(answer.data)) return answer
    const { config, request } = answer
    throw new AxiosError('A page came for an answer', 'ERR_BAD_RESPONSE', config, request, answer)
  })
  return client
}

const create = (options: CreateAxiosDefaults) => refusePages(createWithBaseURL(axios)(options))

type Answer = Promise<AxiosResponse<unknown>>
type Ask = (url: string, config?: AxiosRequestConfig) => Answer
type Send = (url: string, body?: unknown, config?: AxiosRequestConfig) => Answer

/** What an answer holds is not known before it is in shape. */
type ApiClient = { get: Ask; delete: Ask; post: Send; put: Send }

type ClientName =
  'corvantiaAnonymousApi' | 'corvantiaBakedApi' | 'corvantiaAuthApi' | 'corvantiaClientHandshakeApi'

export const apiClients: Record<ClientName, ApiClient> = {
  corvantiaAnonymousApi: create(defaults()),
  /** Authorises with the credential of this build. */
  corvantiaBakedApi: create(
    defaults(settings.CV_BAKED_AUTH && { Authorization: settings.CV_BAKED_AUTH }),
  ),
  corvantiaAuthApi: followWrites(touchAuthorization(create(defaults()))),
  corvantiaClientHandshakeApi: touchClientHandshake(create(defaults())),
}

/** A plain client; the request functions set everything themselves. */
export const sharedHttpClient = followWrites(refusePages(axios.create()))
