import { isAxiosError, type AxiosResponse } from 'axios'
import { reportFailure } from 'app/analytics/reportFailure'
import { localized, localizedWithArgs } from 'app/i18n/localized'
import { Endpoints } from 'app/services/server/endpoints'
import { deleteRequest, postRequest, putRequest } from 'app/services/server/request'
import { BOARD_ATTACHMENT_NAMESPACES } from './boardAttachments'
import { combineBoardData, convertBoard, type BoardValues, type Project } from './boardRecord'

const NAME_TAKEN = 'A project by that name already exists'

/** Fails with a text for the user, which names a board name that is taken. */
async function save<Answer extends { message?: string }, Result>(
  location: string,
  { name = '' }: BoardValues,
  request: Promise<AxiosResponse<Answer>>,
  convert: (answer: Answer) => Result,
) {
  try {
    const { data } = await request
    if (data.message !== 'Success') throw new Error(JSON.stringify(data))
    return convert(data)
  } catch (error) {
    reportFailure(location, error)
    const isNameTaken = isAxiosError(error) && error.response?.data?.body?.error === NAME_TAKEN
    throw new Error(
      isNameTaken
        ? localizedWithArgs('screens.boards.create_board.exceptions.reserved_name', name)
        : localized('common.exceptions.something_went_wrong'),
    )
  }
}

type Created = { message?: string; body?: { project?: Project }; attachment?: { _id?: string } }

/** Makes a board that holds the listing from the start. */
export const createBoardRequest = (listingId: string, values: BoardValues) =>
  save(
    'createBoardRequest',
    values,
    postRequest<Created>({
      endpoint: Endpoints.CreateBoard,
      data: {
        ns: BOARD_ATTACHMENT_NAMESPACES.Board,
        value: listingId,
        project: combineBoardData(values),
      },
    }),
    ({ body, attachment }) => {
      const board = convertBoard(body?.project)
      const favBoardAttachment = { listingId, boardId: board.id, id: attachment?._id ?? null }
      return { board, favBoardAttachment }
    },
  )

/** Sends only the values that are given. */
export const editBoardRequest = (boardId: string, changes: BoardValues) =>
  save(
    'editBoardRequest',
    changes,
    putRequest<{ message?: string; project?: Project }>({
      endpoint: Endpoints.EditBoard,
      params: { boardId },
      data: combineBoardData(changes),
    }),
    ({ project }) => convertBoard(project),
  )

export const deleteBoardRequest = (boardId: string) =>
  save(
    'deleteBoardRequest',
    {},
    deleteRequest<{ message?: string }>({ endpoint: Endpoints.DeleteBoard, params: { boardId } }),
    () => {},
  )
