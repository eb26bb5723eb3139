export const services = {
  'services.branch.share.board.description': '¡Mira estos espacios que he encontrado en Corvantia!',
  'services.branch.share.copied': 'Enlace copiado',
  'services.branch.share.description': '¡Mira este espacio que he encontrado en Corvantia!',
}
