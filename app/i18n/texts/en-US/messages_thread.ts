/**
 * Supplies the en-US header, body and button label for an empty message list.
 */
export const messagesThread = {
  'messages_thread.no_content_view.button_text': 'Start exploring',
  'messages_thread.no_content_view.header': 'No messages yet',
  'messages_thread.no_content_view.text': 'Send and receive messages from hosts and guests here.',
}
