/**
 * In a production build for browsers: what is fetched later than the start. All of it comes in
 * one piece, because what two pieces share would be fetched before the start.
 * scripts/laterFiles.js writes the list in here.
 */
export const laterFiles: Record<number, () => unknown> = {}
