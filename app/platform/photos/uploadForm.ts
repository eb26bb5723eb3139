import axios from 'axios'

/** A file of the device. */
export type LocalFile = { uri: string; name: string; type: string }

/** Posts a multipart form with one file. Returns the response's body. */
export async function uploadForm(
  url: string,
  file: LocalFile,
  fields: Record<string, string>,
): Promise<unknown> {
  const form = new FormData()
  // React Native's `FormData` takes a file's description and reads the file itself, which Expo's `fetch`
  // doesn't support.
  form.append('file', file as unknown as Blob)
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  const headers = { 'Content-Type': 'multipart/form-data' }
  return (await axios.post<unknown>(url, form, { headers })).data
}
