/*
 * Calls the routes of the image service in-process and decodes the replies with sharp, so sizes
 * are measured on real pixels. Other tests check which picture the catalogue chooses for an id.
 * One service instance is shared, which lets an uploaded picture be requested again.
 */
import sharp from 'sharp'
import { imageService } from './imageService'
import { pictureFor } from './pictures/catalogue'
import { listings } from './seed/listings'

const service = imageService()

async function sizeOf(path: string) {
  const response = await service.request(path)
  expect(response.headers.get('content-type')).toBe('image/jpeg')
  const { width, height } = await sharp(Buffer.from(await response.arrayBuffer())).metadata()
  return [width, height]
}

test('pictures have the size that their URL asks for', async () => {
  // `dpr_2` doubles both sides: 150 by 60 becomes 300 by 120.
  expect(
    await sizeOf('/image/upload/c_fill,g_auto,dpr_2,f_auto,q_auto,w_150,h_60/loft-1-1.jpg'),
  ).toEqual([300, 120])
  // Only a width is given, so the height follows from the proportions: 1200 by 800 shrinks to 300
  // by 200.
  expect(await sizeOf('/image/upload/c_crop,g_custom/c_fill,w_300/loft-1-1.jpg')).toEqual([
    300, 200,
  ])
  expect(await sizeOf('/image/upload/loft-1-1.jpg')).toEqual([1200, 800])
  // The encoded slashes become part of the id. An unknown id still gets a picture in the size
  // asked for.
  expect(await sizeOf('/image/upload/w_90,h_90/x7ab2%2F..%2F..%2Fstate.jpg')).toEqual([90, 90])
})

test('an id without a picture always shows the same one, of its kind where there is one', () => {
  expect(pictureFor('portrait-77').name).toMatch(/^portrait-/)
  expect(pictureFor('q3hd82jf')).toEqual(pictureFor('q3hd82jf'))
})

test('the photos of a space show that space, and no two listings side by side the same one', () => {
  for (const { pictures, title, kind } of listings) {
    // Cuts off the number of the photo: "loft-1-1" belongs to "loft-1".
    const [space] = (pictures[0] ?? '').match(/^.*-\d+(?=-\d+)/) ?? ['']
    expect(space).toMatch(
      pictures.length ? `${kind.id}-${kind.titles[title.split(' in ')[0]] ?? ''}` : '',
    )
    expect(pictures.filter((id) => !pictureFor(id).name.startsWith(space))).toEqual([])
  }
  const houses = listings.filter(({ kind }) => kind.id === 'house').slice(0, 5)
  expect(new Set(houses.map(({ pictures }) => pictures[0])).size).toBe(5)
})

test('an uploaded picture is stored, any other file is rejected', async () => {
  const upload = (file: Blob) => {
    const body = new FormData()
    body.append('file', file, 'photo.jpg')
    return service.request('/v1_1/corvantia/upload', { method: 'POST', body })
  }
  const photo = await sharp({ create: { width: 40, height: 30, channels: 3, background: 'red' } })
    .jpeg()
    .toBuffer()
  const { public_id, secure_url } = await (await upload(new Blob([new Uint8Array(photo)]))).json()
  expect(secure_url).toMatch(`/image/upload/${public_id}.jpg`)
  expect(await sizeOf(new URL(secure_url).pathname)).toEqual([40, 30])
  // Without its last 20 bytes the file still begins like a JPEG, so only decoding all of it
  // reveals the damage.
  const truncated = new Uint8Array(photo.subarray(0, -20))
  for (const part of ['no picture', truncated]) {
    expect((await upload(new Blob([part]))).status).toBe(400)
  }
})
