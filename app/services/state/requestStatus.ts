import type { FAILURE, IDLE, LOADING, SUCCESS } from 'app/services/values/constants'

export type RequestStatus = typeof IDLE | typeof LOADING | typeof SUCCESS | typeof FAILURE
