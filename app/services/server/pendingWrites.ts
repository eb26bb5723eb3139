import axios, { type AxiosInstance } from 'axios'

const noWork = () => ({
  /** Requests in flight that change something on the server. */
  writes: 0,
  /** What `delaySignOut` has been given. */
  delays: 0,
})

let work = noWork()

/** What the user's session still saves. The counts go on after its end, until all of it is saved. */
export const getPendingWork = () => work

/** Replaces the counts: the next user's sign-out doesn't wait for what the previous user has sent. */
export const abandonPendingWork = () => void (work = noWork())

/** Counts the requests of a client that are in flight, except GETs. */
export function trackWrites(client: AxiosInstance) {
  const send = axios.getAdapter(client.defaults.adapter)
  client.defaults.adapter = async (config) => {
    if (config.method?.toUpperCase() === 'GET') return send(config)
    const pending = work
    pending.writes++
    try {
      return await send(config)
    } finally {
      pending.writes--
    }
  }
  return client
}

/**
 * A sign-out waits for this work, up to a limit. For what is neither a form that is being saved nor a request of these
 * clients: an upload before its form is saved, a chat message.
 */
export function delaySignOut<Result>(promise: Promise<Result>) {
  const pending = work
  pending.delays++
  const finish = () => void pending.delays--
  promise.then(finish, finish)
  return promise
}
