import { v4 as uuid } from 'uuid'
import { createSubject } from 'app/basics/createSubject'
import { onAppActive } from 'app/platform/device/appState'

const NAME = 'corvantiaTabs'

/** Answers say whose they are, and to which question: all tabs hear them, and several may ask at once. */
type Message =
  | { question: string }
  | { answer: unknown; from: string; to: string }
  | { news: unknown }

const news = createSubject<unknown>()
/** Hears what another tab tells by itself. */
export const onTabMessage = news.subscribe

type Meeting = {
  channel: BroadcastChannel
  /**
   * Each tab holds a lock for as long as it is open, which shows the others that it is there. A browser that
   * forbids pages to store anything gives none.
   */
  lock: string
  isPresent: Promise<boolean>
}
let meeting: Meeting | undefined

/**
 * Tells other tabs what they ask for. It goes from one's memory into another's, and the browser keeps nothing of
 * it. Pages that came unencrypted know nothing of each other.
 */
export function respondToTabs(read: () => Promise<unknown>) {
  if (meeting || !('locks' in navigator) || !('BroadcastChannel' in window)) return
  const channel = new BroadcastChannel(NAME)
  const lock = `${NAME} ${uuid()}`
  channel.addEventListener('message', async ({ data }: MessageEvent<Message>) => {
    if ('question' in data) {
      channel.postMessage({ answer: await read(), from: lock, to: data.question })
    }
    if ('news' in data) news.next(data.news)
  })
  const isPresent = new Promise<boolean>((resolve) => {
    const stay = () => new Promise(() => resolve(true))
    navigator.locks.request(lock, stay).catch(() => resolve(false))
  })
  meeting = { channel, lock, isPresent }
}

/** Hears when the user turns to this tab, or to its window: they may come from another one. */
export function onTabReturn(listener: () => void) {
  const stop = onAppActive((isActive) => void (isActive && listener()))
  window.addEventListener('focus', listener)
  return () => {
    stop()
    window.removeEventListener('focus', listener)
  }
}

export const broadcastToTabs = (news: unknown) => meeting?.channel.postMessage({ news })

/** What all of them answer. One that is closing, or that the browser has put to sleep, never does. */
export async function queryTabs(longestWait = 1000): Promise<unknown[]> {
  if (!meeting) return []
  const { channel, lock, isPresent } = meeting
  if (!(await isPresent)) return []
  const { held = [] } = await navigator.locks.query()
  const isOther = (name: string) => name.startsWith(NAME) && name !== lock
  const silent = new Set(held.map(({ name = '' }) => name).filter(isOther))
  if (!silent.size) return []

  const question = uuid()
  const answers: unknown[] = []
  const end = new AbortController()
  await new Promise<void>((resolve) => {
    setTimeout(resolve, longestWait)
    const hear = ({ data }: MessageEvent<Message>) => {
      if (!('answer' in data) || data.to !== question) return
      answers.push(data.answer)
      silent.delete(data.from)
      if (!silent.size) resolve()
    }
    channel.addEventListener('message', hear, end)
    channel.postMessage({ question })
  })
  end.abort()
  return answers
}
