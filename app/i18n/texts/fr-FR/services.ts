export const services = {
  'services.branch.share.board.description': 'Découvrez ces lieux que j’ai trouvés sur Corvantia !',
  'services.branch.share.copied': 'Lien copié',
  'services.branch.share.description': 'Découvrez ce lieu que j’ai trouvé sur Corvantia !',
}
