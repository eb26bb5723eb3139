import { v4 as uuid } from 'uuid'
import { createSubject } from 'app/basics/createSubject'
import { onAppActive } from 'app/platform/device/appState'

const NAME = 'corvantiaTabs'

/**
 * All tabs receive all messages, and several may ask at once, so an answer contains the id of its sender and
 * of the question.
 */
type Message =
  | { question: string }
  | { answer: unknown; from: string; to: string }
  | { news: unknown }

const news = createSubject<unknown>()
/** Subscribes to the broadcasts of other tabs. */
export const onTabMessage = news.subscribe

type TabConnection = {
  channel: BroadcastChannel
  /**
   * Each tab holds a Web Lock while it is open, by which the others know of it. Browsers that block storage
   * grant none.
   */
  lock: string
  isPresent: Promise<boolean>
}
let connection: TabConnection | undefined

/**
 * Answers the questions of other tabs over a BroadcastChannel; nothing is stored. Without HTTPS tabs can't do
 * this.
 */
export function respondToTabs(read: () => Promise<unknown>) {
  if (connection || !('locks' in navigator) || !('BroadcastChannel' in window)) return
  const channel = new BroadcastChannel(NAME)
  const lock = `${NAME} ${uuid()}`
  channel.addEventListener('message', async ({ data }: MessageEvent<Message>) => {
    if ('question' in data) {
      channel.postMessage({ answer: await read(), from: lock, to: data.question })
    }
    if ('news' in data) news.next(data.news)
  })
  const isPresent = new Promise<boolean>((resolve) => {
    const hold = () => new Promise(() => resolve(true))
    navigator.locks.request(lock, hold).catch(() => resolve(false))
  })
  connection = { channel, lock, isPresent }
}

/**
 * Calls the listener when this tab or its window gets the focus: the user may come from another tab. Returns
 * the unsubscribe function.
 */
export function onTabReturn(listener: () => void) {
  const stop = onAppActive((isActive) => void (isActive && listener()))
  window.addEventListener('focus', listener)
  return () => {
    stop()
    window.removeEventListener('focus', listener)
  }
}

export const broadcastToTabs = (news: unknown) => connection?.channel.postMessage({ news })

/**
 * Asks all other tabs and resolves with their answers, at the latest after `timeout` ms. A tab that is
 * closing, or that the browser has suspended, never answers.
 */
export async function queryTabs(timeout = 1000): Promise<unknown[]> {
  if (!connection) return []
  const { channel, lock, isPresent } = connection
  if (!(await isPresent)) return []
  const { held = [] } = await navigator.locks.query()
  const isOther = (name: string) => name.startsWith(NAME) && name !== lock
  const pending = new Set(held.map(({ name = '' }) => name).filter(isOther))
  if (!pending.size) return []

  const question = uuid()
  const answers: unknown[] = []
  const end = new AbortController()
  await new Promise<void>((resolve) => {
    setTimeout(resolve, timeout)
    const handleAnswer = ({ data }: MessageEvent<Message>) => {
      if (!('answer' in data) || data.to !== question) return
      answers.push(data.answer)
      pending.delete(data.from)
      if (!pending.size) resolve()
    }
    channel.addEventListener('message', handleAnswer, end)
    channel.postMessage({ question })
  })
  end.abort()
  return answers
}
