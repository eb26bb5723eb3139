import { twoDigits } from 'app/i18n/twoDigits'

const HOUR = 3_600_000

const write = (value: number) => twoDigits(Math.floor(value))

/** A moment of a video as "01:05", and of one that lasts an hour or more as "01:02:05". */
export function formatVideoTime(time: number, duration: number) {
  const seconds = Math.floor(time / 1000)
  const parts = [(seconds / 60) % 60, seconds % 60]
  return (duration >= HOUR ? [seconds / 3600, ...parts] : parts).map(write).join(':')
}
