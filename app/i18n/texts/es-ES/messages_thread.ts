export const messagesThread = {
  'messages_thread.no_content_view.button_text': 'Empezar a explorar',
  'messages_thread.no_content_view.header': 'Aún no hay mensajes',
  'messages_thread.no_content_view.text': 'Envía y recibe aquí mensajes de anfitriones y clientes.',
}
