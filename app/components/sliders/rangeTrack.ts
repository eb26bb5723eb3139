export type Range = readonly [low: number, high: number]

type RangeTrack = {
  min: number
  max: number
  step: number
  /** In points. */
  length: number
}

/** Thumbs that lie closer together than this can't be told apart. */
const TOGETHER = 8

const clamp = (value: number, from: number, to: number) => {
  'worklet'
  return Math.max(from, Math.min(value, to))
}

/** The position of a value on the track, clamped to its ends. */
export const toOffset = (value: number, { min, max, length }: RangeTrack) => {
  'worklet'
  return max > min ? ((clamp(value, min, max) - min) / (max - min)) * length : 0
}

/**
 * The index of the thumb that a touch at `offset` grabs, or -1 if none is near enough. Of two overlapping thumbs it
 * is the one that can move in the direction of the drag.
 */
export const chooseThumb = (
  offset: number,
  direction: number,
  range: Range,
  track: RangeTrack,
  touchRadius: number,
): number => {
  'worklet'
  const [low, high] = [toOffset(range[0], track), toOffset(range[1], track)]
  const [toLow, toHigh] = [Math.abs(offset - low), Math.abs(offset - high)]
  if (Math.min(toLow, toHigh) > touchRadius) return -1
  if (high - low < TOGETHER) return direction < 0 ? 0 : 1
  return toLow < toHigh ? 0 : 1
}

/** The range after a thumb has moved as close to `wanted` as possible. The thumbs stay one step apart. */
export const moveThumb = (
  thumb: number,
  wanted: number,
  [low, high]: Range,
  { min, max, step }: RangeTrack,
): Range => {
  'worklet'
  const value = min + Math.round((wanted - min) / step) * step
  return thumb === 0
    ? [clamp(value, min, Math.max(Math.min(high, max) - step, min)), high]
    : [low, clamp(value, Math.min(low + step, max), max)]
}
