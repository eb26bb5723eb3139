import { useKeptRecord } from 'app/services/state/useKeptRecord'

/**
 * Keeps a board in the store while the screen is mounted. It loads nothing: the board's own screen refetches on each
 * visit, and all others open above that one.
 */
export const useBoard = (externalId = '') => useKeptRecord('externalId', externalId)
