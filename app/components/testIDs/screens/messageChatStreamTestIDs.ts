export const messageChatStreamTestIDs = {
  disintermediationBottomSheet: 'disintermediationBottomSheet',
}
