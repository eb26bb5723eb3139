import { record } from 'app/basics/shape'
import type { EventFaqRecord } from 'app/records/listings/eventFaq/eventFaqRecord'
import { eventFaqAnswers } from 'app/records/listings/listingDetails'
import { apiClients } from 'app/services/server/apiClients'
import { path } from 'app/services/server/path'
import { shapedAnswer } from 'app/services/server/shapedAnswer'

const api = apiClients.corvantiaAuthApi

/** A space of which nothing was asked yet may answer without a body. */
const answers = (body: unknown) => record({ data: eventFaqAnswers })(body || {})

export const getEventFaqApi = (spaceId: string) =>
  shapedAnswer(answers, api.get(path`/app/spaces/${spaceId}/faqs/event`))

export const putEventFaqApi = (spaceId: string, answers: EventFaqRecord) =>
  api.put(path`/app/spaces/${spaceId}/faqs/event`, answers)
