import axios, { type AxiosInstance } from 'axios'

let underWay = 0

/** Whether something that the user has changed is on its way to the server, without an answer yet. */
export const isWriteUnderWay = () => underWay > 0

/** Counts what the client sends to change something. */
export function followWrites(client: AxiosInstance) {
  const usual = axios.getAdapter(client.defaults.adapter)
  client.defaults.adapter = async (config) => {
    const step = config.method?.toUpperCase() === 'GET' ? 0 : 1
    const send = config.fetchOptions ? axios.getAdapter('fetch', config) : usual
    // The library would name itself there, which a server has to allow to pages.
    if (config.fetchOptions) config.headers.set('User-Agent', false)
    underWay += step
    try {
      return await send(config)
    } finally {
      underWay -= step
    }
  }
  return client
}
