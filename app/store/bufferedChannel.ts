import type { Action } from '@reduxjs/toolkit'
import { stdChannel } from 'redux-saga'
import { needsWorker } from 'app/services/state/requestReducers'
import { sessionEnded } from 'app/session/sessionEnded'

type Take = { (action: Action): void; cancel?: () => void }

/** Redux-saga sets this property on actions that sagas put. */
const workerMark = '@@redux-saga/SAGA_ACTION'

/**
 * The channel that delivers actions to the workers. Actions of the user are buffered until the features' workers run,
 * and delivered then. In development, an action that no worker takes is logged as an error.
 */
export function createBufferedChannel() {
  const channel = stdChannel<Action>()
  const buffered = new Set<Action>()
  const taken = new Set<string>()
  let isOpen = false

  function deliver(action: Action) {
    channel.put(action)
    if (!__DEV__ || !isOpen || !needsWorker(action)) return
    // If another action is being delivered, this one follows a moment later.
    queueMicrotask(() => {
      if (!taken.has(action.type))
        console.error(`No worker takes ${action.type}: it is missing among its feature's watchers.`)
    })
  }

  return {
    ...channel,
    take(callback: Take, matcher?: (action: Action) => boolean) {
      const take: Take = (action) => {
        buffered.delete(action)
        taken.add(action.type)
        callback(action)
      }
      channel.take(take as never, matcher)
      callback.cancel = () => take.cancel?.()
    },
    put(action: Action) {
      if (!isOpen && !Object.hasOwn(action, workerMark)) buffered.add(action)
      // The buffered actions are the previous user's.
      if (sessionEnded.match(action)) buffered.clear()
      deliver(action)
    },
    /** To be called once the features' workers run: delivers the buffered actions. */
    open() {
      isOpen = true
      const actions = [...buffered]
      buffered.clear()
      for (const action of actions) deliver(action)
    },
  }
}
