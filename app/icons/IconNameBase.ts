import { paths } from './sizedPaths'

const bases = [...new Set(Object.keys(paths).map((name) => name.replace(/\d+$/, '')))]

const constantName = (base: string) =>
  base.replace(/(?!^)[A-Z]/g, (letter) => `_${letter}`).toUpperCase()

/** The base names by their constant form: `ACCOUNT_ADD_FILLED` for "AccountAddFilled". */
export const IconNameBase: Record<string, string> = Object.fromEntries(
  bases.map((base) => [constantName(base), base]),
)
