export { fr as dateNames } from 'date-fns/locale/fr'
export * as texts from './fr-FR/groups'
