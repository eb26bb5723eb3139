import { Platform } from 'react-native'
import { readSettings } from './readSettings'

const system = Platform.OS === 'android' ? 'android' : 'ios'

/** An Android emulator reaches the machine that it runs on at this address. */
const host = system === 'android' ? '10.0.2.2' : 'localhost'

export const settings = readSettings(`http://${host}:4010/`, system)
