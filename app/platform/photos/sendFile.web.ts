/**
 * Loads the whole local file as a Blob before the PUT starts.
 */
export async function sendFile(url: string, uri: string, type: string): Promise<number> {
  const body = await (await fetch(uri)).blob()
  return (await fetch(url, { method: 'PUT', headers: { 'Content-Type': type }, body })).status
}
