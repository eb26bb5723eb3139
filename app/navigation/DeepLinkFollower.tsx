import { useDispatch } from 'react-redux'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { useSubject } from 'app/services/state/useSubject'
import { useAppGateway } from 'app/session/appGateway'
import { handleAsyncDeepLink } from 'app/session/profilesSlice'
import { DeeplinkNavigationSubject$, type DeepLinkMessage } from './deepLinkSubject'
import { Dispatch, Navigate } from './navigationService'

const source = 'deeplink'

/** Goes where the published links lead. Drawn once the navigator can move. */
export function DeepLinkFollower() {
  const dispatch = useDispatch()
  const { clearDeepLink } = useAppGateway()
  const { changeReferrerSource, forceRedundantScreenAnalytic } = useScreenTracking()

  function follow({ isAsync, payload, route, dispatchAction }: DeepLinkMessage) {
    if (isAsync && payload) {
      dispatch(handleAsyncDeepLink(payload))
    } else if (route) {
      const [name, params] = route
      changeReferrerSource(source)
      forceRedundantScreenAnalytic(name, source)
      Navigate(name, params)
      clearDeepLink()
    } else if (dispatchAction) {
      changeReferrerSource(source)
      Dispatch(dispatchAction)
      clearDeepLink()
    }
  }

  useSubject(DeeplinkNavigationSubject$, follow)
  return null
}
