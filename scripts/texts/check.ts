// npx tsx scripts/texts/check.ts: lists hard-coded texts, values that have no placeholder and faulty translations, and
// the texts that are missing in unfinished languages.
import { findTextFaults, findUntranslated } from './findTextFaults'

void Promise.all([findUntranslated(), findTextFaults()]).then(([untranslated, faults]) => {
  const all = [...untranslated, ...faults]
  console.log(all.join('\n') || 'Every text is there, with its placeholders.')
  process.exitCode = faults.length ? 1 : 0
})
