import type { Browser } from 'playwright-core'
import { watchThread } from './watchThread'

/** What an app does most: it compares texts, and lays out boxes. */
function workPiece() {
  const rows = Array.from({ length: 30_000 }, (_, id) => `row ${(id * 7919) % 30011}`)
  rows.sort((a, b) => (a < b ? -1 : 1))
  for (const text of rows.slice(0, 2000)) {
    const box = document.createElement('div')
    box.style.padding = '2px'
    box.textContent = text
    document.body.append(box)
  }
  return document.body.offsetHeight
}

/** How long this browser takes just now for a piece of work that never changes. */
export async function calibrate(browser: Browser, slower: number) {
  const page = await browser.newPage()
  const take = await watchThread(page, slower)
  await take()
  await page.evaluate(workPiece)
  const { thread } = await take()
  await page.close()
  return thread
}
