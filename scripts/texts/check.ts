// npx tsx scripts/texts/check.ts: lists the faults in the use and in the translation of texts.
import { findTextFaults } from './findTextFaults'

void findTextFaults().then((faults) => {
  console.log(faults.join('\n') || 'Every text is there, with its placeholders.')
  process.exitCode = faults.length ? 1 : 0
})
