import { isGone } from './readFailure'

/** What is gone already was deleted by another device, or by a try whose answer was lost. */
export async function deleteAnyway(request: Promise<unknown>) {
  try {
    await request
  } catch (error) {
    if (!isGone(error)) throw error
  }
}
