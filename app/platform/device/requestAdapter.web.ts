import axios, { type AxiosAdapter } from 'axios'

const sendByXhr = axios.getAdapter('xhr')
const sendByFetch = axios.getAdapter('fetch')

/**
 * Of equal GETs that are under way together by XHR, WebKit sends the first alone, and gives its answer to all: who
 * asks again after a change would hear of the former state. `fetch` sends each. (So would a query that differs,
 * but the browser then asks the server for leave before every single GET.)
 */
export const requestAdapter: AxiosAdapter = (config) => {
  if (config.method !== 'get' && !config.fetchOptions) return sendByXhr(config)
  // The library would name itself there, which a server has to allow to pages.
  config.headers.set('User-Agent', false)
  return sendByFetch(config)
}
