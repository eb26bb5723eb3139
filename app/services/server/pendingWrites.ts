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

let delays = 0

export const isSignOutDelayed = () => delays > 0

/**
 * A sign-out waits for this work, up to a limit. For what is neither a form that is being saved nor a request of these
 * clients: an upload before its form is saved, a chat message.
 */
export function delaySignOut<Result>(work: Promise<Result>) {
  delays++
  const finish = () => void delays--
  work.then(finish, finish)
  return work
}
