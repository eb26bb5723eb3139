import { createAction } from '@reduxjs/toolkit'
import { spawn } from 'typed-redux-saga'
import { cancelOn } from 'app/services/state/cancelOn'

/**
 * The user has signed out, the server has revoked the session, or another user has signed in. The store then deletes
 * the data of the user, and the workers of all features restart, so that no stale response reaches the next user.
 */
export const sessionEnded = createAction('session/ended')

/** Starts work in the background, which is cancelled when the session ends. */
export const spawnForSession = <Args extends unknown[]>(
  work: (...args: Args) => Generator,
  ...args: Args
) => spawn(cancelOn(sessionEnded, work), ...args)
