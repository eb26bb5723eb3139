import type * as Tabs from './otherTabs'

type Tab = typeof Tabs

const listeners = new Map<Channel, ((message: { data: unknown }) => void)[]>()
class Channel {
  addEventListener(_type: string, listener: () => void) {
    listeners.set(this, [...(listeners.get(this) ?? []), listener])
  }
  postMessage(data: unknown) {
    for (const [channel, all] of listeners) {
      if (channel !== this) for (const listener of all) setTimeout(listener, 0, { data })
    }
  }
}

const held: { name: string }[] = []
const locks = {
  query: async () => ({ held: [...held] }),
  async request(name: string, work: () => Promise<unknown>) {
    held.push({ name })
    return work()
  },
}
Object.assign(window, { BroadcastChannel: Channel })
Object.defineProperty(navigator, 'locks', { value: locks })

function openTab(read: () => Promise<unknown>) {
  let tab: Tab | undefined
  jest.isolateModules(() => (tab = jest.requireActual<Tab>('./otherTabs')))
  tab!.respondToTabs(read)
  return tab!
}

test('tabs that are opened at the same time all get the response of a busy one', async () => {
  openTab(() => new Promise((resolve) => setTimeout(resolve, 50, 'session')))
  const opened = [1, 2, 3].map(() => openTab(async () => ''))
  for (const responses of await Promise.all(opened.map(({ queryTabs }) => queryTabs(60_000)))) {
    expect(responses).toContain('session')
  }
})
