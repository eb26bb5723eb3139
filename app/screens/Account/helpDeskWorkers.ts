import { call } from 'typed-redux-saga'
import { TrackError } from 'app/analytics/TrackError'
import { record, text } from 'app/basics/schema'
import {
  isLoggedInToHelpDesk,
  logInToHelpDesk,
  setHelpDeskHash,
  updateHelpDeskUser,
} from 'app/platform/helpDesk/helpDesk'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { getRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'

type HelpDeskPerson = {
  email?: string
  id?: string
  firstName?: string
  isHost?: boolean
}

const textOf = (error: unknown) => (error instanceof Error ? error.message : JSON.stringify(error))

const accountType = (isHost = false) => ({ 'Account Type': isHost ? 'Host' : 'Guest' })

/** What goes wrong with the help desk is reported and answers false. */
async function attempt(location: string, work: () => Promise<boolean>) {
  try {
    return await work()
  } catch (error) {
    TrackError({ ssoid: '', location, detail: textOf(error) })
    return false
  }
}

const myProfile = record({ intercom_hmac: text('') })

const getMyProfileRequest = () =>
  requireResponse(
    'getMyProfileRequest',
    getRequest({ endpoint: Endpoints.MyProfile }),
    (answer) => ({ intercomHMAC: parseOrThrow(myProfile, answer).intercom_hmac }),
    // Nobody reads why.
    '',
  )

/** Sends only what is given. */
const updateIntercomUser = ({ email, id, firstName, isHost }: HelpDeskPerson) =>
  attempt('updateIntercomUser', () =>
    updateHelpDeskUser({
      ...(email && { email }),
      ...(id && { userId: id }),
      ...(firstName && { name: firstName }),
      ...(isHost !== undefined && { customAttributes: accountType(isHost) }),
    }),
  )

async function registerUserWithIntercom({
  email,
  id,
  firstName,
  isHost,
  hmacHash,
}: HelpDeskPerson & { hmacHash: string }) {
  const isIdentified = await attempt('identifyUserWithIntercom', () => setHelpDeskHash(hmacHash))
  if (!isIdentified) return false
  const user = { email, userId: id, name: firstName, customAttributes: accountType(isHost) }
  return attempt('loginUserToIntercom', () => logInToHelpDesk(user))
}

/** Tells the help desk who the user is. It never fails to its caller. */
export function* registerIntercomUserWorker(person: HelpDeskPerson) {
  try {
    if (yield* call(isLoggedInToHelpDesk)) {
      yield* call(updateIntercomUser, person)
    } else {
      const { intercomHMAC: hmacHash } = yield* call(getMyProfileRequest)
      yield* call(registerUserWithIntercom, { ...person, hmacHash })
    }
  } catch (error) {
    TrackError({
      ssoid: person.id ?? '',
      location: 'registerIntercomUserWorker',
      detail: textOf(error),
    })
  }
}
