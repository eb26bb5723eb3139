import { createAction } from '@reduxjs/toolkit'
import { spawn } from 'typed-redux-saga'
import { cancelOn } from 'app/services/state/cancelOn'

/**
 * The signed-in user has left: signed out, refused by the server, or replaced by somebody else.
 * The store then forgets what belongs to a user, and the features' workers start anew, so that no
 * late answer reaches whoever comes next.
 */
export const sessionEnded = createAction('session/ended')

/** Starts work that its caller doesn't wait for, and that ends with the session at the latest. */
export const spawnForSession = <Args extends unknown[]>(
  work: (...args: Args) => Generator,
  ...args: Args
) => spawn(cancelOn(sessionEnded, work), ...args)
