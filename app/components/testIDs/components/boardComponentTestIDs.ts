/** Boards, their comments and the people who share them. */
export const boardComponentTestIDs = {
  board: {
    boardContainer: 'boardContainer',
    boardInfoContainer: 'boardInfoCnt',
    boardTitle: 'boardTitle',
    activityDateLocationLabel: 'activityDateLocationLbl',
    boardActivity: 'boardActivity',
    boardActivityDate: 'boardActivityDate',
    boardLocation: 'boardLocation',
  },
  boardsBottomSheet: {
    boardsBottomSheetList: 'boardsBottomSheetList',
    createBoardButton: 'createBoardBtn',
    boardsBottomSheetListItem: 'boardsBottomSheetListItem',
    boardItemBoardContainer: 'boardItemBoardCnt',
    boardItemCheckboxContainer: 'boardItemCheckboxCnt',
    boardItemCheckbox: 'boardItemCheckbox',
  },
  boardsCommentsBottomSheet: {
    boardsCommentsBottomSheetList: 'boardsCommentsBottomSheetList',
    boardsCommentsBottomSheetTitle: 'boardsCommentsBottomSheetTitle',
    boardsCommentsBottomSheetCloseButton: 'boardsCommentsBottomSheetCloseBtn',
    commentsDateLabel: 'commentsDateLbl',
    commentContainer: 'commentCnt',
    addCommentInput: 'addCommentTxt',
    sendMessageButton: 'sendMessageBtn',
  },
  boardCollaboratorsBottomSheet: {
    boardCollaboratorsBottomSheetList: 'boardCollaboratorsBottomSheetList',
    collaboratorNameLabel: 'collaboratorNameLbl',
  },
  deleteBoardBottomSheet: {
    deleteThisBoardButton: 'deleteThisBoardBtn',
    cancelButton: 'cancelBtn',
  },
  duplicatedBoardBottomSheet: {
    seeItNowButton: 'seeItNowBtn',
    cancelButton: 'cancelBtn',
  },
  shareBoardBottomSheet: {
    shareBoardBottomSheetContainer: 'shareBoardBottomSheetCnt',
    title: 'title',
    savedToLabel: 'savedToLbl',
    shareLinkButton: 'shareLinkBtn',
    addCollaboratorsButton: 'addCollaboratorsBtn',
    viewCollaboratorsButton: 'viewCollaboratorsBtn',
    viewCollaboratorsLabel: 'viewCollaboratorsLbl',
    notNowButton: 'notNowBtn',
  },
  joinBoardBottomSheet: {
    boardNameLabel: 'boardNameLbl',
    joinBoardButton: 'joinBoardBtn',
    notNowButton: 'notNowBtn',
  },
  collaborators: {
    collaboratorContainer: 'collaboratorCntr',
  },
}
