export const messagesThread = {
  'messages_thread.no_content_view.button_text': 'Jetzt entdecken',
  'messages_thread.no_content_view.header': 'Noch keine Nachrichten',
  'messages_thread.no_content_view.text': 'Hier schreibst du mit Gastgebern und Gästen.',
}
