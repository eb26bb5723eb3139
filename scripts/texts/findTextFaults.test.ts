/*
 * Runs the text checks on the app itself and on small source files in temporary folders. The
 * folder only decides which code is read: each call of `findTextFaults` also compares the real
 * translations, so the exact lists expected here need those to be free of faults. The last test
 * changes the German facts that later calls load, and nothing resets them, so it comes last.
 */
import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { findLocaleFacts } from 'app/i18n/locale'
import { findTextFaults, findUntranslated } from './findTextFaults'

test('every text exists in every language, with its placeholders, and no screen has hard-coded texts', async () => {
  expect(await findTextFaults()).toEqual([])
})

test('finds hard-coded texts in a screen', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'texts-'))
  const screen = path.join(folder, 'Screen.tsx')
  writeFileSync(
    screen,
    `<Text label="common.done" hint={isOpen ? 'Show less' : text}>See all</Text>`,
  )
  const faults = ['Show less', 'See all'].map((text) => `${screen}: "${text}" belongs to the texts`)
  expect(await findTextFaults(folder)).toEqual(faults)
})

test('finds values for which the text has no placeholder', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'texts-'))
  const file = path.join(folder, 'labels.ts')
  // Values count from 0 and each needs its own placeholder, so the two values of the second call
  // need a single text with both {0} and {1}.
  const faulty = [
    "localizedWithArgs('spoken.saved', name)",
    "localizedWithArgs(`spoken.${isOpen ? 'saved' : 'video'}`, 1, 2)",
    "localizedCount('spoken.unread_count', 2, name)",
    "localizedValue('spoken', 'photo', 1, 2)",
  ]
  // A key known only in part fits if one matching text has the placeholders. A call with a spread
  // is skipped, as its values can't be counted.
  const fitting = [
    "localizedWithArgs('spoken.count', 1, 2)",
    "localizedWithArgs(isOpen ? 'spoken.photo' : 'spoken.saved', name)",
    'localizedWithArgs(`${texts}.photo`, name)',
    'localizedWithArgs(key, name)',
    "localizedWithArgs('spoken.saved', ...names)",
    "localizedCount('view_profile_details.verifications.reviews', 1)",
  ]
  writeFileSync(file, [...faulty, ...fitting].join('\n'))
  expect(await findTextFaults(folder)).toEqual(
    faulty.map((call) => `${file}: the text lacks a placeholder: ${call}`),
  )
})

test('an unfinished language may lack texts, and is reported when it has them all', async () => {
  const noScreens = mkdtempSync(path.join(tmpdir(), 'texts-'))
  const german = findLocaleFacts('de-DE')!
  const { texts, dateNames } = (await german.load?.())!
  german.isUnfinished = true
  expect(await findTextFaults(noScreens)).toEqual([expect.stringMatching('de-DE: is translated')])

  // Without the calendar group its keys count as missing. An unfinished language may lack them, so
  // only `findUntranslated` lists them.
  german.load = async () => ({ texts: { ...texts, calendar: {} }, dateNames })
  expect(await findTextFaults(noScreens)).toEqual([])
  const may = 'de-DE: "calendar.settings.month_names.may" is not translated: "May"'
  expect(await findUntranslated()).toContain(may)
})
