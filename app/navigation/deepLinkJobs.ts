import { reportFailure } from 'app/analytics/reportFailure'
import type { DeepLinkJobs } from './deepLinkSubject'

type Job<Payload> = (action: { payload: Payload }) => Generator

const jobs: { [Name in keyof DeepLinkJobs]?: Job<DeepLinkJobs[Name]> } = {}

/** Registers the job of a link. Features call this where they list their watchers, so before any link is read. */
export function registerDeepLinkJob<Name extends keyof DeepLinkJobs>(
  name: Name,
  job: Job<DeepLinkJobs[Name]>,
) {
  Object.assign(jobs, { [name]: job })
}

/** Reports an error instead of throwing it, as the jobs themselves do. */
export function* runDeepLinkJob<Name extends keyof DeepLinkJobs>(
  name: Name,
  payload: DeepLinkJobs[Name],
) {
  const job: Job<DeepLinkJobs[Name]> | undefined = jobs[name]
  if (job) yield* job({ payload })
  else reportFailure(name, new Error('No feature follows this link'))
}
