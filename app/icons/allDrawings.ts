/*
 * Joins the sized and the named drawings into one `Drawings` object.
 */
import type { Drawings } from './drawing'
import { namedPaths } from './namedPaths'
import { paths } from './sizedPaths'

export const allDrawings: Drawings = { paths, namedPaths }
