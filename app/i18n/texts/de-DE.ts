export { de as dateNames } from 'date-fns/locale/de'
export * as texts from './de-DE/groups'
