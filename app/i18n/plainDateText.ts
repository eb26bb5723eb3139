import { twoDigits } from './twoDigits'

/** A moment as in "Fri Mar 14 2025 10:00:00 GMT+0100": the language's own text without the zone's name. */
export function plainDateText(date = new Date()) {
  const offset = -date.getTimezoneOffset()
  const zone = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60].map(twoDigits).join('')
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')
  return `${date.toDateString()} ${time} GMT${offset < 0 ? '-' : '+'}${zone}`
}
