import axios from 'axios'

/** A file of the device. */
export type LocalFile = { uri: string; name: string; type: string }

/** Sends a form with one file, and gives the answer's body. */
export async function uploadForm(
  address: string,
  file: LocalFile,
  fields: Record<string, string>,
): Promise<unknown> {
  const form = new FormData()
  // Here a form takes a file's description and reads the file itself; this fetch does not know that.
  form.append('file', file as unknown as Blob)
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  const headers = { 'Content-Type': 'multipart/form-data' }
  return (await axios.post<unknown>(address, form, { headers })).data
}
