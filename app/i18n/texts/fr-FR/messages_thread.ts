export const messagesThread = {
  'messages_thread.no_content_view.button_text': 'Explorer',
  'messages_thread.no_content_view.header': 'Aucun message pour le moment',
  'messages_thread.no_content_view.text':
    'Échangez ici des messages avec les hôtes et les clients.',
}
