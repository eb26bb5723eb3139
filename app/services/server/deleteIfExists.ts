import { isNotFound } from './classifyError'

/**
 * Idempotent delete: a 404 counts as a success. Another device has deleted the record, or an earlier try whose
 * response was lost.
 */
export async function deleteIfExists(request: Promise<unknown>) {
  try {
    await request
  } catch (error) {
    if (!isNotFound(error)) throw error
  }
}
