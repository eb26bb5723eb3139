/*
 * Reads and updates a space's event answers on the server.
 */
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import type { EventFaqRecord } from './eventFaqRecord'

const api = apiClients.corvantiaAuthApi

export const getEventFaqApi = (spaceId: string) =>
  api.get<{ data?: EventFaqRecord } | undefined>(path`/app/spaces/${spaceId}/faqs/event`)

let lastUpdate: Promise<unknown> = Promise.resolve()

/** One after the other, so that no answer overtakes a later one. */
export function putEventFaqApi(spaceId: string, answers: EventFaqRecord) {
  const send = () => api.put<unknown>(path`/app/spaces/${spaceId}/faqs/event`, answers)
  // `send` handles both outcomes, so a failed update doesn't block the next one. The caller still
  // gets the rejection of its own update. The chain is shared by all spaces.
  const update = lastUpdate.then(send, send)
  lastUpdate = update
  return update
}
