export const services = {
  'services.branch.share.board.description': 'Check out these spaces I found on Corvantia!',
  'services.branch.share.copied': 'Link copied',
  'services.branch.share.description': 'Check out this space I found on Corvantia!',
}
