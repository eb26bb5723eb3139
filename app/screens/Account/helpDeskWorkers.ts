/*
 * Makes the user known to the help desk. If someone is already logged in there, only the user's
 * details are updated; otherwise a hash is fetched from the profile endpoint, set in the help
 * desk, and then used for the login. Errors of the help desk are reported where they occur and
 * become `false`, while those of the profile request reach the catch of the worker.
 */
import { call } from 'typed-redux-saga'
import { TrackError } from 'app/analytics/TrackError'
import { object, string } from 'app/basics/schema'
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

/**
 * An unknown `isHost` counts as "Guest". A login therefore always sends an account type, whereas
 * an update leaves it out when `isHost` is undefined.
 */
const accountType = (isHost = false) => ({ 'Account Type': isHost ? 'Host' : 'Guest' })

/** Reports an error of the help desk, and returns false. */
async function falseOnError(location: string, work: () => Promise<boolean>) {
  try {
    // The `await` is needed: without it a rejected promise would leave the function past the
    // catch.
    return await work()
  } catch (error) {
    TrackError({ ssoid: '', location, detail: textOf(error) })
    return false
  }
}

const myProfileSchema = object({ intercom_hmac: string('') })

const getMyProfileRequest = () =>
  requireResponse(
    'getMyProfileRequest',
    getRequest({ endpoint: Endpoints.MyProfile }),
    (response) => ({ intercomHMAC: parseOrThrow(myProfileSchema, response).intercom_hmac }),
    // The message is never shown.
    '',
  )

/** Sends only the fields that have a value. */
const updateIntercomUser = ({ email, id, firstName, isHost }: HelpDeskPerson) =>
  falseOnError('updateIntercomUser', () =>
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
  const isIdentified = await falseOnError('identifyUserWithIntercom', () =>
    setHelpDeskHash(hmacHash),
  )
  // The hash must be accepted before the login, so a failure here stops the registration.
  if (!isIdentified) return false
  const user = { email, userId: id, name: firstName, customAttributes: accountType(isHost) }
  return falseOnError('loginUserToIntercom', () => logInToHelpDesk(user))
}

/** Identifies the user in the help desk. Never throws. */
export function* registerIntercomUserWorker(person: HelpDeskPerson) {
  try {
    if (yield* call(isLoggedInToHelpDesk)) {
      yield* call(updateIntercomUser, person)
    } else {
      // The hash is requested only for a login, which spares the update a request to the server.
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
