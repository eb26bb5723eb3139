/** One round through the four pictures, in milliseconds. */
export const BANNER_ROUND = 10_500

const FADE_IN = 250
const FADE_OUT = 500

/** When each picture starts to come and to go. Each comes over the one before it, which then goes. */
const turns = [
  { comes: 9500, goes: 2000 },
  { comes: 2000, goes: 4750 },
  { comes: 4500, goes: 7250 },
  { comes: 7000, goes: 9750 },
]

const at = (time: number) => `${(time / BANNER_ROUND) * 100}%` as const

/** How much of each picture shows at which part of a round. */
export const bannerFades = turns.map(({ comes, goes }) => {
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
