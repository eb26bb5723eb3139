/*
 * Reads and writes a space's answers about events on the server, at one path for both.
 */
import { object } from 'app/basics/schema'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { eventFaqAnswers } from 'app/records/listings/listingDetails'
import { apiClients } from 'app/services/server/apiClients'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'

const api = apiClients.corvantiaAuthApi

/** For a space without answers the response may have no body. */
const answers = (body: unknown) => object({ data: eventFaqAnswers })(body || {})

export const getEventFaqApi = (spaceId: string) =>
  parseResponse(answers, api.get(path`/app/spaces/${spaceId}/faqs/event`))

/**
 * Sends the record itself as the body, whereas the response to the read request has it under
 * `data`. The parameter hides the parser of the same name.
 */
export const putEventFaqApi = (spaceId: string, answers: EventFaqRecord) =>
  api.put(path`/app/spaces/${spaceId}/faqs/event`, answers)
