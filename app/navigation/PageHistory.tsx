import { useEffect, useEffectEvent, useState } from 'react'
import { Keyboard } from 'react-native'
import { connectPageHistory } from 'app/platform/links/pageHistory'
import { connectPageKeys } from 'app/platform/links/pageKeys'
import { useAppGateway } from 'app/session/appGateway'
import { CurrentRoute, GoBack, navigationRef } from './navigationService'
import { addressOf, countScreensAbove, isScreenAbove } from './screenAddresses'

const onChange = (listener: () => void) => navigationRef.addListener('state', listener)

const shownScreens = {
  countBackSteps: () => countScreensAbove(navigationRef.getRootState()),
  goBack() {
    // A field that goes with its screen never hears that it is left, and what was typed there is lost.
    Keyboard.dismiss()
    GoBack()
  },
  canClose: () => isScreenAbove(navigationRef.getRootState()),
  getAddress: () => addressOf(navigationRef.getRootState()),
  onChange,
}

/** Lets the browser's history, address and keys follow the screens. Drawn once the navigator can move. */
export function PageHistory() {
  const { rawUrl } = useAppGateway()
  const isLinkWaiting = Boolean(rawUrl) && rawUrl !== 'cleared'
  const [hasMoved, setHasMoved] = useState(false)
  // Until the link in the page's address has been followed, a reload must find it there.
  const isFollowing = !isLinkWaiting || hasMoved
  const getAddress = useEffectEvent(() => {
    const link = isLinkWaiting && rawUrl?.replace(/^\w+:\/\/[^/]*/, '')
    return (CurrentRoute() === 'SignInScreen' && link) || shownScreens.getAddress()
  })

  // The end of a link begins no new connection: that would take a step of the former one, which is still on
  // its way, for a press of Back, and close the link's screen.
  useEffect(() => {
    if (!isFollowing) return onChange(() => setHasMoved(true))
    return connectPageHistory({ ...shownScreens, getAddress: () => getAddress() })
  }, [isFollowing])

  useEffect(() => connectPageKeys(shownScreens), [])

  return null
}
