/**
 * In a production build for browsers: what is fetched later than the start, by its path. All of it
 * comes in one piece, because what two pieces share would be fetched before the start.
 * scripts/laterFiles.js writes the list in here.
 */
export const laterFiles: Record<string, () => unknown> = {}
