/*
 * Plays the events of a file chooser to `chooseFiles` and checks which files it returns. The
 * choice must start before the events, since that call adds the input and its listeners to the
 * page at once.
 */
import { chooseFiles } from './chooseFiles'

const photo = new File(['…'], 'me.jpg')
const { getSetCookie } = Headers.prototype
afterEach(() => {
  jest.useRealTimers()
  Object.assign(Headers.prototype, { getSetCookie })
})

/** The events that the page gets, in a browser with (new) or without (old) the `cancel` event. */
test.each([
  ['the photos', 'new', ['change'], [photo]],
  ['nothing when cancelled', 'new', ['cancel'], []],
  ['photos that took long to convert', 'new', ['focus', 'wait', 'change'], [photo]],
  ['photos that arrive after the focus event', 'old', ['focus', 'change'], [photo]],
  ['nothing after a timeout', 'old', ['focus', 'wait'], []],
  ['nothing after a tap and a timeout, on an iPhone', 'old', ['pointerdown', 'wait'], []],
])('choosing files returns %s', async (_name, browser, events, expected) => {
  jest.useFakeTimers()
  // `chooseFiles` takes this method as the sign of a browser with `cancel`, so removing it brings
  // in the timeout.
  if (browser === 'old') Reflect.deleteProperty(Headers.prototype, 'getSetCookie')
  const choice = chooseFiles({ accept: 'image/jpeg' })
  const input = document.querySelector('input')!
  for (const event of events) {
    // Exactly the timeout for images, so `end` runs here in an old browser; a new one has set no
    // timer.
    if (event === 'wait') jest.advanceTimersByTime(10_000)
    else if (event === 'change') Object.defineProperty(input, 'files', { value: [photo] })
    const target = ['change', 'cancel'].includes(event) ? input : window
    target.dispatchEvent(new Event(event))
  }
  expect(await choice).toEqual(expected)
  expect(document.querySelector('input')).toBeNull()
})
