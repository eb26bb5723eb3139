type Names = { firstName?: string; lastName?: string }

const isUsable = (name = '') => name.length >= 2

/** The server accepts both names or none. */
export const usableNames = ({ firstName, lastName }: Names): Names | undefined =>
  isUsable(firstName) && isUsable(lastName) ? { firstName, lastName } : undefined
