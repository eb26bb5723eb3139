export { enUS as dateNames } from 'date-fns/locale/en-US'

/** The texts by the name of their group. The other languages fall back to these. */
export * as texts from './en-US/groups'
