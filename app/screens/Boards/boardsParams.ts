import type { FormKey } from 'app/services/forms/formTitles'

type Board = { externalId: string; projectInviteId?: string | null; fromSearch?: boolean }

/** For the screens that edit one field of a board's form. A new board has no `externalId` yet. */
type BoardForm = { externalId?: string; form?: FormKey } | undefined

export type BoardsParams = {
  BoardsScreen: { fromSearch?: boolean } | undefined
  DeepLinkBoardsScreen: { fromSearch?: boolean } | undefined
  /** `listingId` is the first listing of the new board. */
  CreateBoardScreen: { listingId: string; form: FormKey }
  AddActivityScreen: BoardForm
  AddActivityDateScreen: BoardForm
  AddDescriptionScreen: BoardForm
  AddLocationScreen: BoardForm
  BoardScreen: Board & { from?: string }
  DeepLinkBoardScreen: Board
  EditBoardScreen: { externalId: string }
  ViewCollaboratorsScreen: { externalId: string }
  /** Without parameters, the screen shares the board that was just created. */
  ShareBoardScreen: { externalId: string } | undefined
  AddCollaboratorsScreen: { boardId: string; externalId: string }
}
