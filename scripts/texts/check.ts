// npx tsx scripts/texts/check.ts: lists the faults in the use and in the translation of texts, and what is
// to translate into languages that aren't finished.
import { findTextFaults, findUntranslated } from './findTextFaults'

void Promise.all([findUntranslated(), findTextFaults()]).then(([untranslated, faults]) => {
  const all = [...untranslated, ...faults]
  console.log(all.join('\n') || 'Every text is there, with its placeholders.')
  process.exitCode = faults.length ? 1 : 0
})
