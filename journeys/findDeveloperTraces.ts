import { forUsers } from '../scripts/run.mjs'

/** Texts that may only be in the builds for developers. */
const traces = [
  'priya@example.com',
  '4242424242424242',
  forUsers.EXPO_PUBLIC_ALPHA_URL,
  forUsers.EXPO_PUBLIC_CLOUDFLARE_CLIENT_SECRET,
  'app/screens/',
]

/** The mock accounts, test cards, test servers and file names in these scripts. */
export const findDeveloperTraces = (scripts: string[]) =>
  traces.filter((trace) => scripts.some((script) => script.includes(trace)))
