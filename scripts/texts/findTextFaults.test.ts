import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { findTextFaults } from './findTextFaults'

test('every text that the app asks for is there in every language, with its placeholders', async () => {
  expect(await findTextFaults()).toEqual([])
})

test('finds missing texts in look-ups and in tables of keys, and texts that a screen writes itself', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'texts-'))
  const file = path.join(folder, 'Screen.ts')
  writeFileSync(
    file,
    `localized(isNew ? 'common.done' : 'common.dnoe')
     localizedWithArgs('common.labels.hrs', 'common.hrs')
     localized(\`space_type_tag.\${tag}\`) || localized(\`space_type.\${tag}\`)
     const titles = { open: 'booking_review.titles.host', closed: 'booking_review.titles.hots' }
     const group = 'screens.listing.sections'`,
  )
  const screen = path.join(folder, 'Screen.tsx')
  writeFileSync(
    screen,
    `<Text label="common.done" hint={isOpen ? 'Show less' : text}>See all</Text>`,
  )
  const missing = ['common.dnoe', 'space_type.…', 'booking_review.titles.hots']
  const faults = await findTextFaults(folder)
  for (const key of missing) expect(faults).toContain(`${file}: no text "${key}"`)
  for (const text of ['Show less', 'See all']) {
    expect(faults).toContain(`${screen}: "${text}" belongs to the texts`)
  }
  expect(faults).toHaveLength(5)
})
