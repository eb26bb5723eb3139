const KILO = 1000
const MEGA = KILO * KILO

/** "999 KB" or "1 MB"; nothing for a file without a size. */
export function formatFileSize(size: number | string = 0) {
  const bytes = Number(size) || 0
  if (bytes <= 0) return ''
  return bytes < MEGA ? `${Math.floor(bytes / KILO)} KB` : `${Math.floor(bytes / MEGA)} MB`
}
