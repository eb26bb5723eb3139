/** A picked file, whose URL is valid in this page only. */
export type LocalFile = { uri: string; name: string; type: string }

export async function uploadForm(
  url: string,
  { uri, name, type }: LocalFile,
  fields: Record<string, string>,
): Promise<unknown> {
  const content = await (await fetch(uri)).arrayBuffer()
  const form = new FormData()
  form.append('file', new Blob([content], { type }), name)
  for (const [field, value] of Object.entries(fields)) form.append(field, value)
  // No Content-Type is set here: the browser derives it from the form, including the boundary
  // between the parts.
  const response = await fetch(url, { method: 'POST', body: form })
  // `fetch` resolves even for a status such as 413, so a refusal must be turned into an error
  // here.
  if (!response.ok) throw new Error(`The upload was refused with ${response.status}`)
  return response.json()
}
