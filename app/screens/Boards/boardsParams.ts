type Board = { externalId: string; projectInviteId?: string | null; fromSearch?: boolean }

/** Of the form of a board; that of a new one has none yet. */
type BoardForm = { externalId?: string } | undefined

export type BoardsParams = {
  BoardsScreen: { fromSearch?: boolean } | undefined
  DeepLinkBoardsScreen: { fromSearch?: boolean } | undefined
  /** With the listing that the new board begins with. */
  CreateBoardScreen: { listingId: string }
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
