import type { Reducer, UnknownAction } from '@reduxjs/toolkit'

/** Every action names its board by the external id. */
export type OfBoard = { externalId: string }

/** A board that is being made has no id yet. */
export const NEW_BOARD = ''

/** The board that an action names, if any. */
export const boardOf = ({ payload }: UnknownAction) =>
  typeof payload === 'string' ? payload : (payload as Partial<OfBoard> | undefined)?.externalId

type Boards<State> = Partial<Record<string, State>>

/** There is nothing else inside: a broken link may name a board "constructor". */
const noBoards = Object.create(null)

/** Keeps what a slice holds for each board by itself, since one may be opened above another. */
export const ofEachBoard =
  <State>({ name, reducer }: { name: string; reducer: Reducer<State> }) =>
  (boards: Boards<State> = noBoards, action: UnknownAction): Boards<State> => {
    if (!action.type.startsWith(`${name}/`)) return boards
    const externalId = boardOf(action) ?? NEW_BOARD
    const state = reducer(boards[externalId], action)
    return Object.assign(Object.create(null), boards, { [externalId]: state })
  }
