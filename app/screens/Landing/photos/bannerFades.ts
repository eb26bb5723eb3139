/** The duration of one cycle through the four pictures, in milliseconds. @internal */
export const BANNER_CYCLE = 10_500

const FADE_IN = 250
const FADE_OUT = 500

/** When each picture starts to fade in and out. Each fades in above the previous one, which then fades out. */
const timings = [
  { fadeInAt: 9500, fadeOutAt: 2000 },
  { fadeInAt: 2000, fadeOutAt: 4750 },
  { fadeInAt: 4500, fadeOutAt: 7250 },
  { fadeInAt: 7000, fadeOutAt: 9750 },
]

const at = (time: number) => `${(time / BANNER_CYCLE) * 100}%` as const

/** The animation of each picture's opacity. */
export const bannerFades = timings.map(({ fadeInAt, fadeOutAt }) => {
  const atEnds = { opacity: fadeInAt > fadeOutAt ? 1 : 0 }
  const keyframes = {
    '0%': atEnds,
    [at(fadeInAt)]: { opacity: 0 },
    [at(fadeInAt + FADE_IN)]: { opacity: 1 },
    [at(fadeOutAt)]: { opacity: 1 },
    [at(fadeOutAt + FADE_OUT)]: { opacity: 0 },
    '100%': atEnds,
  }
  return { keyframes, duration: BANNER_CYCLE, timing: 'ease-in-out' } as const
})
