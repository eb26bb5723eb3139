import type { Effect } from 'redux-saga/effects'

/** One feature's watchers, which the root task starts: `[takeLatest(action, worker), …]`. */
export type Watchers = Effect[]
