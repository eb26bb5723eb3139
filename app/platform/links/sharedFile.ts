export type SharedFile = {
  url: string
  name: string
  mimeType: string
  /** From 0 to 100; stays 0 if the server doesn't return the file's size. */
  onProgress: (percent: number) => void
}

export const inPercent = (received: number, total: number) =>
  total > 0 ? Math.floor((received / total) * 100) : 0
