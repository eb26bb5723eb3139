type Board = { externalId: string; projectInviteId?: string | null; fromSearch?: boolean }

export type BoardsParams = {
  BoardScreen: Board & { from?: string }
  DeepLinkBoardScreen: Board
  AddCollaboratorsScreen: { boardId?: string } | undefined
}
