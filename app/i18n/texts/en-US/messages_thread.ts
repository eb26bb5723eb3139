export const messagesThread = {
  'messages_thread.no_content_view.header': '.text',
}
