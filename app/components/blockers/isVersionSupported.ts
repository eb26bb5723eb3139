import satisfies from 'semver/functions/satisfies'

/** No minimum suits every version; one that can't be read suits none. */
export const isVersionSupported = (version: string, minimum: string) =>
  !minimum || satisfies(version, `>=${minimum}`)
