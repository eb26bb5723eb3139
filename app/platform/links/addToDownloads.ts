/** In a browser: saves a file where its user finds the downloads. */
export function addToDownloads(name: string, content: Blob) {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(content)
  link.download = name
  link.click()
  // The download reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 1000)
}
