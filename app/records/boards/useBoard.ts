import { useKeptRecord } from 'app/services/state/useKeptRecord'

/**
 * Keeps a board for as long as the screen shows it. Its own screen reads it on each visit, and the others
 * open above that one.
 */
export const useBoard = (externalId = '') => useKeptRecord('externalId', externalId)
