export const services = {
  'services.branch.share.board.description':
    'Sieh dir diese Räume an, die ich auf Corvantia gefunden habe!',
  'services.branch.share.copied': 'Link kopiert',
  'services.branch.share.description':
    'Sieh dir diesen Raum an, den ich auf Corvantia gefunden habe!',
}
