import type { StateFromReducersMapObject } from '@reduxjs/toolkit'
import type { reducers } from 'app/store/reducers'

export type RootState = StateFromReducersMapObject<typeof reducers>
