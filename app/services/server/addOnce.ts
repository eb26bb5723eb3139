import { sendOnce } from './sendOnce'

/**
 * Adds something to a list that the server keeps. Where the answer is lost, what has come to the list since
 * is what was added.
 */
export async function addOnce<Item>(
  send: () => Promise<{ data: Item }>,
  readList: () => Promise<Item[]>,
  getId: (item: Item) => unknown,
): Promise<{ data: Item }> {
  const known = (await readList().catch(() => undefined))?.map(getId)
  return sendOnce(send, async () => {
    const added = known && (await readList()).find((item) => !known.includes(getId(item)))
    return added && { data: added }
  })
}
