import {
  getExperimentsUser,
  replaceExperimentsUser,
} from 'app/platform/experiments/experimentsService'
import { forgetCrashUser, setCrashUser } from 'app/platform/reports/crashReporter'
import { reportFailure } from './reportFailure'
import { getAnonymousId, segmentClient } from './segmentClient'

/**
 * Sets the signed-in user in analytics, experiments and crash reports. The user name is the e-mail address. The
 * services are called in parallel, and the caller doesn't have to wait for them.
 */
export function IdentifyUser(
  firstName: string,
  lastName: string,
  username: string,
  id: string,
  isHost?: boolean,
) {
  const anonymousId = getAnonymousId()
  const notify = (notifyService: () => unknown) =>
    new Promise((resolve) => resolve(notifyService())).catch((error) =>
      reportFailure('IdentifyUser', error),
    )
  return Promise.all([
    notify(() =>
      replaceExperimentsUser({
        ...getExperimentsUser(),
        userID: id,
        customIDs: { segmentAnonymousID: anonymousId },
      }),
    ),
    notify(() =>
      segmentClient.identify(id, {
        firstName,
        lastName,
        username,
        email: username,
        id,
        is_host: isHost,
        integrations: JSON.stringify({ All: true }),
      }),
    ),
    notify(() => setCrashUser({ anonymousId, ssoId: id, isHost })),
  ])
}

/**
 * Clears the user in crash reports and analytics. The experiments get the new anonymous id; `CustomStatsigProvider`
 * clears their user id.
 */
export async function ForgetUser() {
  forgetCrashUser()
  await segmentClient.reset()
  const customIDs = { segmentAnonymousID: getAnonymousId() }
  await replaceExperimentsUser({ userID: '', ...getExperimentsUser(), customIDs })
}
