import satisfies from 'semver/functions/satisfies'

/** An empty minimum allows every version, an invalid one none. */
export const isVersionSupported = (version: string, minimum: string) =>
  !minimum || satisfies(version, `>=${minimum}`)
