import type { Browser } from 'playwright-core'
import { watchThread } from './watchThread'

/** A fixed amount of typical work: compares texts, and lays out boxes. */
function referenceWork() {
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

/** How long this browser takes at the moment for the reference work. Makes results comparable between machines. */
export async function calibrate(browser: Browser, slowdown: number) {
  const page = await browser.newPage()
  const take = await watchThread(page, slowdown)
  await take()
  await page.evaluate(referenceWork)
  const { thread } = await take()
  await page.close()
  return thread
}
