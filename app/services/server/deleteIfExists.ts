import { isNotFound } from './classifyError'

/** What is gone already was deleted by another device, or by a try whose answer was lost. */
export async function deleteIfExists(request: Promise<unknown>) {
  try {
    await request
  } catch (error) {
    if (!isNotFound(error)) throw error
  }
}
