import type { RootState } from 'app/session/rootState'
import { unreadAddOns } from './spaceAddOnsSlice'

export const selectSpaceAddOns = (state: RootState, spaceId: string) =>
  state.spaceAddOns[spaceId] ?? unreadAddOns
