import axios, {
  AxiosError,
  type AxiosInstance,
  type AxiosResponse,
  type CreateAxiosDefaults,
} from 'axios'
import { requestAdapter } from 'app/platform/device/requestAdapter'
import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { settings } from 'app/platform/settings/settings'
import { getBaseURL } from './baseUrl'
import { isHtml } from './classifyError'
import { identityHeaders } from './identityHeaders'

/** Every other client is made from this one. */
export const plainClient = axios.create({ adapter: requestAdapter })

type Factory = { create(options?: CreateAxiosDefaults): AxiosInstance }

/**
 * Creates clients of the marketplace server. `factory` is axios, or a client whose options the new one inherits.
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

const defaults = (headers = {}): CreateAxiosDefaults => ({
  timeout: 60000,
  headers: {
    'Cache-Control': 'no-store',
    // The gateway in front of the test servers requires these headers.
    ...(isDevBuild() &&
      settings.CLOUDFLARE_CLIENT_ID && {
        'CF-Access-Client-Id': settings.CLOUDFLARE_CLIENT_ID,
        'CF-Access-Client-Secret': settings.CLOUDFLARE_CLIENT_SECRET,
      }),
    ...headers,
  },
})

/** Throws if a response is an HTML page: with status 200, the page of a gateway would look like a success. */
export function rejectHtml(client: AxiosInstance) {
  client.interceptors.response.use((response: AxiosResponse<unknown>) => {
    if (!isHtml(response.data)) return response
    const { config, request } = response
    throw new AxiosError('A page came for an answer', 'ERR_BAD_RESPONSE', config, request, response)
  })
  return client
}

export const createClient = (headers?: object) =>
  rejectHtml(createWithBaseURL(plainClient)(defaults(headers)))

export const anonymousClient = createClient()

/** Authorises with the credential of this build. */
export const bakedClient = createClient(
  settings.CV_BAKED_AUTH ? { Authorization: settings.CV_BAKED_AUTH } : {},
)
