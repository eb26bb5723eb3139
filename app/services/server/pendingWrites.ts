import axios, { type AxiosInstance } from 'axios'

let underWay = 0

/** Whether something that the user has changed is on its way to the server, without an answer yet. */
export const hasPendingWrites = () => underWay > 0

/** Counts what the client sends to change something. */
export function trackWrites(client: AxiosInstance) {
  const send = axios.getAdapter(client.defaults.adapter)
  client.defaults.adapter = async (config) => {
    const step = config.method?.toUpperCase() === 'GET' ? 0 : 1
    underWay += step
    try {
      return await send(config)
    } finally {
      underWay -= step
    }
  }
  return client
}
