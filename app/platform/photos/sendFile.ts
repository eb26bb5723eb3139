import { File } from 'expo-file-system'

/** Uploads a local file by PUT, as to a presigned URL. Returns the HTTP status. */
export async function sendFile(url: string, uri: string, type: string): Promise<number> {
  const headers = { 'Content-Type': type }
  return (await new File(uri).upload(url, { httpMethod: 'PUT', headers })).status
}
