export { enGB as dateNames } from 'date-fns/locale/en-GB'

/** Only the texts that differ from the American ones. */
export * as texts from './en-GB/groups'
