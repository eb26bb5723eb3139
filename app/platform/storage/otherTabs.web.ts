import { createSubject } from 'app/basics/createSubject'

const NAME = 'corvantiaTabs'

type Message = { isQuestion: true } | { answer: unknown } | { news: unknown }

const news = createSubject<unknown>()
/** Hears what another tab tells by itself. */
export const onTabNews = news.subscribe

type Meeting = {
  channel: BroadcastChannel
  /**
   * Each tab holds a lock for as long as it is open, which shows the others how many there are. A browser that
   * forbids pages to store anything gives none.
   */
  isPresent: Promise<boolean>
}
let meeting: Meeting | undefined

/**
 * Tells other tabs what they ask for. It goes from one's memory into another's, and the browser keeps nothing of
 * it. Pages that came unencrypted know nothing of each other.
 */
export function answerTabs(read: () => Promise<unknown>) {
  if (meeting || !('locks' in navigator) || !('BroadcastChannel' in window)) return
  const channel = new BroadcastChannel(NAME)
  channel.addEventListener('message', async ({ data }: MessageEvent<Message>) => {
    if ('isQuestion' in data) channel.postMessage({ answer: await read() })
    if ('news' in data) news.next(data.news)
  })
  const isPresent = new Promise<boolean>((resolve) => {
    const stay = () => new Promise(() => resolve(true))
    navigator.locks.request(NAME, { mode: 'shared' }, stay).catch(() => resolve(false))
  })
  meeting = { channel, isPresent }
}

export const tellTabs = (news: unknown) => meeting?.channel.postMessage({ news })

/** What all of them answer. One that is closing, or that the browser has put to sleep, never does. */
export async function askTabs(longestWait = 1000): Promise<unknown[]> {
  if (!meeting) return []
  const { channel, isPresent } = meeting
  if (!(await isPresent)) return []
  const { held = [] } = await navigator.locks.query()
  const others = held.filter(({ name }) => name === NAME).length - 1
  if (others < 1) return []

  const answers: unknown[] = []
  const end = new AbortController()
  await new Promise<void>((resolve) => {
    setTimeout(resolve, longestWait)
    const hear = ({ data }: MessageEvent<Message>) => {
      if ('answer' in data && answers.push(data.answer) === others) resolve()
    }
    channel.addEventListener('message', hear, end)
    channel.postMessage({ isQuestion: true })
  })
  end.abort()
  return answers
}
