import { readFailure } from './readFailure'
import { sendOnce } from './sendOnce'

/**
 * Sends what the server takes once, such as a code or a review that is owed. It refuses another one, also from
 * whoever has not heard that theirs has arrived.
 */
export async function answerOnce(send: () => Promise<unknown>, isAnswered: () => Promise<boolean>) {
  try {
    await sendOnce(send, isAnswered)
  } catch (error) {
    const isRefused = readFailure(error) !== 'unheard'
    if (!isRefused || !(await isAnswered().catch(() => false))) throw error
  }
}
