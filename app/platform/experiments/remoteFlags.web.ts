/*
 * Answers flag reads in a browser from local values first, then from the defaults; configuring and
 * fetching do nothing.
 */
import { localValues, readLocalValues } from './localValues'

readLocalValues()

let defaults: Record<string, string | number | boolean> = {}

export type FlagSettings = { isDeveloperMode: boolean; minimumFetchInterval: number }

export async function configureFlags(_settings: FlagSettings) {}

export async function setFlagDefaults(values: Record<string, string | number | boolean>) {
  defaults = values
}

export async function fetchFlags() {}

/**
 * A local false, 0 or empty text still overrides the default, because ?? skips only null and
 * undefined.
 */
const read = (key: string) => localValues.flags[key] ?? defaults[key]

export function getFlagText(key: string) {
  const value = read(key) ?? ''
  return typeof value === 'string' ? value : JSON.stringify(value)
}

export const getFlagBoolean = (key: string) => [true, 1, 'true', '1'].includes(read(key) as string)

/**
 * Text that isn't a number gives NaN, which becomes 0.
 */
export const getFlagNumber = (key: string) => Number(read(key) ?? 0) || 0
