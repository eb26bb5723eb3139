import { stdChannel } from 'redux-saga'
import type { Action } from '@reduxjs/toolkit'
import { sessionEnded } from 'app/session/sessionEnded'

type Take = { (action: Action): void; cancel?: () => void }

/** The mark of actions that workers put. */
const workerMark = '@@redux-saga/SAGA_ACTION'

/**
 * Brings actions to the workers. What the user does before the features' workers run waits, and is
 * brought to them once they do.
 */
export function createWaitingChannel() {
  const channel = stdChannel<Action>()
  const waiting = new Set<Action>()
  let isOpen = false

  return {
    ...channel,
    take(callback: Take, matcher?: (action: Action) => boolean) {
      const take: Take = (action) => {
        waiting.delete(action)
        callback(action)
      }
      channel.take(take as never, matcher)
      callback.cancel = () => take.cancel?.()
    },
    put(action: Action) {
      if (!isOpen && !Object.hasOwn(action, workerMark)) waiting.add(action)
      // What its user wanted is nothing to the next one.
      if (sessionEnded.match(action)) waiting.clear()
      channel.put(action)
    },
    /** The features' workers run. */
    open() {
      isOpen = true
      const actions = [...waiting]
      waiting.clear()
      for (const action of actions) channel.put(action)
    },
  }
}
