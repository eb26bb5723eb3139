import { File } from 'expo-file-system'

/** Writes a file of the device to an address that takes it as it is, and gives the answer's status. */
export async function sendFile(address: string, uri: string, type: string): Promise<number> {
  const headers = { 'Content-Type': type }
  return (await new File(uri).upload(address, { httpMethod: 'PUT', headers })).status
}
