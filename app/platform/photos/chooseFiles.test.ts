import { chooseFiles } from './chooseFiles'

const photo = new File(['…'], 'me.jpg')
const { getSetCookie } = Headers.prototype
afterEach(() => {
  jest.useRealTimers()
  Object.assign(Headers.prototype, { getSetCookie })
})

/** What the page hears of the chooser, in a browser that tells of a cancel or not. */
test.each([
  ['of photos', 'new', ['change'], [photo]],
  ['of none', 'new', ['cancel'], []],
  ['of photos that were converted for long', 'new', ['focus', 'wait', 'change'], [photo]],
  ['of photos, soon after it has closed', 'old', ['focus', 'change'], [photo]],
  ['nothing', 'old', ['focus', 'wait'], []],
  ['nothing, on an iPhone', 'old', ['pointerdown', 'wait'], []],
])('a choice ends when an open page hears %s', async (_name, browser, signs, expected) => {
  jest.useFakeTimers()
  if (browser === 'old') Reflect.deleteProperty(Headers.prototype, 'getSetCookie')
  const choice = chooseFiles({ accept: 'image/jpeg' })
  const input = document.querySelector('input')!
  for (const sign of signs) {
    if (sign === 'wait') jest.advanceTimersByTime(10_000)
    else if (sign === 'change') Object.defineProperty(input, 'files', { value: [photo] })
    const target = ['change', 'cancel'].includes(sign) ? input : window
    target.dispatchEvent(new Event(sign))
  }
  expect(await choice).toEqual(expected)
  expect(document.querySelector('input')).toBeNull()
})
