export const spaceTypeTag = {
  'space_type_tag.amphitheater': 'Amphitheatre',
  'space_type_tag.black_box_theater': 'Black box theatre',
  'space_type_tag.cabaret_theater': 'Cabaret theatre',
  'space_type_tag.community_theater': 'Community theatre',
  'space_type_tag.parlor': 'Parlour',
  'space_type_tag.theater': 'Theatre',
  'space_type_tag.theater_in_a_convention_center': 'Theatre in a convention centre',
  'space_type_tag.whiskey_bar': 'Whisky bar',
}
