export async function sendFile(address: string, uri: string, type: string): Promise<number> {
  const body = await (await fetch(uri)).blob()
  return (await fetch(address, { method: 'PUT', headers: { 'Content-Type': type }, body })).status
}
