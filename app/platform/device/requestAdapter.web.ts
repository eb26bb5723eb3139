import axios, { type AxiosAdapter } from 'axios'

const sendByXhr = axios.getAdapter('xhr')
const sendByFetch = axios.getAdapter('fetch')

/**
 * GETs use `fetch`, which sends each of them. If identical GETs are pending by XHR, WebKit sends only the first,
 * and returns its response for all: a refetch after a change would get stale data. (A unique query would help,
 * too, but then every single GET needs a CORS preflight.)
 */
export const requestAdapter: AxiosAdapter = (config) => {
  if (config.method !== 'get' && !config.fetchOptions) return sendByXhr(config)
  // Axios would set this header, which a server has to allow (CORS).
  config.headers.set('User-Agent', false)
  return sendByFetch(config)
}
