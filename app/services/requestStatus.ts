/*
 * Limits a request's status to four constants, for compile-time checks alone.
 */
import type { FAILURE, IDLE, LOADING, SUCCESS } from './constants'

export type RequestStatus = typeof IDLE | typeof LOADING | typeof SUCCESS | typeof FAILURE
