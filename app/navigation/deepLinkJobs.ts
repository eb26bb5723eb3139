import { reportFailure } from 'app/analytics/reportFailure'
import type { DeepLinkJobs } from './deepLinkSubject'

type Job<Payload> = (action: { payload: Payload }) => Generator

const jobs: { [Name in keyof DeepLinkJobs]?: Job<DeepLinkJobs[Name]> } = {}

/** A feature hands in the work that links to it need, where its watchers are listed: before any link is read. */
export function registerDeepLinkJob<Name extends keyof DeepLinkJobs>(
  name: Name,
  job: Job<DeepLinkJobs[Name]>,
) {
  Object.assign(jobs, { [name]: job })
}

/** Like the jobs themselves it reports a failure and never fails its caller. */
export function* runDeepLinkJob<Name extends keyof DeepLinkJobs>(
  name: Name,
  payload: DeepLinkJobs[Name],
) {
  const job: Job<DeepLinkJobs[Name]> | undefined = jobs[name]
  if (job) yield* job({ payload })
  else reportFailure(name, new Error('No feature follows this link'))
}
