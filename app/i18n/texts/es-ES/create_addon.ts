export const createAddon = {
  'create_addon.price.label': 'Precio',
}
