import {
  getExperimentsUser,
  replaceExperimentsUser,
} from 'app/platform/experiments/experimentsService'
import { forgetCrashUser, setCrashUser } from 'app/platform/reports/crashReporter'
import { reportFailure } from './reportFailure'
import { getAnonymousId, segmentClient } from './segmentClient'

/**
 * Ties analytics, experiments and crash reports to the signed-in user. The user name is the e-mail
 * address. No service waits for another, and nobody has to wait for them.
 */
export function IdentifyUser(
  firstName: string,
  lastName: string,
  username: string,
  id: string,
  isHost?: boolean,
) {
  const anonymousId = getAnonymousId()
  const tell = (tellService: () => unknown) =>
    new Promise((resolve) => resolve(tellService())).catch((error) =>
      reportFailure('IdentifyUser', error),
    )
  return Promise.all([
    tell(() =>
      replaceExperimentsUser({
        ...getExperimentsUser(),
        userID: id,
        customIDs: { segmentAnonymousID: anonymousId },
      }),
    ),
    tell(() =>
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
    tell(() => setCrashUser({ anonymousId, ssoId: id, isHost })),
  ])
}

/** For these services, too, whoever comes next is a stranger. */
export async function ForgetUser() {
  forgetCrashUser()
  await segmentClient.reset()
  const customIDs = { segmentAnonymousID: getAnonymousId() }
  await replaceExperimentsUser({ userID: '', ...getExperimentsUser(), customIDs })
}
