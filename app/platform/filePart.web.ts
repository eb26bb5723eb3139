/** A picked file has an address of its own in the page, from which it is read. */
export async function filePart(uri: string, _name: string, type: string): Promise<Blob> {
  const content = await (await fetch(uri)).arrayBuffer()
  return new Blob([content], { type })
}
