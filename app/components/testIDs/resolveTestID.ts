import { Platform } from 'react-native'
import { device } from 'app/platform/device/device'

const prefix = `${device.bundleId}:id/`

/**
 * The test ID in the form that the platform's test tools look for: a resource id on Android, the bare ID
 * elsewhere. Idempotent.
 */
export function resolveTestID(id?: string | null) {
  if (!id) return undefined
  const bare = id.startsWith(prefix) ? id.slice(prefix.length) : id
  return Platform.OS === 'android' ? prefix + bare : bare
}

type Table = { [key: string]: Table | string | null | undefined }

type Resolved<T> = {
  [Key in keyof T]: T[Key] extends Table ? Resolved<T[Key]> : string | undefined
}

/** A copy of the table whose identifiers are resolved. */
export const preprocessTestIDs = <T extends Table>(table: T): Resolved<T> =>
  Object.fromEntries(
    Object.entries(table).map(([key, value]) => [
      key,
      value && typeof value === 'object' ? preprocessTestIDs(value) : resolveTestID(value),
    ]),
  ) as Resolved<T>
