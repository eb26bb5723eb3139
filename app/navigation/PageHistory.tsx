import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'
import { connectPageHistory } from 'app/platform/links/pageHistory'
import { connectPageKeys } from 'app/platform/links/pageKeys'
import { useAppGateway } from 'app/session/appGateway'
import { CurrentRoute, GoBack, navigationRef } from './navigationService'
import { getScreenUrl, countScreensAbove, isScreenAbove } from './screenUrls'

const onChange = (listener: () => void) => navigationRef.addListener('state', listener)

const shownScreens = {
  countBackSteps: () => countScreensAbove(navigationRef.getRootState()),
  goBack() {
    // Blurs the focused field: one that unmounts with its screen gets no blur event, and its text would be lost.
    Keyboard.dismiss()
    GoBack()
  },
  canClose: () => isScreenAbove(navigationRef.getRootState()),
  getUrl: () => getScreenUrl(navigationRef.getRootState()),
  onChange,
}

/** Syncs the browser's history, URL and keys with the open screens. Mounts once the navigation container is ready. */
export function PageHistory() {
  const { rawUrl } = useAppGateway()
  const isLinkWaiting = Boolean(rawUrl) && rawUrl !== 'cleared'
  const [hasMoved, setHasMoved] = useState(false)
  // The URL keeps an incoming link until it has been followed, so that a reload finds it there.
  const isFollowing = !isLinkWaiting || hasMoved
  const getUrl = useEffectEvent(() => {
    const url = shownScreens.getUrl()
    const isSigningIn = ['SignInScreen', 'SignUpScreen'].includes(CurrentRoute() ?? '')
    const link = isLinkWaiting && isSigningIn && rawUrl?.replace(/^\w+:\/\/[^/]*/, '')
    // Somebody who has closed the sign-in of the link may have opened another one since, above a screen with a URL.
    return url === '/' && link ? link : url
  })

  // Doesn't reconnect when a link has been followed: the new connection would take a pending history step of the
  // previous one for a tap on Back, and close the link's screen.
  useEffect(() => {
    if (!isFollowing) return onChange(() => setHasMoved(true))
    return connectPageHistory({ ...shownScreens, getUrl: () => getUrl() })
  }, [isFollowing])

  useEffect(() => connectPageKeys(shownScreens), [])

  return null
}
