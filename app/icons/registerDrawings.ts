/*
 * Importing this module hands allDrawings to setDrawings, once per load.
 */
import { allDrawings } from './allDrawings'
import { setDrawings } from './drawings'

setDrawings(allDrawings)
