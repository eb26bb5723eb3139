/*
 * Checks that `space` keeps a null production answer and drops one of the wrong type.
 */
import { space } from './profile'

test('an unanswered question stays null, and is sent back as null', () => {
  const production_details = { nudity_allowed: null, has_soundproofing: 'yes' }
  expect(space({ _id: 'loft', production_details })).toEqual({
    _id: 'loft',
    production_details: { nudity_allowed: null },
  })
})
