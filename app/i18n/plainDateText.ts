import { twoDigits } from './twoDigits'

/** `Date.toString()` without the name of the time zone: "Fri Mar 14 2025 10:00:00 GMT+0100". */
export function plainDateText(date = new Date()) {
  const offset = -date.getTimezoneOffset()
  const zone = [Math.floor(Math.abs(offset) / 60), Math.abs(offset) % 60].map(twoDigits).join('')
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')
  return `${date.toDateString()} ${time} GMT${offset < 0 ? '-' : '+'}${zone}`
}
