import { useRoute } from '@react-navigation/native'
import type { BoardValues } from 'app/records/boards/boardRecord'
import { selectBoard, selectBoards } from 'app/records/boards/boardsSelectors'
import type { OfBoard } from 'app/records/boards/ofBoard'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import type { FormKey } from 'app/services/forms/formTitles'
import { useFormValues } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'

const newBoard: BoardValues = {}

type Params = Partial<OfBoard & BoardsParams['CreateBoardScreen']>

/** The form of the board that the route names, or that of a new one, for all that is drawn of it. */
export function useBoardForm() {
  const { externalId = '', listingId = '', form } = (useRoute().params ?? {}) as Params
  const board = useAppSelector((state) => selectBoard(state, externalId))
  const boards = useAppSelector(selectBoards)
  const key: FormKey = form ?? `board/${externalId}`
  const stored = board ?? newBoard
  const { values, updateValues, changes } = useFormValues(key, stored)
  const name = values.name?.trim()
  const isRenamed = values.name !== stored.name
  const namesake = boards.find((other) => other.name.trim() === name && other.id !== board?.id)
  return {
    externalId,
    /** Of a new board: a heart may have been pressed on another page since. */
    listingId,
    key,
    stored,
    values,
    updateValues,
    changes,
    /** Another board of the user's that has the typed name. */
    namesake: isRenamed ? namesake : undefined,
  }
}
