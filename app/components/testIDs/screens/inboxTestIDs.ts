/**
 * Identifies the payment reminder shown in a message chat.
 */
export const inboxTestIDs = {
  messageChat: {
    paymentReminderLabel: 'paymentReminderLbl',
  },
}
