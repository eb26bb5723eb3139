export { es as dateNames } from 'date-fns/locale/es'
export * as texts from './es-ES/groups'
