/** One round through the four pictures, in milliseconds. */
export const BANNER_ROUND = 10_500

const FADE_IN = 250
const FADE_OUT = 500

/** When each picture starts to come and to go. Each comes over the one before it, which then goes. */
const fades = [
  { comes: 9500, goes: 2000 },
  { comes: 2000, goes: 4750 },
  { comes: 4500, goes: 7250 },
  { comes: 7000, goes: 9750 },
]

/** How far a fade has come, starting and ending gently. */
function progress(time: number, start: number, duration: number) {
  'worklet'
  const part = Math.min(1, Math.max(0, (time - start) / duration))
  return part < 0.5 ? 2 * part * part : 1 - 2 * (1 - part) * (1 - part)
}

/** How much of a picture shows at a time of the round. */
export function bannerOpacity(picture: number, time: number) {
  'worklet'
  const { comes, goes } = fades[picture]
  const isFirst = comes > goes
  return (isFirst ? 1 : 0) + progress(time, comes, FADE_IN) - progress(time, goes, FADE_OUT)
}
