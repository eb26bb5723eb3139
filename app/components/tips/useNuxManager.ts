import { useSelector } from 'react-redux'
import { useNuxConfig } from 'app/analytics/useExperimentValues'
import { LocalStorage } from 'app/services/state/LocalStorage'
import type { RootState } from 'app/session/rootState'
import { getStorageKey, type NuxKey } from './nuxKey'

/** How the experiments service switches a tip on. */
export type NuxEntry = {
  enabled?: boolean
  /** An ISO date and time, or milliseconds since 1970. A tip without it has ended. */
  expires?: string | number
  /** Whether each user of the device sees the tip. */
  ssoInStorageKey?: boolean
}

const SHOWN = 'true'

/** Shows tips that are meant to be seen once, and remembers them. */
export function useNuxManager() {
  const nuxConfig = useNuxConfig()
  const userId = useSelector((state: RootState) => state.user.credentials.ssoId)

  const isNuxEnabled = (tipKey: NuxKey) => {
    const { enabled, expires = 0 } = nuxConfig.get<NuxEntry>(tipKey, {})
    return Boolean(enabled) && Date.now() < new Date(expires).getTime()
  }

  /** Whether the tip was shown on this device, be it switched on or not. */
  async function hasNuxBeenConsumed(tipKey: NuxKey, perUser = true) {
    const key = getStorageKey(tipKey, userId, perUser)
    // Earlier versions kept the flag itself, not a text.
    return String(await LocalStorage.getItem(key, { shouldParseItem: true })) === SHOWN
  }

  async function showOnce(tipKey: NuxKey, show: () => void, perUser: boolean) {
    if (await hasNuxBeenConsumed(tipKey, perUser)) return
    show()
    void LocalStorage.setItem(getStorageKey(tipKey, userId, perUser), SHOWN)
  }

  /** Shows the tip unless the user has seen it; false when it is switched off. */
  function consumeNuxIfAvailable(tipKey: NuxKey, show: () => void, perUser = true) {
    if (!isNuxEnabled(tipKey)) return false
    void showOnce(tipKey, show, perUser)
  }

  return { hasNuxBeenConsumed, consumeNuxIfAvailable, nuxConfig }
}
