/*
 * A union of the types of four constants, without runtime code.
 */
import type { FAILURE, IDLE, LOADING, SUCCESS } from 'app/basics/constants'

export type RequestStatus = typeof IDLE | typeof LOADING | typeof SUCCESS | typeof FAILURE
