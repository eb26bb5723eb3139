import { useSelector } from 'react-redux'
import { useNuxConfig } from 'app/analytics/useExperimentValues'
import { LocalStorage } from 'app/services/state/LocalStorage'
import type { RootState } from 'app/session/rootState'
import { getStorageKey, type NuxKey } from './nuxKey'

/** A tip's configuration in the experiments service. */
export type NuxEntry = {
  enabled?: boolean
  /** An ISO date and time, or a Unix timestamp in milliseconds. A tip without it counts as expired. */
  expires?: string | number
  /** Whether the tip is shown once per user, not once per device. */
  ssoInStorageKey?: boolean
}

const SHOWN = 'true'

/** Shows tips once, and stores that they have been shown. */
export function useNuxManager() {
  const nuxConfig = useNuxConfig()
  const userId = useSelector((state: RootState) => state.user.credentials.ssoId)

  const isNuxEnabled = (tipKey: NuxKey) => {
    const { enabled, expires = 0 } = nuxConfig.get<NuxEntry>(tipKey, {})
    return Boolean(enabled) && Date.now() < new Date(expires).getTime()
  }

  /** Whether the tip has been shown on this device, even if it is disabled now. */
  async function hasNuxBeenConsumed(tipKey: NuxKey, perUser = true) {
    const key = getStorageKey(tipKey, userId, perUser)
    // Earlier versions stored a boolean, not a string.
    return String(await LocalStorage.getItem(key, { shouldParseItem: true })) === SHOWN
  }

  async function showOnce(tipKey: NuxKey, show: () => void, perUser: boolean) {
    if (await hasNuxBeenConsumed(tipKey, perUser)) return
    show()
    void LocalStorage.setItem(getStorageKey(tipKey, userId, perUser), SHOWN)
  }

  /** Shows the tip unless the user has seen it. Returns false if it is disabled. */
  function consumeNuxIfAvailable(tipKey: NuxKey, show: () => void, perUser = true) {
    if (!isNuxEnabled(tipKey)) return false
    void showOnce(tipKey, show, perUser)
  }

  return { hasNuxBeenConsumed, consumeNuxIfAvailable, nuxConfig }
}
