import { space } from './profile'

test('a question that nobody has answered keeps its null, and is sent back so', () => {
  const production_details = { nudity_allowed: null, has_soundproofing: 'yes' }
  expect(space({ _id: 'loft', production_details })).toEqual({
    _id: 'loft',
    production_details: { nudity_allowed: null },
  })
})
