const NAME = 'corvantiaTabs'
/** A tab may close before it answers. */
const LONGEST_WAIT = 1000

type Message = { isQuestion: true } | { answer: unknown }

/** Each tab holds a lock for as long as it is open, which shows the others how many there are. */
let presence: Promise<void> | undefined

/**
 * Tells other tabs what they ask for. It goes from one's memory into another's, and the browser keeps nothing of
 * it. Pages that came unencrypted know nothing of each other.
 */
export function answerTabs(read: () => Promise<unknown>) {
  if (presence || !('locks' in navigator) || !('BroadcastChannel' in window)) return
  const channel = new BroadcastChannel(NAME)
  channel.onmessage = async ({ data }: MessageEvent<Message>) => {
    if ('isQuestion' in data) channel.postMessage({ answer: await read() })
  }
  presence = new Promise((resolve) => {
    const stay = () => new Promise(() => resolve())
    void navigator.locks.request(NAME, { mode: 'shared' }, stay)
  })
}

export async function askTabs(): Promise<unknown[]> {
  if (!presence) return []
  await presence
  const { held = [] } = await navigator.locks.query()
  const others = held.filter(({ name }) => name === NAME).length - 1
  if (others < 1) return []

  const answers: unknown[] = []
  const channel = new BroadcastChannel(NAME)
  await new Promise<void>((resolve) => {
    setTimeout(resolve, LONGEST_WAIT)
    channel.onmessage = ({ data }: MessageEvent<Message>) => {
      if ('answer' in data && answers.push(data.answer) === others) resolve()
    }
    channel.postMessage({ isQuestion: true })
  })
  channel.close()
  return answers
}
