/**
 * Covers the chat stream: the message list, the input area with its warning, and the sheet about
 * disintermediation. Parts of a single message sit under `components`, and their IDs are fixed
 * strings without a message's own key, so with several messages on screen a test must pick by
 * position or content. `sendMessageBtn` is also the value of the button in the host inquiry.
 */
export const messageChatStreamTestIDs = {
  messageListContainer: 'messageListCnt',
  inputAreaContainer: 'inputAreaCnt',
  inputWrapper: 'inputWrapper',
  autoCompleteInput: 'autoCompleteTxt',
  sendMessageButton: 'sendMessageBtn',
  inputWarningContainer: 'inputWarningCnt',
  inputWarningCloseButton: 'inputWarningCloseBtn',
  disintermediationBottomSheet: {
    title: 'disintermediationTitle',
    bodyText: 'disintermediationBodyTxt',
    supportText: 'disintermediationSupportTxt',
    supportLink: 'disintermediationSupportLnk',
  },
  components: {
    messageTextContainer: 'messageTextCnt',
    messageHeader: {
      container: 'messageHeaderCnt',
      notDeliveredLabel: 'notDeliveredLbl',
    },
    avatar: {
      image: 'avatarImg',
    },
    messageFooter: {
      container: 'messageFooterCnt',
      creationDate: 'creationDate',
    },
    customAttachment: {
      container: 'customAttachmentCnt',
    },
    imageAttachment: {
      container: 'imageAttachmentCnt',
    },
    dateSeparator: {
      label: 'dateSeparatorLbl',
    },
    fileAttachment: {
      container: 'fileAttachmentCnt',
      contentContainer: 'fileAttachmentContentCnt',
      title: 'fileAttachmentTitle',
      fileSize: 'fileSize',
      removeButton: 'removeBtn',
    },
  },
}
