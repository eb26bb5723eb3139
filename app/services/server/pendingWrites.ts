import axios, { type AxiosInstance } from 'axios'

let pending = 0

/** Whether a request that changes something on the server is in flight. */
export const hasPendingWrites = () => pending > 0

/** Counts the requests of a client that are in flight, except GETs. */
export function trackWrites(client: AxiosInstance) {
  const send = axios.getAdapter(client.defaults.adapter)
  client.defaults.adapter = async (config) => {
    const step = config.method?.toUpperCase() === 'GET' ? 0 : 1
    pending += step
    try {
      return await send(config)
    } finally {
      pending -= step
    }
  }
  return client
}

let unfinishedSaves = 0

/** Whether a save has steps left that need the session. */
export const hasUnfinishedSaves = () => unfinishedSaves > 0

/**
 * A sign-out waits for this work, up to a limit. For saves of several steps, such as the upload of a photo before the
 * request that contains its URL, and for requests of other clients.
 */
export function delaySignOut<Result>(work: Promise<Result>) {
  unfinishedSaves++
  const finish = () => void unfinishedSaves--
  work.then(finish, finish)
  return work
}
