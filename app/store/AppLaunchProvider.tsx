import { useEffect, useReducer, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { getAnonymousId } from 'app/analytics/segmentClient'
import { HideAppLoaderSubject$ } from 'app/components/blockers/hideAppLoaderSubject'
import { deepLinkHandlers, getDeepLink } from 'app/navigation/deepLinks'
import { DeeplinkNavigationSubject$ } from 'app/navigation/deepLinkSubject'
import { getInitialLink, onLink } from 'app/platform/links/incomingLinks'
import {
  getReferringParams,
  onShortLink,
  setShortLinkMetadata,
} from 'app/platform/links/shortLinks'
import { selectIsSagaReady, selectTokenResolved } from 'app/screens/Auth/authSelectors'
import { refreshUser } from 'app/screens/Auth/authSlice'
import { selectHoldLoaderForInitialListings } from 'app/screens/Landing/landingSelectors'
import { AppGatewayContext, LandingScreenSubject$ } from 'app/session/appGateway'
import { envSelector } from 'app/session/envSelectors'
import { launch, launchProgress, notLaunched } from './launchTiming'
import { profilesMeIsHostSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

/** The address that a short link stands for. */
const canonicalUrl = (params?: Record<string, unknown> | null) =>
  params?.$canonical_url ? String(params.$canonical_url) : null

/** The latest link from any source. */
function useIncomingLink() {
  const [rawUrl, setRawUrl] = useState<string | null>(null)
  useEffect(() => {
    const readFirstLink = async () => {
      try {
        const link = await getInitialLink(Object.keys(deepLinkHandlers))
        const first = canonicalUrl(await getReferringParams()) ?? link
        // No link at the start must not take the place of one that has arrived since.
        if (first) setRawUrl(first)
      } catch (error) {
        reportFailure('AppGateway.getInitialURL', error)
      }
    }
    void readFirstLink()
    setShortLinkMetadata('$segment_anonymous_id', getAnonymousId())
    const stopLinks = onLink(setRawUrl)
    const stopShortLinks = onShortLink(({ error, params }) => {
      const address = canonicalUrl(params)
      if (error) reportFailure('branch.subscribe', error)
      else if (address) setRawUrl(address)
    })
    return () => {
      stopLinks()
      stopShortLinks()
    }
  }, [])
  return [rawUrl, setRawUrl] as const
}

/** Publishes the held link once the token is resolved; some links wait until the user is known as a host. */
function useLinkForwarding(rawUrl: string | null) {
  const isTokenResolved = useAppSelector(selectTokenResolved)
  const isHost = useAppSelector(profilesMeIsHostSelector)
  useEffect(() => {
    const message = rawUrl && isTokenResolved ? getDeepLink(rawUrl) : undefined
    if (message && !message.requiresHost) DeeplinkNavigationSubject$.next(message)
  }, [rawUrl, isTokenResolved])
  useEffect(() => {
    const message = rawUrl && isTokenResolved && isHost ? getDeepLink(rawUrl) : undefined
    if (message?.requiresHost) DeeplinkNavigationSubject$.next(message)
  }, [rawUrl, isTokenResolved, isHost])
}

/** Shows the app, starts the home screen and removes the loader, each at its time. */
function useLaunch() {
  const isReady = useAppSelector(
    (state) =>
      Object.keys(envSelector(state)).length > 0 &&
      !selectHoldLoaderForInitialListings(state) &&
      selectIsSagaReady(state) &&
      selectTokenResolved(state),
  )
  const [state, happen] = useReducer(launch, notLaunched)
  const { isShown, hasLanded, isLoaderHidden, next } = launchProgress(state)

  useEffect(() => happen({ kind: 'mounted', at: Date.now() }), [])
  useEffect(() => {
    if (isReady) happen({ kind: 'ready', at: Date.now() })
  }, [isReady])
  useEffect(() => {
    if (next === null) return
    const timer = setTimeout(() => happen({ kind: 'due', at: next }), next - Date.now())
    return () => clearTimeout(timer)
  }, [next])
  useEffect(() => {
    if (hasLanded) LandingScreenSubject$.next()
  }, [hasLanded])
  useEffect(() => {
    if (isLoaderHidden) HideAppLoaderSubject$.next()
  }, [isLoaderHidden])

  return { isShown, onLayout: () => happen({ kind: 'laidOut', at: Date.now() }) }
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

/** Releases the app at its start and takes in every incoming link. */
export function AppLaunchProvider({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  const isSagaReady = useAppSelector(selectIsSagaReady)
  const [rawUrl, setRawUrl] = useIncomingLink()
  const [welcome] = useState(createWelcome)
  const { isShown, onLayout } = useLaunch()
  useLinkForwarding(rawUrl)

  useEffect(() => {
    if (isSagaReady) dispatch(refreshUser())
  }, [isSagaReady, dispatch])

  return (
    <AppGatewayContext value={{ rawUrl, clearDeepLink: () => setRawUrl('cleared'), ...welcome }}>
      <View style={styles.fill} onLayout={onLayout}>
        {isShown && children}
      </View>
    </AppGatewayContext>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
