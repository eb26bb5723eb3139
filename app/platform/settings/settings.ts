import Constants from 'expo-constants'
import { Platform } from 'react-native'
import { readSettings } from './readSettings'

const system = Platform.OS === 'android' ? 'android' : 'ios'

/** The machine that the bundle of a development build comes from also runs the server. */
const [bundler = ''] = Constants.expoConfig?.hostUri?.split(':') ?? []
const isElsewhere = !!bundler && !['localhost', '127.0.0.1'].includes(bundler)

/** An Android emulator reaches the machine that it runs on at this address. */
const ownMachine = system === 'android' ? '10.0.2.2' : 'localhost'

export const settings = readSettings(`http://${isElsewhere ? bundler : ownMachine}`, system)
