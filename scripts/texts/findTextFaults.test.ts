import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { findTextFaults } from './findTextFaults'

test('every text is there in every language, with its placeholders, and none stands in a screen', async () => {
  expect(await findTextFaults()).toEqual([])
})

test('finds texts that a screen writes itself', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'texts-'))
  const screen = path.join(folder, 'Screen.tsx')
  writeFileSync(
    screen,
    `<Text label="common.done" hint={isOpen ? 'Show less' : text}>See all</Text>`,
  )
  const faults = ['Show less', 'See all'].map((text) => `${screen}: "${text}" belongs to the texts`)
  expect(await findTextFaults(folder)).toEqual(faults)
})
