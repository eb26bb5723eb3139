const NAME = 'corvantiaTabs'
/** A tab may close before it answers. */
const LONGEST_WAIT = 1000

type Message = { isQuestion: true } | { answer: unknown }

type Meeting = {
  channel: BroadcastChannel
  /** Each tab holds a lock for as long as it is open, which shows the others how many there are. */
  isPresent: Promise<void>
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
  })
  const isPresent = new Promise<void>((resolve) => {
    const stay = () => new Promise(() => resolve())
    void navigator.locks.request(NAME, { mode: 'shared' }, stay)
  })
  meeting = { channel, isPresent }
}

export async function askTabs(): Promise<unknown[]> {
  if (!meeting) return []
  const { channel, isPresent } = meeting
  await isPresent
  const { held = [] } = await navigator.locks.query()
  const others = held.filter(({ name }) => name === NAME).length - 1
  if (others < 1) return []

  const answers: unknown[] = []
  const end = new AbortController()
  await new Promise<void>((resolve) => {
    setTimeout(resolve, LONGEST_WAIT)
    const hear = ({ data }: MessageEvent<Message>) => {
      if ('answer' in data && answers.push(data.answer) === others) resolve()
    }
    channel.addEventListener('message', hear, end)
    channel.postMessage({ isQuestion: true })
  })
  end.abort()
  return answers
}
