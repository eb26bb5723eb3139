/*
 * Tests the remote pictures and avatars without a network. `window.Image` is replaced by a
 * constructor that records each image in `loading`, and the tests then finish or fail these images
 * by hand. What is shown is read from the `img` elements in the document.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { device } from 'app/platform/device/device'
import { Avatar } from './Avatar'
import { CloudinaryImage } from './CloudinaryImage'

/**
 * `useImageProperties` divides pixels by this ratio, so a natural height of `300 * ratio` is
 * reported as 300.
 */
const ratio = device.pixelRatio
/** The images that are loading. The tests finish them, since there is no network. */
let loading: HTMLImageElement[] = []
/**
 * Kept before the first replacement, which needs it to create real images. Calling `window.Image`
 * there would call the replacement itself again.
 */
const BrowserImage = window.Image

beforeEach(() => {
  loading = []
  // When a constructor returns an object, `new` yields that object, so the loader works with the
  // very image that is recorded. An arrow function could not be called with `new`.
  window.Image = function () {
    const image = new BrowserImage()
    loading.push(image)
    return image
  } as unknown as typeof Image
})
afterEach(() => {
  window.Image = BrowserImage
})

/** Finishes loading the images whose URL contains `part`, with that natural height. */
const deliver = (part: string, height: number) =>
  act(async () => {
    for (const image of loading.filter(({ src }) => src.includes(part))) {
      // The browser defines the natural size as a getter, which an assignment would not change. An
      // own property hides it.
      Object.defineProperty(image, 'naturalWidth', { value: 200 })
      Object.defineProperty(image, 'naturalHeight', { value: height })
    }
    // The loader of react-native-web polls its images every 16 ms.
    await new Promise((resolve) => setTimeout(resolve, 50))
  })

const addresses = () =>
  [...document.querySelectorAll('img')]
    .map(({ src }) => src)
    .filter((src) => src.includes('upload'))

// An id left out gets the default, but null doesn't, since a default value replaces only
// undefined. The avatar without a size has no address because no URL is built until a side is
// known.
test.each([
  ['an id left out', <CloudinaryImage key="" width={10} />, ['corvantia']],
  ['an empty id', <CloudinaryImage key="" width={10} imageId="" />, []],
  ['no id', <CloudinaryImage key="" width={10} imageId={null} />, []],
  ['an avatar without a size', <Avatar key="" imageId="face" />, []],
  ['an avatar with a width', <Avatar key="" imageId="face" width={40} />, ['face']],
])('%s', (_case, element, ids) => {
  render(element)
  expect(addresses()).toEqual(
    ids.map((id) => expect.stringMatching(new RegExp(`/image/upload/.*${id}\\.jpg$`))),
  )
})

test('keeps the scaled height within its bounds and ignores stale pictures', async () => {
  const handleScaledHeight = jest.fn()
  const picture = (imageId: string) => (
    <CloudinaryImage
      width={100}
      imageId={imageId}
      useScaledHeight
      heightBoundaries={[136, 256]}
      handleScaledHeight={handleScaledHeight}
      testID="picture"
    />
  )
  const { rerender } = render(picture('high'))
  await deliver('high', 300 * ratio)
  expect(handleScaledHeight).toHaveBeenLastCalledWith(256)

  // `slow` is replaced before it has loaded. Its height of 200 lies within the bounds, so if the
  // late result counted, the last call would get 200 instead of 136, the minimum that `flat` with
  // its 100 is raised to.
  rerender(picture('slow'))
  rerender(picture('flat'))
  await deliver('flat', 100 * ratio)
  await deliver('slow', 200 * ratio)
  expect(handleScaledHeight).toHaveBeenLastCalledWith(136)
  // The placeholder has the same test id and is rendered first, so the last match is the picture.
  expect(screen.getAllByTestId('picture').at(-1)?.style.height).toBe('136px')
})

test('a picture that fails to load is hidden until it loads', () => {
  render(<CloudinaryImage width={10} imageId="gone" testID="picture" />)
  const picture = screen.getAllByTestId('picture').at(-1)!
  fireEvent.error(picture)
  expect(picture.style.visibility).toBe('hidden')
  fireEvent.load(picture)
  expect(picture.style.visibility).toBe('')
})

test('shows the placeholder if the picture fails to load, and tries the next one', async () => {
  const { rerender } = render(<Avatar imageId="gone" width={40} height={40} testID="avatar" />)
  expect(addresses()).toEqual([expect.stringContaining('gone')])
  // Calls the handlers on the recorded images directly. The avatar then clears its URL, and the
  // icon takes the place of the `img`.
  await act(async () => loading.forEach((image) => image.onerror?.(new Event('error'))))
  expect(addresses()).toEqual([])
  expect(screen.getByTestId('avatar').querySelector('svg')).toBeTruthy()

  rerender(<Avatar imageId="there" width={40} height={40} testID="avatar" />)
  expect(addresses()).toEqual([expect.stringContaining('there')])
})
