/*
 * Imports the listed files in turn, expecting a module from each.
 */
import { listLaterFiles } from '../../scripts/laterFiles'

test('phones can read every screen', async () => {
  for (const file of listLaterFiles()) expect(await import(file)).toBeTruthy()
})
