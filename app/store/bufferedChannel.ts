import type { Action } from '@reduxjs/toolkit'
import { stdChannel } from 'redux-saga'
import { needsWorker } from 'app/services/state/requestReducers'
import { sessionEnded } from 'app/session/sessionEnded'

type Take = { (action: Action): void; cancel?: () => void }

/** The mark of actions that workers put. */
const workerMark = '@@redux-saga/SAGA_ACTION'

/**
 * Brings actions to the workers. What the user does before the features' workers run waits, and is
 * brought to them once they do. Developers are told of an action that no worker takes.
 */
export function createBufferedChannel() {
  const channel = stdChannel<Action>()
  const waiting = new Set<Action>()
  const taken = new Set<string>()
  let isOpen = false

  function bring(action: Action) {
    channel.put(action)
    if (!__DEV__ || !isOpen || !needsWorker(action)) return
    // Another action that is on its way is brought first.
    queueMicrotask(() => {
      if (!taken.has(action.type))
        console.error(`No worker takes ${action.type}: it is missing among its feature's watchers.`)
    })
  }

  return {
    ...channel,
    take(callback: Take, matcher?: (action: Action) => boolean) {
      const take: Take = (action) => {
        waiting.delete(action)
        taken.add(action.type)
        callback(action)
      }
      channel.take(take as never, matcher)
      callback.cancel = () => take.cancel?.()
    },
    put(action: Action) {
      if (!isOpen && !Object.hasOwn(action, workerMark)) waiting.add(action)
      // What its user wanted is nothing to the next one.
      if (sessionEnded.match(action)) waiting.clear()
      bring(action)
    },
    /** The features' workers run. */
    open() {
      isOpen = true
      const actions = [...waiting]
      waiting.clear()
      for (const action of actions) bring(action)
    },
  }
}
