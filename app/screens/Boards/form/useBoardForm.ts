import { useRoute } from '@react-navigation/native'
import { NEW_BOARD, type OfBoard } from 'app/records/boards/ofBoard'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'

/** The board to whose form the screen, or its header, belongs. */
export const useFormBoardId = () =>
  (useRoute().params as Partial<OfBoard> | undefined)?.externalId ?? NEW_BOARD

/** Reads that form. */
export function useBoardForm<Value>(select: (state: RootState, externalId: string) => Value) {
  const externalId = useFormBoardId()
  return useAppSelector((state) => select(state, externalId))
}
