type Board = { externalId: string; projectInviteId?: string | null; fromSearch?: boolean }

export type BoardsParams = {
  BoardScreen: Board & { from?: string }
  DeepLinkBoardScreen: Board
  EditBoardScreen: { externalId: string }
  ViewCollaboratorsScreen: { externalId: string }
  /** Without one for the board that was made just now. */
  ShareBoardScreen: { externalId: string } | undefined
  AddCollaboratorsScreen: { boardId: string; externalId: string }
}
