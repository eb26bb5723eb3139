/*
 * Checks the addresses that urlForID builds, and sends an upload to a real local HTTP server
 * instead of a mock. The server collects the request body, so the test can look at the multipart
 * text itself. Settings are overwritten after the import, which works because uploadImage reads
 * them when it is called.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { settings } from 'app/platform/settings/settings'
import { defaultCloudinaryOptions, uploadImage, urlForID } from './imageService'

test.each([
  [600, 480, 'w_600,h_480'],
  [48.9, undefined, 'w_48'],
  ['300', 0, 'w_300'],
])('an image of %s by %s is requested with %s', (width, height, size) => {
  const address = urlForID('rooms/1', defaultCloudinaryOptions, width, height)
  expect(address).toContain(`/image/upload/c_fill,g_auto,dpr_1,f_auto,q_auto,${size}/rooms/1.jpg`)
})

test('a photo goes to the image service with its preset; an error reaches the caller', async () => {
  let received = ''
  const service = createServer(async (request, response) => {
    response.setHeader('access-control-allow-origin', '*')
    for await (const chunk of request) received += chunk
    // Both answers carry the same valid JSON, so the second upload can fail only through its
    // status.
    response.statusCode = request.url === '/v1_1/corvantia/upload' ? 200 : 404
    response.end('{"public_id":"new","secure_url":"https://images.example/new.jpg"}')
  })
  // Port 0 lets the system pick a free port, which is known only once the server listens.
  await new Promise<void>((resolve) => service.listen(0, resolve))
  settings.IMAGE_UPLOAD_URL = `http://localhost:${(service.address() as AddressInfo).port}/`
  settings.IMAGE_UPLOAD_PRESET = 'ownpreset'

  expect((await uploadImage('data:image/jpeg,photo', 'me.jpg')).public_id).toBe('new')
  expect(received).toMatch(
    /name="file"; filename="me.jpg"\r\ncontent-type: image\/jpeg\r\n\r\nphoto/i,
  )
  expect(received).toMatch(/name="upload_preset"\r\n\r\nownpreset/)

  settings.IMAGE_ACCOUNT = 'other'
  await expect(uploadImage('data:image/jpeg,photo', 'me.jpg')).rejects.toThrow('404')
  service.close()
})
