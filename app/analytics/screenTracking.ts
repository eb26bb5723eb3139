import type { Properties } from 'app/platform/reports/analyticsClient'
import { ScreenAnalytics } from './ScreenAnalytics'
import { EXCLUDED_SCREENS, screenNames } from './screenKeys'

const historyLength = 10

type Referral = { source: string; props?: Properties }

const noReferral: Referral = { source: '' }

function reportScreen(name: string, { source, props }: Referral, referrer?: string) {
  ScreenAnalytics(name, {
    ...(referrer && { referrer_screen: referrer }),
    ...(source && { referrer_tap_source: source.toLowerCase() }),
    ...props,
  })
}

/** Reports the routes that gain focus as screen views, with the previous screen and the tap that led there. */
export function createScreenTracking() {
  const history: string[] = []
  let referral = noReferral
  let usedReferral: Referral | undefined

  const currentName = () => screenNames[history.at(-1) ?? '']

  /** Routes that gain focus together, a navigator and the screen in it, share one referral. */
  function endReferral() {
    usedReferral = referral
    queueMicrotask(() => {
      referral = getUnusedReferral()
    })
  }

  const getUnusedReferral = () => (referral === usedReferral ? noReferral : referral)

  return {
    /** A route has gained focus. */
    handleFocus(route: string) {
      if (EXCLUDED_SCREENS.includes(route)) return
      const referrer = currentName()
      history.push(route)
      if (history.length > historyLength) history.shift()
      const name = screenNames[route]
      if (name) reportScreen(name, referral, referrer)
      endReferral()
    },

    /** Sets the tap that leads to the next screen, optionally prefixed with the current screen. */
    changeReferrerSource(source: string, prefixWithCurrentScreen = false) {
      const prefix = prefixWithCurrentScreen ? currentName() : undefined
      referral = {
        ...getUnusedReferral(),
        source: prefix ? `${prefix.toLowerCase()} ${source}` : source,
      }
    },

    /** Adds properties to the next screen view. They override its own. */
    setScreenProps(props: Properties) {
      referral = { ...getUnusedReferral(), props }
    },

    /** Reports a screen again that is opened while it is already shown, since no route gains focus then. */
    forceRedundantScreenAnalytic(route: string, source: string) {
      const name = screenNames[route]
      if (!name || route !== history.at(-1)) return
      reportScreen(name, { source })
      endReferral()
    },
  }
}
