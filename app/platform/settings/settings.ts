import { Platform, TurboModuleRegistry, type TurboModule } from 'react-native'
import { readSettings } from './readSettings'

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null }
}

const system = Platform.OS === 'android' ? 'android' : 'ios'

/** An Android emulator reaches the machine that it runs on at this address. */
const ownMachine = system === 'android' ? '10.0.2.2' : 'localhost'

/** The machine that the app loads its bundle from also runs the server. */
function findHost() {
  const code = TurboModuleRegistry.get<SourceCode>('SourceCode')
  const address = code?.getConstants().scriptURL?.match(/^https?:\/\/(\[.+?\]|[^:/]+)/)
  return address?.[1] ?? ownMachine
}

export const settings = readSettings(`http://${__DEV__ ? findHost() : ownMachine}`, system)
