export { enUS as dateNames } from 'date-fns/locale/en-US'

/** The texts by the name of their group; the other languages fall back on these. */
export * as texts from './en-US/groups'
