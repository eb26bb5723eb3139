export const spaceTypeTag = {
  'space_type_tag.stage': 'Escenario',
}
