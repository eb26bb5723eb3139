/*
 * Exports one icon made from a single entry of `namedPaths`.
 */
import { onSquare } from './defineIcon'
import { namedPaths } from './namedPaths'

export const MaintenanceIcon = onSquare(namedPaths.MaintenanceIcon)
