/** The duration of one cycle through the four pictures, in milliseconds. */
export const BANNER_ROUND = 10_500

const FADE_IN = 250
const FADE_OUT = 500

/** When each picture starts to fade in and out. Each fades in above the previous one, which then fades out. */
const timings = [
  { comes: 9500, goes: 2000 },
  { comes: 2000, goes: 4750 },
  { comes: 4500, goes: 7250 },
  { comes: 7000, goes: 9750 },
]

const at = (time: number) => `${(time / BANNER_ROUND) * 100}%` as const

/** The keyframes of each picture's opacity. */
export const bannerFades = timings.map(({ comes, goes }) => {
  const atEnds = { opacity: comes > goes ? 1 : 0 }
  return {
    '0%': atEnds,
    [at(comes)]: { opacity: 0 },
    [at(comes + FADE_IN)]: { opacity: 1 },
    [at(goes)]: { opacity: 1 },
    [at(goes + FADE_OUT)]: { opacity: 0 },
    '100%': atEnds,
  }
})
