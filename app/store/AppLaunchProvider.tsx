import {
  startTransition,
  useEffect,
  useEffectEvent,
  useReducer,
  useState,
  type ReactNode,
} from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { getAnonymousId } from 'app/analytics/segmentClient'
import { useSubject } from 'app/basics/useSubject'
import { HideAppLoaderSubject$ } from 'app/components/blockers/HideAppLoaderSubject'
import { deepLinkHandlers, getDeepLink } from 'app/navigation/deepLinks'
import { DeeplinkNavigationSubject$, LinkSettledSubject$ } from 'app/navigation/deepLinkSubject'
import { getInitialLink, onLink } from 'app/platform/links/incomingLinks'
import { onShortLink, setShortLinkMetadata } from 'app/platform/links/shortLinks'
import { onTabReturn } from 'app/platform/storage/otherTabs'
import { getLoaderStart } from 'app/platform/views/pageLoader'
import { selectIsCalendarTabPending, selectMayBeHost } from 'app/records/spaces/spacesSlice'
import { selectIsSagaReady, selectTokenResolved } from 'app/screens/Auth/authSelectors'
import { joinTabsRequest, refreshUser } from 'app/screens/Auth/authSlice'
import { selectHoldLoaderForInitialListings } from 'app/screens/Landing/landingSelectors'
import { AppGatewayContext, LandingScreenSubject$ } from 'app/session/appGateway'
import { envSelector, selectHasEnvFailed } from 'app/session/envSelectors'
import { profilesMeIsHostSelector, profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import {
  browserDelays,
  createLaunch,
  launchProgress,
  launchReducer,
  phoneDelays,
  SERVER_LOST_AFTER,
} from './launchTiming'

/** The full URL behind a short link. */
const canonicalUrl = (params?: Record<string, unknown> | null) =>
  params?.$canonical_url ? String(params.$canonical_url) : null

/** An object, so that the same URL counts as new when it arrives again: following it may have failed before. */
type Link = { url: string }

/** The latest link from any source. */
function useIncomingLink() {
  const [link, setLink] = useState<Link | null>(null)
  useEffect(() => {
    const readFirstLink = async () => {
      try {
        const url = await getInitialLink(Object.keys(deepLinkHandlers))
        // Must not replace a link that has arrived in the meantime.
        if (url) setLink((latest) => latest ?? { url })
      } catch (error) {
        reportFailure('AppGateway.getInitialURL', error)
      }
    }
    void readFirstLink()
    setShortLinkMetadata('$segment_anonymous_id', getAnonymousId())
    const stopLinks = onLink((url) => setLink({ url }))
    const stopShortLinks = onShortLink(({ error, params }) => {
      const address = canonicalUrl(params)
      if (error) reportFailure('branch.subscribe', error)
      else if (address) setLink({ url: address })
    })
    return () => {
      stopLinks()
      stopShortLinks()
    }
  }, [])
  return [link, setLink] as const
}

/** Publishes the link once the access token is resolved. Some links also wait until the user is known as a host. */
function useLinkForwarding(link: Link | null) {
  const isTokenResolved = useAppSelector(selectTokenResolved)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  useEffect(() => {
    const message = link && isTokenResolved ? getDeepLink(link.url) : undefined
    if (message && !message.requiresHost) DeeplinkNavigationSubject$.next(message)
  }, [link, isTokenResolved])
  useEffect(() => {
    const message = link && isTokenResolved && isHost ? getDeepLink(link.url) : undefined
    if (message?.requiresHost) DeeplinkNavigationSubject$.next(message)
  }, [link, isTokenResolved, isHost])

  const dispatch = useDispatch()
  const { SSOid: ssoId, is_host } = useAppSelector(profilesMeSelector) ?? {}
  const refetchGuest = useEffectEvent(() => {
    const isForHosts = link && getDeepLink(link.url)?.requiresHost
    // Their first space may have gone live since the profile was loaded.
    if (isForHosts && ssoId && !is_host) dispatch(getProfileRequest({ ssoId }))
  })
  useEffect(() => refetchGuest(), [link])
}

/** Whether a link has yet to open its screen. Guests stay on the home screen if the link is only for hosts. */
function useIsLinkPending(link: Link | null) {
  const [isSettled, setIsSettled] = useState(false)
  useSubject(LinkSettledSubject$, () => setIsSettled(true))
  const mayBeHost = useAppSelector(selectMayBeHost)
  const message = link && !isSettled ? getDeepLink(link.url) : undefined
  return Boolean(message) && (!message?.requiresHost || mayBeHost)
}

const delays = Platform.OS === 'web' ? browserDelays : phoneDelays

/** Renders the app, starts the home screen and removes the loader at the times that launchTiming.ts lists. */
function useLaunch(isLinkPending: boolean) {
  const isReady = useAppSelector(
    (state) =>
      Object.keys(envSelector(state)).length > 0 &&
      !selectHoldLoaderForInitialListings(state) &&
      selectIsSagaReady(state) &&
      selectTokenResolved(state),
  )
  const isComplete = !useAppSelector(selectIsCalendarTabPending) && !isLinkPending
  const isServerLost = useAppSelector(selectHasEnvFailed)
  const [state, dispatchLaunch] = useReducer(launchReducer, delays, createLaunch)
  const { isShown, canWelcome, isLoaderHidden, isSettled, next } = launchProgress(state)

  useEffect(() => dispatchLaunch({ kind: 'mounted', at: performance.now() }), [])
  useEffect(() => {
    if (isReady) dispatchLaunch({ kind: 'ready', at: performance.now() })
  }, [isReady])
  useEffect(() => {
    if (isReady && isComplete) dispatchLaunch({ kind: 'complete', at: performance.now() })
  }, [isReady, isComplete])
  useEffect(() => {
    if (!isServerLost) return
    const reportLost = () => dispatchLaunch({ kind: 'serverLost', at: performance.now() })
    const timer = setTimeout(reportLost, SERVER_LOST_AFTER)
    return () => clearTimeout(timer)
  }, [isServerLost])
  useEffect(() => {
    if (next === null) return
    const advance = () => dispatchLaunch({ kind: 'due', at: next })
    // Once the loader is gone, the rest renders as a transition, which doesn't block touches.
    const timer = setTimeout(
      () => (isLoaderHidden ? startTransition(advance) : advance()),
      next - performance.now(),
    )
    return () => clearTimeout(timer)
  }, [next, isLoaderHidden])
  useEffect(() => {
    if (canWelcome) LandingScreenSubject$.next()
  }, [canWelcome])
  useEffect(() => {
    if (isLoaderHidden) HideAppLoaderSubject$.next()
  }, [isLoaderHidden])

  return {
    isShown,
    isSettled,
    onLayout: () => dispatchLaunch({ kind: 'laidOut', at: getLoaderStart() }),
    onTouch: () => dispatchLaunch({ kind: 'touched', at: performance.now() }),
  }
}

function createWelcome() {
  let isDue = true
  return {
    isWelcomeDue: () => isDue,
    setWelcomeDue(next: boolean) {
      isDue = next
    },
  }
}

/** Runs the start-up of the app, and receives every incoming link. */
export function AppLaunchProvider({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const [link, setLink] = useIncomingLink()
  const [welcome] = useState(createWelcome)
  const { isShown, isSettled, onLayout, onTouch } = useLaunch(useIsLinkPending(link))
  useLinkForwarding(link)

  useEffect(() => {
    if (isSagaReady) dispatch(refreshUser())
  }, [isSagaReady, dispatch])
  useEffect(() => onTabReturn(() => void dispatch(joinTabsRequest())), [dispatch])

  return (
    <AppGatewayContext
      value={{
        // A link may open any screen, so no screen is deferred then.
        isStarting: !isSettled && !link,
        rawUrl: link?.url ?? null,
        clearDeepLink: () => setLink({ url: 'cleared' }),
        ...welcome,
      }}
    >
      <View
        style={styles.fill}
        onLayout={onLayout}
        onStartShouldSetResponderCapture={() => {
          if (!isSettled) onTouch()
          return false
        }}
      >
        {isShown && children}
      </View>
    </AppGatewayContext>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: colorTokens.baseWhite } })
