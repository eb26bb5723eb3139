/*
 * Calls each listed route as nobody, as a stranger and as a user with access, and compares the
 * outcomes with what the name of its guard promises. The routes come from the server's own list,
 * so a new one is covered without a change here. They share one server, whose state carries over
 * from route to route.
 */
import { createServer } from './createServer'
import { forAllTests } from './forAllTests'

const party = { id: 'jonahs-party' }
const booking = { id: 'booking-1' }

/** By the name of the guard: a user who has access, and the id of a record. */
const owners: Partial<Record<string, { userId?: string; id?: string }>> = {
  anybody: {},
  visitor: {},
  invited: party,
  'signed in': { userId: 'guest-1' },
  'invited user': { userId: 'guest-1', ...party },
  self: { userId: 'guest-1', id: 'guest-1' },
  guest: { userId: 'guest-1', ...booking },
  host: { userId: 'host-1', ...booking },
  'guest or host': { userId: 'host-1', ...booking },
  talker: { userId: 'guest-1', id: 'channel-1' },
  'chat user': { userId: 'guest-1' },
  owner: { userId: 'host-1', id: '10000' },
  keeper: { userId: 'host-1', id: 'buffer-booking-1-2030-5-1-0-before' },
  reviewer: { userId: 'guest-3', id: 'review-booking-8-GUEST' },
  'template owner': { userId: 'host-1', id: 'template-1' },
  'board owner': { userId: 'guest-1', id: 'board-1' },
  'board member': { userId: 'guest-2', id: 'board-1' },
}
const forEverybody = ['anybody', 'visitor', 'invited']
/**
 * A guard in neither list must turn away both anonymous requests and the stranger.
 */
const forUsers = ['signed in', 'invited user', 'chat user']

/**
 * Filled in `beforeAll`, so `routes` can be read only while a test runs, too late for `test.each`.
 */
const server = forAllTests(createServer)

test('each guard gives access only to the users it names, and no missing record causes a 500', async () => {
  // Most routes can't use these bodies, and some log an error.
  jest.spyOn(console, 'error').mockImplementation()
  // Deletes last, because the other routes need the records.
  const routes = [...server.routes].sort(
    ([one], [other]) => Number(one.startsWith('DELETE')) - Number(other.startsWith('DELETE')),
  )
  for (const [route, { name, key }] of routes) {
    // A guard without an entry, such as `app`, has no user to try: its third request is anonymous
    // as well, and `opensToOwner` passes regardless.
    const { userId, id = 'x' } = owners[name] ?? {}
    const [method, path] = route.split(/ (.*)/)
    // The parameter that the guard reads gets the id, one with a pattern gets the pattern's first
    // word, and others get `x`. With the key `id`, `/:id/:kind{day|week}` becomes
    // `/booking-1/day`.
    const address = path
      .replace(/:(\w+)(?:\{(\w+)[^}]*\})?/g, (_, param, word = 'x') => (param === key ? id : word))
      .replace('*', 'x')
    // The body has only the id of the record.
    const body = JSON.stringify(
      key.split('.').reduceRight<unknown>((value, name) => ({ [name]: value }), id),
    )
    async function request(user = '') {
      const token = server.signIn(user).access_token
      server.state.chatTokens.set(token, user)
      const isChat = path.startsWith('/chat/')
      const authorization = isChat ? token : `Bearer ${Buffer.from(token).toString('base64')}`
      const response = await fetch(new URL(`${address}?${key}=${id}`, server.url), {
        method,
        headers: { 'content-type': 'application/json', ...(user && { authorization }) },
        ...(method !== 'GET' && { body }),
        redirect: 'manual',
      })
      return { status: response.status, text: await response.text() }
    }
    // These run one after another, the owner last: if the owner's DELETE came first, the stranger
    // would get a 404 for want of the record.
    const [nobody, stranger, owner] = [
      await request(),
      await request('guest-4'),
      await request(userId),
    ]
    const isDenied = ({ status }: typeof nobody) => status === 401 || status === 403
    // Some guards answer a stranger with 404, so that status counts as access only if the owner
    // gets the same text, as with an id that doesn't exist.
    expect({
      route,
      opensToAll: !isDenied(nobody),
      opensToUsers:
        !isDenied(stranger) && (stranger.status !== 404 || stranger.text === owner.text),
      opensToOwner: !isDenied(owner) || !owners[name],
      hasServerError: [nobody, stranger, owner].some(({ status }) => status >= 500),
    }).toEqual({
      route,
      opensToAll: forEverybody.includes(name),
      opensToUsers: [...forEverybody, ...forUsers].includes(name),
      opensToOwner: true,
      hasServerError: false,
    })
  }
})
