import { useRoute } from '@react-navigation/native'
import type { BoardPayload } from 'app/records/boards/boardPayload'
import type { BoardValues } from 'app/records/boards/boardRecord'
import { selectBoard, selectBoards } from 'app/records/boards/boardsSelectors'
import type { BoardsParams } from 'app/screens/Boards/boardsParams'
import type { FormKey } from 'app/services/forms/formTitles'
import { useFormValues } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'

const newBoard: BoardValues = {}

type Params = Partial<BoardPayload & BoardsParams['CreateBoardScreen']>

/** The state of the form for the route's board, or for a new one. All components of the form share it. */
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
    /** The listing to save to a new board. The one in the store changes if the user taps another heart. */
    listingId,
    key,
    stored,
    values,
    updateValues,
    changes,
    /** Another of the user's boards that has the entered name. */
    namesake: isRenamed ? namesake : undefined,
  }
}
