import { twoDigits } from 'app/i18n/twoDigits'

const HOUR = 3_600_000

const formatPart = (value: number) => twoDigits(Math.floor(value))

/** A position in a video, such as "01:05", or "01:02:05" if the video lasts an hour or more. */
export function formatVideoTime(time: number, duration: number) {
  const seconds = Math.floor(time / 1000)
  const parts = [(seconds / 60) % 60, seconds % 60]
  return (duration >= HOUR ? [seconds / 3600, ...parts] : parts).map(formatPart).join(':')
}
