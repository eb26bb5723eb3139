/** Otherwise the thumbnail would wait for ever for a server that doesn't respond. */
const TIMEOUT = 5000
/** In seconds. The first frame of many videos is black. */
const MOMENT = 0.1

const waitFor = (video: HTMLVideoElement, event: string) =>
  new Promise<void>((resolve, reject) => {
    setTimeout(() => reject(new Error('The video does not load')), TIMEOUT)
    video.addEventListener('error', () => reject(new Error('This is no video')), { once: true })
    video.addEventListener(event, () => resolve(), { once: true })
  })

export async function makeVideoThumbnail(url: string): Promise<string> {
  const video = document.createElement('video')
  // CORS: otherwise the canvas can show the video's frames, but not export them.
  video.crossOrigin = 'anonymous'
  video.muted = true
  video.src = url
  try {
    await waitFor(video, 'loadeddata')
    const shown = waitFor(video, 'seeked')
    video.currentTime = MOMENT
    await shown
    const canvas = document.createElement('canvas')
    canvas.width = video.videoWidth
    canvas.height = video.videoHeight
    canvas.getContext('2d')?.drawImage(video, 0, 0)
    return canvas.toDataURL('image/jpeg', 0.8)
  } finally {
    video.removeAttribute('src')
    video.load()
  }
}
