import { call, put, select } from 'typed-redux-saga'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { device } from 'app/platform/device/device'
import { getPushSubscriptionId, getPushUserId } from 'app/platform/device/push'
import { profileApi } from 'app/services/profile/profileApi'
import { inQueue } from 'app/services/state/inQueue'
import { quietWorker } from 'app/services/state/worker'
import { profilesMeSelector, selectPushPermissions } from 'app/session/profileSelectors'
import {
  readPushPermissions,
  setPushPermissionsSuccess,
  settlePushPermissions,
  type setPushPermissions,
} from 'app/session/profilesSlice'
import type { RootState } from 'app/session/rootState'
import { ssoIdSelector } from 'app/session/userSelectors'

/** Optimistic update: the store has the new settings already, and reverts them if they can't be saved. */
export const savePushPermissionsWorker = quietWorker(
  'updateNotificationSettings',
  function* ({ payload }: ReturnType<typeof setPushPermissions>) {
    const ssoId = yield* select(ssoIdSelector)
    if (!ssoId) return
    const shown = yield* select(selectPushPermissions)
    // All changes are sent, in a queue. Only the latest one shows its outcome.
    const isLatest = (state: RootState) => selectPushPermissions(state) === shown
    try {
      yield* inQueue('push permissions', function* () {
        // Refetched, since another device may have changed the other settings.
        const { data } = yield* call(profileApi.getProfileApiRequest, true, ssoId)
        const { alerts, inspire, transactional } = { ...readPushPermissions(data), ...payload }
        const push_permissions = {
          marketing_alerts: Boolean(alerts),
          marketing_inspire: Boolean(inspire),
          transactional: Boolean(transactional),
        }
        yield* call(profileApi.updatePushTokenApi, ssoId, { type: device.osName, push_permissions })
        yield* put(setPushPermissionsSuccess(push_permissions))
      })
    } catch (error) {
      const stored = (yield* select(profilesMeSelector))?.push_permissions
      // Without stored settings these are the app's defaults, not the user's choice: no error is shown.
      if (stored && (yield* select(isLatest))) showErrorToast()
      throw error
    } finally {
      if (yield* select(isLatest)) yield* put(settlePushPermissions())
    }
  },
)

export const uploadPushTokenWorker = quietWorker('uploadPushToken [ios]', function* () {
  const ssoId = yield* select(ssoIdSelector)
  const push_onesignal_id = yield* call(getPushUserId)
  const push_subscription_id = yield* call(getPushSubscriptionId)
  if (!ssoId || !push_onesignal_id || !push_subscription_id) return
  const ids = { type: device.osName, push_subscription_id, push_onesignal_id }
  yield* call(profileApi.updatePushTokenApi, ssoId, ids)
})
