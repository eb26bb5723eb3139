import type { FormKey } from 'app/services/forms/formTitles'

type Board = { externalId: string; projectInviteId?: string | null; fromSearch?: boolean }

/** What is picked for the form of a board; a new one has no id yet. */
type BoardForm = { externalId?: string; form?: FormKey } | undefined

export type BoardsParams = {
  BoardsScreen: { fromSearch?: boolean } | undefined
  DeepLinkBoardsScreen: { fromSearch?: boolean } | undefined
  /** With the listing that the new board begins with. */
  CreateBoardScreen: { listingId: string; form: FormKey }
  AddActivityScreen: BoardForm
  AddActivityDateScreen: BoardForm
  AddDescriptionScreen: BoardForm
  AddLocationScreen: BoardForm
  BoardScreen: Board & { from?: string }
  DeepLinkBoardScreen: Board
  EditBoardScreen: { externalId: string }
  ViewCollaboratorsScreen: { externalId: string }
  /** Without one for the board that was made just now. */
  ShareBoardScreen: { externalId: string } | undefined
  AddCollaboratorsScreen: { boardId: string; externalId: string }
}
