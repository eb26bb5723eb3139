import { setCrashUser } from 'app/platform/reports/crashReporter'
import {
  getExperimentsUser,
  replaceExperimentsUser,
} from 'app/platform/experiments/experimentsService'
import { getAnonymousId, segmentClient } from './segmentClient'

/** Ties analytics, experiments and crash reports to the signed-in user. The user name is the e-mail address. */
export async function IdentifyUser(
  firstName: string,
  lastName: string,
  username: string,
  id: string,
  isHost?: boolean,
) {
  const anonymousId = getAnonymousId()
  await replaceExperimentsUser({
    ...getExperimentsUser(),
    userID: id,
    customIDs: { segmentAnonymousID: anonymousId },
  })
  await segmentClient.identify(id, {
    firstName,
    lastName,
    username,
    email: username,
    id,
    is_host: isHost,
    integrations: JSON.stringify({ All: true }),
  })
  setCrashUser({ anonymousId, ssoId: id, isHost })
}
