/*
 * Derives the state's type from the reducer map, without runtime code.
 */
import type { StateFromReducersMapObject } from '@reduxjs/toolkit'
import type { reducers } from './reducers'

export type RootState = StateFromReducersMapObject<typeof reducers>
