/** A server that stays silent would keep the picture waiting. */
const TIMEOUT = 5000
/** The first picture of many videos is black. */
const MOMENT = 0.1

const waitFor = (video: HTMLVideoElement, event: string) =>
  new Promise<void>((resolve, reject) => {
    setTimeout(() => reject(new Error('The video does not load')), TIMEOUT)
    video.addEventListener('error', () => reject(new Error('This is no video')), { once: true })
    video.addEventListener(event, () => resolve(), { once: true })
  })

export async function makeVideoThumbnail(address: string): Promise<string> {
  const video = document.createElement('video')
  // Else the page may draw the video's pictures, but not read them.
  video.crossOrigin = 'anonymous'
  video.muted = true
  video.src = address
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
